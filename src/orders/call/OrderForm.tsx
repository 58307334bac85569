/*
 * Lets the shop fill in an order during a call: goods, delivery, payment and weight. The goods and
 * the weight are read from the store, the delivery and payment choice belongs to the parent, and
 * only the visibility of the courier reminder is local. A press on the button leads straight to
 * `confirmOrder` for self delivery, else through the reminder first. While the buyer's answer is
 * pending, a layer over the form keeps touches away from it.
 */
import { Component, type ReactElement, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { OrderChoice } from '@/model/records/orders';
import { Utils } from '@/services/utils';
import {
  addOrderSlice,
  shoppingSlice,
  updateAddOrderUIConstraints,
  vendorPermissionSlice,
} from '@/state/slices';
import type { RootState } from '@/state/store';
import { CustomAlert } from '@/ui/alerts';
import { Colors, Images, Strings } from '@/ui/assets';
import { DropDownInput, RadioOption } from '@/ui/forms';
import { WRow, WText, WView } from '@/ui/widgets';

import { isOrderReady } from '../goods/goodsForm';
import { InventoryList } from '../goods/InventoryList';
import { addressText, COURIER_LIMITS } from '../rules';
import { addressFor } from './callOrder';
import { confirmOrder, isConfirming } from './confirmation';
import { PlaceButton } from './PlaceButton';

/**
 * Runs from { label: '1 kg', value: 1 } to 7 kg. `renderWeight` looks the stored number up in this
 * same list, so the dropdown gets one of its own entries as its value.
 */
const weights = [1, 2, 3, 4, 5, 6, 7].map((value) => ({ label: `${value} kg`, value }));

/**
 * Boils the form down to flags, numbers and texts. The rows of goods become the single `isReady`,
 * so a change to a row renders this view again only if some result here differs. The address is
 * handed on as the stored object, not as a copy, which keeps the shallow comparison of props
 * effective.
 */
function mapStateToProps(state: RootState) {
  const form = addOrderSlice.read(state);
  const shopping = shoppingSlice.read(state);
  // The same status feeds two messages: an error shows its text, a success shows that an earlier
  // order was placed. They exclude each other, as the status has one value at a time.
  const { status, message } = form[AppConstants.ADD_ORDER_REQUEST_STATUS];
  return {
    failure: status === AppConstants.ERROR ? message : '',
    /** An order that was asked for before this one was begun. */
    isEarlierPlaced: status === AppConstants.SUCCESS,
    loading: form[AppConstants.ADD_ORDER_REQUEST_LOADING],
    isReady: isOrderReady(form[AppConstants.ADD_ORDERS] ?? [], form[AppConstants.ADD_ORDER_COUNT]),
    weight: form[AppConstants.ADD_ORDER_WEIGHT] ?? 0,
    editId: form[AppConstants.ADD_ORDER_EDIT_DATA]?._id,
    address: addressFor(state, form[AppConstants.ADD_ORDER_EDIT_DATA]),
    isCourierAvailable:
      shopping[AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_DATA]?.toviDelivery ?? false,
    availabilityMessage: shopping[AppConstants.SHOPPING_VENDOR_CALLING_DUNZO_MESSAGING],
    isPending: isConfirming(state),
    hasCourierPermission:
      vendorPermissionSlice.read(state)[AppConstants.VENDOR_PERMISSION_DATA]?.toviDelivery ?? false,
  };
}

const connector = connect(mapStateToProps, { confirmOrder, updateAddOrderUIConstraints });

interface OrderFormProps {
  choice: OrderChoice;
  /**
   * Gets only the part that was chosen, so the parent has to merge it into the current choice.
   * Replacing the whole would lose the delivery type when a payment type is picked.
   */
  onChoose: (choice: Partial<OrderChoice>) => void;
}

interface State {
  is_modal_visible: boolean;
}

const Box = ({
  icon,
  title,
  children,
}: {
  icon: ReactElement;
  title: string;
  children: ReactNode;
}) => (
  <WView style={styles.box}>
    <WRow dial={4} style={styles.line}>
      {icon}
      <WText type="name">{title}</WText>
    </WRow>
    {children}
  </WView>
);

/** The order that the shop puts together while both sides talk. It waits for the buyer's answer. */
class OrderFormView extends Component<OrderFormProps & ConnectedProps<typeof connector>, State> {
  override state: State = { is_modal_visible: false };

  /** The courier has limits that the seller is reminded of. */
  handleConfirmProductWeight = () => {
    // Anything but self delivery opens the reminder, and `handleConfirm` then runs from its
    // proceed button.
    if (this.props.choice.deliveryType === 'self') this.handleConfirm();
    else this.setState({ is_modal_visible: true });
  };

  handleConfirm = () => {
    // The reminder closes even if a request is already running. The check after it keeps a second
    // press from sending the order again.
    this.closeAlert();
    if (!this.props.loading) void this.props.confirmOrder(this.props.choice);
  };

  closeAlert = () => this.setState({ is_modal_visible: false });

  /**
   * The value may be absent. Undefined is then stored, `mapStateToProps` reads it as 0, and
   * `canPlace` refuses the order until a weight is chosen.
   */
  onWeightChange = ({ value }: Partial<(typeof weights)[number]>) =>
    this.props.updateAddOrderUIConstraints({ [AppConstants.ADD_ORDER_WEIGHT]: value });

  /**
   * Decides whether the button is enabled; a pending answer or a running request is not considered
   * here. Ready goods of 3 kg with 'tovi' pass only while the courier is available, with 'self'
   * they pass regardless, and with no delivery type they don't pass.
   */
  canPlace(): boolean {
    const { choice, isReady, weight, isCourierAvailable } = this.props;
    const canDeliver =
      choice.deliveryType === 'self' || (choice.deliveryType === 'tovi' && isCourierAvailable);
    return isReady && weight > 0 && canDeliver;
  }

  /**
   * For an order being edited this is the address it was made for, else the one the buyer shared
   * last, as `addressFor` picks it. It can be undefined, hence the optional access to the
   * landmark.
   */
  renderAddress() {
    const { address } = this.props;
    return (
      <WRow dial={4} style={[styles.box, styles.address]}>
        {Images.locationPin}
        <WView flex>
          {!!address?.landmark && <WText type="label">{address.landmark}</WText>}
          <WText type="body" lines={0}>
            {addressText(address)}
          </WText>
        </WView>
      </WRow>
    );
  }

  /**
   * The option appears only with the shop's courier permission, while the note on charges depends
   * on the choice alone. The red message needs four things at once: permission, an unavailable
   * courier, a text to show and Tovi delivery chosen.
   */
  renderDelivery() {
    const { choice, hasCourierPermission, isCourierAvailable, availabilityMessage } = this.props;
    const isByTovi = choice.deliveryType === 'tovi';
    return (
      <>
        <Box icon={Images.AgentDeliveryTruck} title="Delivery Type">
          {hasCourierPermission && (
            <RadioOption
              label="Tovi Delivery"
              isChosen={isByTovi}
              onPress={() => this.props.onChoose({ deliveryType: 'tovi' })}
            />
          )}
          {isByTovi && (
            <WRow dial={1} style={styles.info}>
              {Images.AgentPaymentInfoBlue}
              <WText type="note" lines={0} style={styles.infoText}>
                Delivery charges between ₹35 to ₹55 will be applicable. The charges will be deducted
                from your Tovi wallet.
              </WText>
            </WRow>
          )}
        </Box>
        {hasCourierPermission && !isCourierAvailable && !!availabilityMessage && isByTovi && (
          <WText type="tag" center lines={0} accessibilityRole="alert" style={styles.unavailable}>
            {availabilityMessage}
          </WText>
        )}
      </>
    );
  }

  renderWeight() {
    // A weight of 0, which stands for none chosen, matches no entry and gives null.
    const chosen = weights.find(({ value }) => value === this.props.weight) ?? null;
    return (
      <WRow dial={4} spaceBetween>
        <WText type="label">Total weight</WText>
        <DropDownInput
          categories={weights}
          value={chosen}
          placeholder="Select weight"
          onChange={this.onWeightChange}
          style={styles.weight}
        />
      </WRow>
    );
  }

  renderAlert() {
    return (
      <CustomAlert
        isModalVisible={this.state.is_modal_visible}
        storeAlert
        storeComponent={Images.PackageBlueIcon}
        title="CONFIRM ORDER ?"
        description={COURIER_LIMITS}
        onPressProceed={this.handleConfirm}
        OnPressDiscard={this.closeAlert}
      />
    );
  }

  override render() {
    const { choice, editId, isPending, loading, failure, isEarlierPlaced } = this.props;
    // The empty view with `absoluteFill` comes after the scroll view and the button, so it lies
    // above them and takes their touches while the buyer decides. Moved further up, it would no
    // longer cover them.
    return (
      <WView flex>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          {this.renderAddress()}
          <InventoryList is_edit_detail={editId} />
          {this.renderDelivery()}
          <Box icon={Images.AgentPaymentType} title="Payment Type">
            <RadioOption
              label="Self Payment"
              isChosen={choice.paymentType === 'self'}
              onPress={() => this.props.onChoose({ paymentType: 'self' })}
            />
          </Box>
          {this.renderWeight()}
        </ScrollView>
        {!!failure && (
          <WText type="label" center lines={0} accessibilityRole="alert" style={styles.failure}>
            {failure}
          </WText>
        )}
        {isEarlierPlaced && (
          <WText
            type="label"
            center
            lines={0}
            accessibilityLiveRegion="polite"
            style={styles.placed}
          >
            {Strings.order_placed}
          </WText>
        )}
        <PlaceButton
          isPending={isPending}
          isLoading={loading}
          isEditing={Boolean(editId)}
          isEnabled={this.canPlace()}
          onPress={this.handleConfirmProductWeight}
        />
        {isPending && <View style={StyleSheet.absoluteFill} />}
        {this.renderAlert()}
      </WView>
    );
  }
}

/**
 * Padding shared by the failure and the success message, which differ only in colour.
 */
const outcome = {
  paddingHorizontal: Utils.scaleSize(14),
  paddingVertical: Utils.scaleSize(6),
};

const styles = StyleSheet.create({
  content: { gap: Utils.scaleSize(10), padding: Utils.scaleSize(14) },
  box: {
    gap: Utils.scaleSize(4),
    padding: Utils.scaleSize(10),
    borderRadius: Utils.scaleSize(8),
    backgroundColor: Colors.lightPurple,
  },
  address: { gap: Utils.scaleSize(8) },
  line: { gap: Utils.scaleSize(8) },
  info: { gap: Utils.scaleSize(6) },
  infoText: { flex: 1 },
  unavailable: {
    padding: Utils.scaleSize(8),
    borderRadius: Utils.scaleSize(8),
    color: Colors.white,
    backgroundColor: Colors.red,
  },
  failure: { ...outcome, color: Colors.red },
  placed: { ...outcome, color: Colors.greenType1 },
  weight: { width: Utils.scaleSize(150) },
});

export const OrderForm = connector(OrderFormView);
