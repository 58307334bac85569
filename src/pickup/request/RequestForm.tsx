/*
 * Lays out the first stage of the request: the shop, notes and help, both places, the parcel's
 * details and the terms. What is typed or picked goes straight into pickUpForm and comes back
 * through the connector, so this component holds no state. The drop location and the acceptance of
 * the terms belong to the page and arrive as props. Nothing is validated here; the page does that
 * when the buyer confirms.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import type { StoreRecord } from '@/model/records/shops';
import { TermsLine } from '@/orders/offline/TermsLine';
import { Utils } from '@/services/utils';
import { shopAddressOf } from '@/shops/shopFacts';
import { settingsSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Colors, Images } from '@/ui/assets';
import { amountInput, FormLine, RadioList } from '@/ui/forms';
import { WRow, WText, WView } from '@/ui/widgets';

import { BlockTitle } from './BlockTitle';
import { HelpFilm } from './HelpFilm';
import { pickUpForm } from './pickUpForm';
import { ShopContact } from './shop/ShopContact';

const connector = connect(
  (state: RootState) => {
    const { detail, value, weight, estimate, isDeliveryFree } = pickUpForm.read(state);
    const { customerInitiatedPickup } =
      settingsSlice.read(state)[AppConstants.SETTINGS_DATA_DYNAMIC_MESSAGES];
    // freeBanner is the banner's text when delivery is free and the estimate does not rule that
    // out, and otherwise a falsy value. The form turns it into a boolean with !! before drawing,
    // because an empty text would otherwise land as a bare string inside a View, which React
    // Native rejects.
    return {
      detail,
      value,
      weight,
      freeBanner:
        isDeliveryFree &&
        !estimate?.freeDeliveryUnavailable &&
        customerInitiatedPickup?.freeDeliveryBanner,
    };
  },
  { write: pickUpForm.write },
);

/** Kilograms up to which each class goes. */
const weights = { '0 to 6 kgs': 6, '6.01 to 15 kgs': 15 };
/**
 * Taken from the keys of weights, so a class added there reaches both this type and the radio
 * list.
 */
type WeightClass = keyof typeof weights;
/**
 * Object.keys is typed as plain strings, hence the cast. It keeps the order in which the keys are
 * written, so the lighter class is listed first.
 */
const classes = Object.keys(weights) as WeightClass[];

/**
 * The plain parts are string expressions because JSX text would lose the space at the end of a
 * line and would print \n as two characters instead of breaking the line.
 */
const OrderNote = () => (
  <WText type="body" lines={0} center allowFontScaling={false} style={styles.note}>
    <Strong>NOTE: </Strong>
    {'After Placing Order, '}
    <Strong>Pay The Seller Directly</Strong>
    {'\nOnce order is Ready With Seller,\nProceed To '}
    <Strong>Initiate Delivery Below</Strong>
  </WText>
);

/**
 * Font scaling is off here as in the surrounding note, so these words keep in step with it when
 * the system font is enlarged.
 */
const Strong = ({ children }: { children: string }) => (
  <WText type="label" allowFontScaling={false}>
    {children}
  </WText>
);

/**
 * The place follows from the shop and cannot be edited here. A shop without a phone leaves the
 * number blank instead of printing 'undefined'.
 */
const PickUpLocation = ({ shop }: { shop: StoreRecord }) => (
  <WView style={styles.block}>
    <BlockTitle text="PICK UP LOCATION" isRequired />
    <WView>
      <WText type="label">{shop.storeName}</WText>
      <WText type="body" lines={3}>
        {shopAddressOf(shop)}
      </WText>
      <WText type="body">{`Phone.${shop.phone ?? ''}`}</WText>
    </WView>
  </WView>
);

interface RequestFormProps extends ConnectedProps<typeof connector> {
  shop: StoreRecord;
  showToast: (message: string) => void;
  /**
   * Comes as a finished element, so the page can wire the address callbacks without passing them
   * through this form.
   */
  dropLocation: ReactNode;
  isTermsAndConditionsSelected: boolean;
  onToggleTerms: () => void;
  onReadTerms: () => void;
}

/** Asks what is to be picked up, and where it goes. */
export const RequestForm = connector(function RequestForm(props: RequestFormProps) {
  // The weight is stored as the upper limit of its class: picking '6.01 to 15 kgs' writes 15, and
  // a stored 15 is looked up again to mark that entry. A weight that matches no class marks
  // nothing. A parcel value of zero is shown as blank, which lets the placeholder appear.
  const { shop, weight, write } = props;
  return (
    <WView style={styles.form}>
      <ShopContact shop={shop} showToast={props.showToast} />
      <OrderNote />
      <HelpFilm />
      <PickUpLocation shop={shop} />
      {props.dropLocation}
      <FormLine
        label="Parcel Detail"
        placeholder="Document/Clothes/Electronics/Food/House hold"
        value={props.detail}
        onChange={(detail) => write({ detail })}
      />
      <FormLine
        {...amountInput}
        placeholder="Approx Parcel Value"
        value={String(props.value || '')}
        onChange={(value) => write({ value })}
      />
      <WView>
        <BlockTitle text="Select Parcel Weight" isRequired />
        <RadioList
          options={classes}
          value={classes.find((name) => weights[name] === weight) ?? ''}
          onChange={(name) => write({ weight: weights[name] })}
        />
      </WView>
      {!!props.freeBanner && (
        <WRow dial={5} style={styles.banner}>
          {Images.UserPickUpDeliveryStatusScoterIcon}
          <WText type="label" center lines={0} style={styles.bannerText}>
            {props.freeBanner}
          </WText>
          {Images.UserPickUpDeliveryStatusScoterIcon}
        </WRow>
      )}
      <TermsLine
        isAccepted={props.isTermsAndConditionsSelected}
        onPress={props.onToggleTerms}
        onShowTerms={props.onReadTerms}
      />
    </WView>
  );
});

const styles = StyleSheet.create({
  form: { gap: Utils.scaleSize(16), padding: Utils.scaleSize(16) },
  note: { padding: Utils.scaleSize(10), borderRadius: 12, backgroundColor: Colors.lighterGray },
  block: { gap: Utils.scaleSize(4) },
  banner: {
    gap: Utils.scaleSize(8),
    padding: Utils.scaleSize(10),
    borderRadius: 12,
    backgroundColor: '#d2f9ec',
  },
  bannerText: { flexShrink: 1 },
});
