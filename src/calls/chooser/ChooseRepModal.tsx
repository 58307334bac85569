/*
 * Shows a shop with the people who take its calls and starts a call to the one that is pressed.
 * Whether it is open, and whom it lists, comes from the store; the parent supplies the shop's
 * details and the callbacks. A press leads either to the phone's dialler or, after a check, to
 * callShop, which reports back through onOutcome.
 */
import { Component, createRef } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction } from '@/analytics';
import { AppConstants } from '@/model/constants';
import type { AgentRecord } from '@/model/records/shops';
import { StillOpen } from '@/platform/StillOpen';
import { dialPhoneCall } from '@/services/contact';
import { Utils } from '@/services/utils';
import type { Outcome } from '@/state/requests';
import { agentSlice, updateAgentUIConstraints } from '@/state/slices';
import type { RootState } from '@/state/store';
import { AlertLayer } from '@/ui/alerts/AlertLayer';
import { Colors, Images, Strings } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { Line } from '@/ui/lists';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { agent_model_state_to_props, callShop } from '../CallActions';
import { mayPlaceCall } from '../mayCallOverVideo';
import { AgentRow } from './AgentRow';

interface ChooseRepModalProps {
  storeId?: string;
  storeName?: string;
  storeImage?: string;
  /** The number that is offered when nobody answers. */
  storePhone?: string;
  storeCategories?: string;
  storeLocation?: string;
  storeCallType?: string;
  /** Leaves out what the call-takers sell. */
  isCategory?: boolean;
  /** Where the chooser was opened from. */
  fromShop?: boolean;
  fromFavSeller?: boolean;
  /** A video call is about to start. */
  onCall: () => void;
  /** Tells what became of that call. */
  onOutcome?: (outcome: Outcome) => void;
  onCloseModal: () => void;
}

/**
 * Each place that opens the chooser has a flag of its own, so raising one doesn't open a chooser
 * mounted elsewhere. fromShop wins if both props are set, and with neither the general flag
 * counts. Despite its name, the flag is what makes the layer visible.
 */
function mapStateToProps(state: RootState, { fromShop, fromFavSeller }: ChooseRepModalProps) {
  const flag = fromShop
    ? AppConstants.AGENT_MODAL_SHOP_REQUEST_LOADING
    : fromFavSeller
      ? AppConstants.AGENT_MODAL_FAV_SELLER_REQUEST_LOADING
      : AppConstants.AGENT_MODAL_REQUEST_LOADING;
  return {
    ...agent_model_state_to_props(state),
    isVisible: Boolean(agentSlice.read(state)[flag]),
  };
}

const connector = connect(mapStateToProps, {
  callShop,
  firebaseAnalyticsAction,
  updateAgentUIConstraints,
});

const SCREEN = 'chooseAgentModal';

/** Lets a buyer choose whom of a shop to call. */
class ChooseRepModalView extends Component<ChooseRepModalProps & ConnectedProps<typeof connector>> {
  /**
   * Filled while the StillOpen element in the layer is mounted. React empties it on unmounting,
   * which callOverVideo relies on after its pause.
   */
  private readonly stillOpen = createRef<true>();

  /**
   * Empties the list so that the next shop doesn't open with these people. The flag behind
   * isVisible is not touched here, so the layer goes away only if onCloseModal sees to it.
   */
  close = () => {
    const { updateAgentUIConstraints: update, onCloseModal } = this.props;
    update({ [AppConstants.SHOPPING_VENDOR_AGENTS_LIST]: [] });
    this.props.firebaseAnalyticsAction('Shop_Zavu_store_agent_selection_close', SCREEN);
    onCloseModal();
  };

  /**
   * The check can take a while, so visibility and props are read after it and not before. onCall
   * runs ahead of callShop, which lets the parent get ready before the call changes the store. The
   * call isn't awaited: its result arrives through onOutcome.
   */
  callOverVideo = async (agent: AgentRecord) => {
    const isAllowed = await mayPlaceCall();
    // The buyer may have thought better of it meanwhile.
    if (!isAllowed || !this.props.isVisible || !this.stillOpen.current) return;
    const { storeId = '', storeName, storePhone, onCall, onOutcome } = this.props;
    onCall();
    void this.props.callShop({ _id: storeId, storeName, phone: storePhone }, agent, onOutcome);
    this.props.firebaseAnalyticsAction(
      'Shop_Zavu_store_agent_selection_video_tap',
      SCREEN,
      agent._id,
    );
  };

  /**
   * Anything but 'audio', a missing type included, means a video call.
   */
  isPhoneCall = () => this.props.storeCallType === 'audio';

  /**
   * The phone branch skips mayPlaceCall, onCall, onOutcome and the analytics event, so a parent
   * hears nothing of such a call.
   */
  onPressAgent = (agent: AgentRecord) =>
    void (this.isPhoneCall() ? dialPhoneCall(agent.phone) : this.callOverVideo(agent));

  renderShop() {
    const { storeImage, storeName, storeCategories, storeLocation } = this.props;
    return (
      <WRow dial={4} style={styles.shop}>
        <Photo uri={storeImage} style={styles.logo} />
        <WView flex style={styles.facts}>
          <WText type="heading" lines={2} accessibilityRole="header">
            {storeName}
          </WText>
          <WText type="body" color={Colors.gray}>
            {storeCategories}
          </WText>
          <WText type="body" color={Colors.gray}>
            {storeLocation}
          </WText>
        </WView>
        <WTouchable onPress={this.close} accessibilityLabel="Close" style={styles.close}>
          {Images.CloseBtnIcon}
        </WTouchable>
      </WRow>
    );
  }

  /**
   * The back action and the close button share one handler, so both empty the list. isCategory
   * works in reverse of its name: when it is true, the rows get no category.
   */
  override render() {
    const { agents_list, isVisible, isCategory, storeCategories } = this.props;
    return (
      <AlertLayer
        visible={isVisible}
        label={Strings.choose_a_representative}
        onBack={this.close}
        cardStyle={styles.card}
      >
        <StillOpen ref={this.stillOpen} />
        {this.renderShop()}
        <WView dial={5} style={styles.band}>
          <WText type="label" color={Colors.white}>
            {Strings.choose_a_representative}
          </WText>
        </WView>
        <FlatList
          data={agents_list}
          keyExtractor={({ _id }) => _id}
          ItemSeparatorComponent={Line}
          ListEmptyComponent={
            <WText type="label" center lines={0} style={styles.nobody}>
              Nobody can take calls right now.
            </WText>
          }
          renderItem={({ item }) => (
            <AgentRow
              agent={item}
              category={isCategory ? undefined : storeCategories}
              isPhoneCall={this.isPhoneCall()}
              onPress={this.onPressAgent}
            />
          )}
        />
      </AlertLayer>
    );
  }
}

export const ChooseRepModal = connector(ChooseRepModalView);

/**
 * The card has no padding, so the coloured band reaches from edge to edge; the shop's row and the
 * empty text bring their own.
 */
const styles = StyleSheet.create({
  card: { height: '60%', padding: 0, overflow: 'hidden' },
  shop: { gap: Utils.scaleSize(12), padding: Utils.scaleSize(12) },
  logo: {
    width: Utils.scaleSize(70),
    height: Utils.scaleSize(70),
    borderRadius: Utils.scaleSize(8),
  },
  facts: { gap: Utils.scaleSize(2) },
  close: { alignSelf: 'flex-start' },
  band: { paddingVertical: Utils.scaleSize(9), backgroundColor: Colors.primary },
  nobody: { padding: Utils.scaleSize(24), color: Colors.gray },
});
