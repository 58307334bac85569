/*
 * Presents the invitation to bring in friends, with a link that can be copied or handed to the
 * system's share dialog. Both ways use the one constant that is also shown on the page. Copying is
 * confirmed by a toast, which the page reaches through a ref; sharing gives no message of its own.
 */
import { Component, createRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { copyText } from '@/platform/outside/clipboard';
import { share } from '@/platform/outside/share';
import { EnvironmentConfig } from '@/services/config';
import { backToShop, type ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { Colors, Images, Strings } from '@/ui/assets';
import { Page } from '@/ui/pages';
import { MainButton, Toast, WRow, WText, WTouchable, WView } from '@/ui/widgets';

/**
 * Put together once, when the module loads, from the configuration alone. The shown text, the
 * clipboard and the shared message all take it from here, so they can't differ.
 */
const INVITE_LINK = `${EnvironmentConfig.deep_link_base_url}/invite/${EnvironmentConfig.invite_code}`;

/** Who invites a friend gets coins, like the friend. */
export class ReferEarn extends Component<ScreenProps<'ReferEarn'>> {
  private readonly toast = createRef<Toast>();

  /**
   * Passes on whatever `backToShop` returns, so that `Page` receives it as the result of
   * `onFocus`.
   */
  init = () => backToShop(this.props.navigation);

  /**
   * The toast waits for the copy, so it never claims one that failed. The ref is null once the
   * page is unmounted, and the `?.` then skips the message.
   */
  copyToClipboard = async () => {
    await copyText(INVITE_LINK);
    this.toast.current?.ShowToastFunction('Copied to clipboard');
  };

  /**
   * A rejected share is swallowed on purpose here, so it neither shows an error nor ends as an
   * unhandled rejection. The line break in the message puts the link on a line of its own.
   */
  onInvite = () =>
    void share({
      title: 'Tovi Riri',
      message: `Check out this amazing app and get 1000 coins on sign up \n${INVITE_LINK}`,
    }).catch(() => undefined);

  /**
   * The toast stands beside the scroll view, not in it, so it doesn't scroll away with the
   * content.
   */
  override render() {
    return (
      <Page title="REFER & EARN" hasMenu onFocus={this.init}>
        <ScrollView contentContainerStyle={styles.content}>
          <WView dial={5} style={styles.picture}>
            {Images.ReferEarn}
          </WView>
          <WText type="display" color={Colors.primary} accessibilityRole="header">
            Refer & Earn
          </WText>
          <WText type="body" center lines={0}>
            {Strings._invite_your_friends}
          </WText>
          <WRow dial={4} style={styles.link}>
            <WText type="label" lines={0} style={styles.address}>
              {INVITE_LINK}
            </WText>
            <WTouchable
              dial={5}
              onPress={() => void this.copyToClipboard()}
              accessibilityLabel="Copy the link"
              style={styles.copy}
            >
              {Images.Copy}
            </WTouchable>
          </WRow>
          <WText type="body" center lines={0}>
            {Strings._when_they_install_tovi}
            <WText type="name">1000 coins bonus</WText>
          </WText>
          <WView style={styles.invite}>
            <MainButton label="INVITE NOW" onPress={this.onInvite} />
          </WView>
        </ScrollView>
        <Toast ref={this.toast} />
      </Page>
    );
  }
}

/**
 * The content centres its children at their own width, so the picture, the link's row and the
 * button ask for the full width with `alignSelf`. Within the row the address takes what the copy
 * button leaves, and that button keeps 48 by 48 unscaled.
 */
const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: Utils.scaleSize(16),
    padding: Utils.scaleSize(16),
  },
  picture: {
    alignSelf: 'stretch',
    padding: Utils.scaleSize(20),
    borderRadius: Utils.scaleSize(16),
    backgroundColor: Colors.lightPurple,
  },
  link: {
    alignSelf: 'stretch',
    paddingLeft: Utils.scaleSize(12),
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: Utils.scaleSize(10),
  },
  address: { flex: 1 },
  copy: { width: 48, height: 48 },
  invite: { alignSelf: 'stretch' },
});
