import { Component, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { closePlacedCall } from '@/calls/CallActions';
import { ChooseRepModal } from '@/calls/chooser/ChooseRepModal';
import { mayCallOverVideo } from '@/calls/mayCallOverVideo';
import { showAlert } from '@/platform/dialogs/alerts';
import { copyText } from '@/platform/outside/clipboard';
import { payByUpi } from '@/platform/outside/links';
import { dialPhoneCall, openWhatsApp } from '@/services/contact';
import { Utils } from '@/services/utils';
import { AppConstants } from '@/state/constants';
import type { StoreRecord } from '@/state/records/shops';
import { deviceSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Images } from '@/ui/assets';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { askToSignIn } from '@/session/askToSignIn';
import { initCall, isChooserOpen, takesVideoCalls, toggleChooser } from '../calling';
import { categoryOf, logoOf } from '../shopFacts';
import { CallButton } from './CallButton';
import { CallModal } from './CallModal';
import { SectionBar } from './SectionBar';

const connector = connect(
  (state: RootState) => ({
    isGuest: deviceSlice.read(state)[AppConstants.DEVICE_IS_LOGIN_SKIPPED],
    isChoosing: isChooserOpen(state),
  }),
  { askToSignIn, initCall, toggleChooser },
);

interface ContactSectionProps extends ConnectedProps<typeof connector> {
  shop: StoreRecord;
  /** Sellers neither call nor pay themselves. */
  isOwner: boolean;
  showToast: (message: string) => void;
}

interface State {
  isCallModalVisible: boolean;
  /** A call in the app is being set up. */
  callLoader: boolean;
}

interface EntryProps {
  /** What a press does. */
  label: string;
  icon: ReactNode;
  text: string;
  disabled: boolean;
  onPress: () => void;
}

const Entry = ({ label, icon, text, disabled, onPress }: EntryProps) => (
  <WTouchable
    disabled={disabled}
    onPress={onPress}
    accessibilityLabel={`${label} ${text}`}
    style={styles.entry}
  >
    {icon}
    <WText type="label" style={styles.entryText}>
      {text}
    </WText>
  </WTouchable>
);

/** The ways to a shop, first of all the call. */
class ContactSectionView extends Component<ContactSectionProps, State> {
  override state: State = { isCallModalVisible: false, callLoader: false };

  override componentWillUnmount() {
    if (this.props.isChoosing) this.props.toggleChooser();
  }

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

  onCall = () => (takesVideoCalls(this.props.shop) ? this.openCallModal() : this.dial());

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
      (await mayCallOverVideo()) &&
      (await this.props.initCall(this.props.shop, {
        isWanted: () => this.state.isCallModalVisible,
        callback: this.closeCallModal,
      }));
    // The chooser opens over the modal, which waits for the call that is placed there.
    this.setState({ callLoader: isChoosing });
  };

  writeEnquiry = () => {
    const { storeName = '', whatsAppNumber = '' } = this.props.shop;
    const text = `Hello TOVI Seller ${storeName}, I have an enquiry.`;
    void openWhatsApp({ text, phone: `+91${whatsAppNumber}` });
  };

  openUpiApp = async () => {
    const isOpened = await payByUpi(this.props.shop.upiId ?? '');
    if (!isOpened) showAlert({ title: 'No UPI App is available' });
  };

  copyToClipboard = async () => {
    await copyText(this.props.shop.upiId ?? '');
    this.props.showToast('Copied to clipboard');
  };

  renderCallWindows() {
    const { shop, toggleChooser } = this.props;
    return (
      <>
        <CallModal
          visible={this.state.isCallModalVisible}
          hasInAppCalls={takesVideoCalls(shop)}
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

  override render() {
    const { shop, isOwner } = this.props;
    return (
      <>
        <SectionBar title="CONTACT" />
        <WView style={styles.section}>
          <CallButton shop={shop} disabled={isOwner} onPress={this.onCall} />
          {!!shop.whatsAppNumber && (
            <Entry
              label="Write to"
              icon={Images.WhatsAppCircleNew}
              text={`+91 ${shop.whatsAppNumber}`}
              disabled={isOwner}
              onPress={this.writeEnquiry}
            />
          )}
          {!!shop.upiId && (
            <WRow dial={4} spaceBetween>
              <Entry
                label="Pay"
                icon={Images.UPIPaymenSmalltIcon}
                text={shop.upiId}
                disabled={isOwner}
                onPress={() => void this.openUpiApp()}
              />
              <WTouchable
                onPress={() => void this.copyToClipboard()}
                accessibilityLabel="Copy the UPI id"
              >
                {Images.CopyToClipBoardBlackIcon}
              </WTouchable>
            </WRow>
          )}
        </WView>
        {this.renderCallWindows()}
      </>
    );
  }
}

export const ContactSection = connector(ContactSectionView);

const styles = StyleSheet.create({
  section: {
    paddingHorizontal: Utils.scaleSize(14),
    paddingTop: Utils.scaleSize(10),
    paddingBottom: Utils.scaleSize(6),
  },
  entry: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Utils.scaleSize(10),
    minHeight: 44,
  },
  entryText: { flexShrink: 1 },
});
