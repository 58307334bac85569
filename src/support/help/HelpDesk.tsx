/*
 * Shows a list of help entries and opens a web page or the contact form for the one that is
 * pressed. The rows are drawn from the `entries` table, so a new row needs only a new item there.
 * Its `page` is a key into the settings, from which `open` takes the address at the time of the
 * press. The role of the signed-in user decides whether the page has a menu.
 */
import { Component } from 'react';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import { backToShop, type ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { isSellerRole, signedIn } from '@/state/signedIn';
import { settingsSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images, Strings } from '@/ui/assets';
import { Line, ListRow } from '@/ui/lists';
import { Page } from '@/ui/pages';
import { WText, WView } from '@/ui/widgets';

import illustration from '../../../assets/images/helpDeskIcon.png';

/** A press opens the web page that the server's settings name, or else the contact form. */
const entries = [
  { title: Strings.faq, icon: Images.FaqIcon, event: 'help_desk_FAQs_click', page: 'faq' },
  {
    title: Strings.termsConditions,
    icon: Images.TermIcons,
    event: 'help_desk_terms_conditions',
    page: 'terms',
  },
  {
    title: Strings.privacy_policy,
    icon: Images.privacyPolicyIcon,
    event: 'help_desk_privacy_policy',
    page: 'privacy',
  },
  {
    title: Strings.refund_policy,
    icon: Images.refundPolicyIcon,
    event: 'help_desk_return_refund_policy',
    page: 'return',
  },
  {
    title: Strings.delivery_policy,
    icon: Images.DeliveryPolicyIcon,
    event: 'delivery',
    page: 'delivery',
  },
  {
    title: Strings.disclaimer,
    icon: Images.DisclamerIcon,
    event: 'help_desk_disclaimer',
    page: 'disclamer',
  },
  {
    title: Strings.connect_us,
    icon: Images.connectUsIcon,
    event: 'help_desk_connect',
    page: undefined,
  },
] as const;

/**
 * An update replaces the settings object as a whole, so `connect` notices new settings by
 * comparing references.
 */
const connector = connect(
  (state: RootState) => ({
    settings: settingsSlice.read(state)[AppConstants.SETTINGS_DATA],
    isSeller: isSellerRole(signedIn(state)),
  }),
  { firebaseAnalyticsAction },
);

/** The operator's rules and answers, and the way to ask more. */
class HelpDeskView extends Component<ConnectedProps<typeof connector> & ScreenProps<'HelpDesk'>> {
  /**
   * An arrow property, as `Page` calls it without the instance; it runs when the page gets the
   * focus.
   */
  init = () => backToShop(this.props.navigation);

  /**
   * The event is reported before the screen changes. For 'faq' the web view gets `settings.faq`,
   * or '' if the settings have none; the entry whose page is undefined goes to the contact form
   * instead.
   */
  open = ({ event, page }: (typeof entries)[number]) => {
    // This `firebaseAnalyticsAction` is the one from the props, which `connect` has bound to
    // dispatch. It hides the import of the same name, which would only create the action.
    const { navigation, settings, firebaseAnalyticsAction } = this.props;
    firebaseAnalyticsAction(event, 'helpDesk');
    if (page) navigation.navigate('WebViewScreen', { url: settings[page] ?? '' });
    else navigation.navigate('DrawerContactUs');
  };

  /**
   * The title is also the React key, so no two entries may have the same one.
   */
  renderEntry = (entry: (typeof entries)[number]) => (
    <WView key={entry.title}>
      <ListRow onPress={() => this.open(entry)} accessibilityLabel={entry.title}>
        <WView dial={5} style={styles.icon}>
          {entry.icon}
        </WView>
        <WText type="heading" color={Colors.black} style={styles.title}>
          {entry.title}
        </WText>
        {Images.RightArrowIcon}
      </ListRow>
      <Line />
    </WView>
  );

  override render() {
    return (
      <Page
        title={Strings.help_desk}
        hasMenu={!this.props.isSeller}
        onFocus={this.init}
        top={<Image source={illustration} resizeMode="contain" style={styles.illustration} />}
      >
        <ScrollView bounces={false}>{entries.map(this.renderEntry)}</ScrollView>
      </Page>
    );
  }
}

/**
 * Screens have to use this export: the bare class would get neither settings nor role.
 */
export const HelpDesk = connector(HelpDeskView);

/**
 * The title takes the free width, which pushes the arrow to the end of the row, and the fixed icon
 * width lines the titles up.
 */
const styles = StyleSheet.create({
  illustration: { width: '100%', height: Utils.scaleSize(146) },
  icon: { width: Utils.scaleSize(24) },
  title: { flex: 1 },
});
