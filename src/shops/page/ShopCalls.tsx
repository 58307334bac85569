import { Component, createRef, type ReactNode } from 'react';
import { connect, type ConnectedProps } from 'react-redux';

import { closePlacedCall } from '@/calls/CallActions';
import { ChooseRepModal } from '@/calls/chooser/ChooseRepModal';
import { mayPlaceCall } from '@/calls/mayCallOverVideo';
import { AppConstants } from '@/model/constants';
import type { StoreRecord } from '@/model/records/shops';
import { StillOpen } from '@/platform/StillOpen';
import { dialPhoneCall } from '@/services/contact';
import { askToSignIn } from '@/session/askToSignIn';
import { deviceSlice } from '@/state/slices';
import type { RootState } from '@/state/store';

import { initCall, toggleChooser } from '../calling';
import { categoryOf, logoOf } from '../shopFacts';
import { CallModal } from './CallModal';

const connector = connect(
  (state: RootState) => ({
    isGuest: deviceSlice.read(state)[AppConstants.DEVICE_IS_LOGIN_SKIPPED],
  }),
  { askToSignIn, initCall, toggleChooser },
);

interface ShopCallsProps extends ConnectedProps<typeof connector> {
  shop: StoreRecord;
  /** Otherwise a press dials the shop's number at once. */
  hasInAppCalls: boolean;
  /** Draws what starts a call. */
  children: (call: () => void) => ReactNode;
}

interface State {
  isCallModalVisible: boolean;
  /** A call in the app is being set up. */
  callLoader: boolean;
}

/** Calls a shop, over the phone or in the app, where the buyer may choose among its call-takers. */
class ShopCallsView extends Component<ShopCallsProps, State> {
  override state: State = { isCallModalVisible: false, callLoader: false };

  private readonly stillOpen = createRef<true>();

  openCallModal = () => this.setState({ isCallModalVisible: true });

  closeCallModal = () => this.setState({ isCallModalVisible: false, callLoader: false });

  closeChooser = () => {
    this.props.toggleChooser();
    this.closeCallModal();
  };

  /** What the shop answers to a call that is on its way counts no more. */
  giveUpCall = () => {
    closePlacedCall();
    this.closeCallModal();
  };

  onCall = () => (this.props.hasInAppCalls ? this.openCallModal() : this.dial());

  dial = () => {
    this.giveUpCall();
    void dialPhoneCall(this.props.shop.phone);
  };

  onCallAgent = async () => {
    if (this.props.isGuest) {
      this.closeCallModal();
      this.props.askToSignIn();
      return;
    }
    this.setState({ callLoader: true });
    const isChoosing =
      (await mayPlaceCall()) &&
      (await this.props.initCall(this.props.shop, {
        isWanted: () => Boolean(this.stillOpen.current) && this.state.isCallModalVisible,
        callback: this.closeCallModal,
      }));
    // The chooser opens over the modal, which waits for the call that is placed there.
    this.setState({ callLoader: isChoosing });
  };

  override render() {
    const { shop, hasInAppCalls, toggleChooser, children } = this.props;
    return (
      <>
        <StillOpen ref={this.stillOpen} />
        {children(this.onCall)}
        <CallModal
          visible={this.state.isCallModalVisible}
          hasInAppCalls={hasInAppCalls}
          isLoading={this.state.callLoader}
          onPhoneCall={this.dial}
          onInAppCall={() => void this.onCallAgent()}
          onClose={this.giveUpCall}
        />
        <ChooseRepModal
          fromShop
          storeId={shop._id}
          storeName={shop.storeName}
          storeImage={logoOf(shop)}
          storePhone={shop.phone}
          storeCategories={categoryOf(shop)}
          storeLocation={shop.storeAddress?.state}
          storeCallType={shop.vendorPermissions?.callType}
          onCall={toggleChooser}
          onOutcome={this.closeCallModal}
          onCloseModal={this.closeChooser}
        />
      </>
    );
  }
}

export const ShopCalls = connector(ShopCallsView);
