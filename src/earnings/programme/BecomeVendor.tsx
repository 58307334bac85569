/*
 * Shows the two steps to becoming a seller and sends the user on to the seller login. The page
 * reads nothing from the store; it is connected just to write two flags there. Pressing the button
 * writes these flags and then navigates, in that order.
 */
import { Component, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { ScreenProps } from '@/services/navigation';
import { Utils } from '@/services/utils';
import { updateSellerProfileLoginUIConstraints } from '@/state/slices';
import { Colors, Images, Strings } from '@/ui/assets';
import { Page } from '@/ui/pages';
import { MainButton, WText, WView } from '@/ui/widgets';

import banner from '../../../assets/images/tovi_vendor_banner.png';
import { Banner, Benefit } from './programmeParts';

/**
 * Spread into Benefit as they are, with the title as React key, so the titles have to differ.
 */
const features = [
  { picture: Images.VendorStaff, title: Strings.staff_room, text: Strings.staff_room_value },
  { picture: Images.VendorInvoice, title: Strings.my_invoice, text: Strings.my_invoices_value },
  { picture: Images.VendorEvent, title: Strings.my_event, text: Strings.my_events_value },
];

const StepHeading = ({ children }: { children: ReactNode }) => (
  <WText type="heading" lines={0} color={Colors.primary}>
    {children}
  </WText>
);

/**
 * With null in place of a state mapping the component does not subscribe to the store, so state
 * changes alone never render it again.
 */
const connector = connect(null, { updateSellerProfileLoginUIConstraints });

type Props = ConnectedProps<typeof connector> & ScreenProps<'DrawerBecomeVendor'>;

/** Invites buyers to become sellers. */
class BecomeVendorView extends Component<Props> {
  /**
   * An arrow property, so `this` still holds when the button calls it as a bare function.
   */
  apply = () => {
    // Dispatched before the navigation, so the flags already stand in the store when the next
    // screen is asked for.
    this.props.updateSellerProfileLoginUIConstraints({
      [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_SHOW_BACK]: true,
      [AppConstants.SELLER_PROFILE_LOGIN_SELLER_DETAILS_FROM_BECOME_VENDOR]: true,
    });
    // These parameters go along with the route and are separate from the flags in the store.
    this.props.navigation.navigate('SellerLoginProfile', {
      isBack: true,
      screenType: 'sellerDrawer',
    });
  };

  override render() {
    return (
      <Page title="TOVI SELLER" hasMenu>
        <ScrollView>
          <Banner source={banner} />
          <WView style={styles.content}>
            <StepHeading>STEP 1: {Strings.apply_for_seller}</StepHeading>
            <Benefit
              picture={Images.VendorRegistration}
              title="Register Now"
              text={Strings.step_1_text}
            />
            <StepHeading>STEP 2: {Strings.complete_registration}</StepHeading>
            <WText type="label" lines={0}>
              {Strings.unlock_the_following_benefits}
            </WText>
            {features.map((feature) => (
              <Benefit key={feature.title} {...feature} />
            ))}
            <MainButton label="APPLY NOW" color={Colors.green} onPress={this.apply} />
          </WView>
        </ScrollView>
      </Page>
    );
  }
}

export const BecomeVendor = connector(BecomeVendorView);

const styles = StyleSheet.create({
  content: { gap: Utils.scaleSize(16), padding: Utils.scaleSize(16) },
});
