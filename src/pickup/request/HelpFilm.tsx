/*
 * Shows a card that leads to a help film, with its caption and its link taken from the settings in
 * the store. A press records an analytics event and then either opens the link or says that the
 * film is still to come.
 */
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import { showAlert } from '@/platform/dialogs/alerts';
import { openAddress } from '@/platform/outside/links';
import { Utils } from '@/services/utils';
import { settingsSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images } from '@/ui/assets';
import { WText, WTouchable } from '@/ui/widgets';

const connector = connect(
  (state: RootState) => {
    // Caption and link come from two separate settings, so one can be there without the other. The
    // optional chain covers messages that have no customerInitiatedPickup entry.
    const settings = settingsSlice.read(state);
    const messages = settings[AppConstants.SETTINGS_DATA_DYNAMIC_MESSAGES];
    return {
      text: messages.customerInitiatedPickup?.helpVideo,
      link: settings[AppConstants.SETTINGS_DATA].getDeliveryDemoLink,
    };
  },
  { firebaseAnalyticsAction },
);

/** The way to a film that shows how a pick-up works. */
export const HelpFilm = connector(function HelpFilm(props: ConnectedProps<typeof connector>) {
  const { text, link = '' } = props;

  // The event goes out before the link is tested, so presses that end in the alert are counted
  // too.
  const open = async () => {
    props.firebaseAnalyticsAction('see_help_video');
    if (!link) showAlert({ title: 'Coming Soon...' });
    else await openAddress(link);
  };

  // The accessibility label falls back to 'Help' so that the card still has a name for screen
  // readers when the settings give no caption.
  return (
    <WTouchable onPress={() => void open()} accessibilityLabel={text || 'Help'} style={styles.card}>
      {Images.AddStoreVideoPlayIcon}
      <WText type="label" lines={2} style={styles.text}>
        {text}
      </WText>
      {Images.UserPickUpBagIcon}
    </WTouchable>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Utils.scaleSize(8),
    minHeight: 56,
    paddingHorizontal: Utils.scaleSize(12),
    borderRadius: 12,
    backgroundColor: Colors.lightYellow,
  },
  text: { flex: 1 },
});
