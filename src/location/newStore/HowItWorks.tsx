/*
 * Shows a picture from the settings that opens a demo link when pressed. Both come from the
 * settings state, so the block appears as soon as they are loaded. Without a picture it draws
 * nothing, heading included.
 */
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { showAlert } from '@/platform/dialogs/alerts';
import { openAddress } from '@/platform/outside/links';
import { Utils } from '@/services/utils';
import { settingsSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Photo } from '@/ui/cards';
import { WText, WTouchable, WView } from '@/ui/widgets';

const connector = connect((state: RootState) => {
  const settings = settingsSlice.read(state)[AppConstants.SETTINGS_DATA];
  // The two are independent: a picture without a link still shows.
  return {
    picture: settings.dynamicImages?.searchPageHowItWorks,
    link: settings.addStoreDemoLink ?? '',
  };
});

/** The way to a film that shows how a shop is listed. */
export const HowItWorks = connector(function HowItWorks(props: ConnectedProps<typeof connector>) {
  const { picture, link } = props;
  if (!picture) return null;

  const open = async () => {
    // The link is tried first, and a false result brings up 'Coming Soon...'. A person who presses
    // the picture thus gets an answer even when nothing could be opened.
    if (!(await openAddress(link))) showAlert({ title: 'Coming Soon...' });
  };

  return (
    <WView style={styles.box}>
      <WText type="name" accessibilityRole="header">
        HOW IT WORKS ?
      </WText>
      <WTouchable onPress={() => void open()} accessibilityLabel="How it works">
        <Photo uri={picture} style={styles.picture} />
      </WTouchable>
    </WView>
  );
});

const styles = StyleSheet.create({
  box: { gap: Utils.scaleSize(10), padding: Utils.scaleSize(16) },
  picture: { width: '100%', aspectRatio: 16 / 9, borderRadius: Utils.scaleSize(10) },
});
