/*
 * Turns the status of a listing request into an alert with the fitting next steps. The status
 * picks an entry from a table of looks and texts, and a second choice by status adds the handlers
 * and links. A status outside the table, as well as no status at all, keeps the alert closed. The
 * component holds no state; what happens after a press is up to its owner.
 */
import type { ReactElement } from 'react';
import { StyleSheet, type ColorValue } from 'react-native';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import type { SeenStatus } from '@/state/statuses';
import { CustomAlert } from '@/ui/alerts';
import { Colors, Images, textSize } from '@/ui/assets';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { ALREADY_LISTED, LISTED_BY_OTHERS } from './AddNewStoreActions';

interface OutcomeAlertProps {
  /** Shows the alert while it names an outcome. */
  status: SeenStatus | undefined;
  onOrder: () => void;
  onInvite: () => void;
  onFavouritesLink: () => void;
  /** By the cross, or to a shop that is there already. */
  onFavourites: () => void;
  /** Leads back to the form, for another try. */
  onClose: () => void;
}

/**
 * Title and description are optional because the alert falls back on the server's message where an
 * entry has no description.
 */
interface Outcome {
  icon: ReactElement;
  color: ColorValue;
  title?: string;
  description?: string;
  note?: string;
}

/**
 * Shared by a new shop and one listed by another buyer, since both can be ordered from. The empty
 * description is deliberate in effect: it is not undefined, so it keeps the server's message from
 * showing.
 */
const added = { title: 'Shop Added Successfully', description: '', color: Colors.lightGreenType };
const refused = { icon: Images.ErrorImageIcon, color: Colors.red };

/**
 * Partial makes a lookup possibly undefined, which the compiler then requires OutcomeAlert to
 * handle.
 */
const outcomes: Partial<Record<string, Outcome>> = {
  [AppConstants.SUCCESS]: { ...added, icon: Images.AddNewStoreSuccessIcon },
  [LISTED_BY_OTHERS]: {
    ...added,
    icon: Images.SellerRegistrationStoreActiveIcon,
    note: 'Shop Previously Added By A Tovi Buyer!',
  },
  [ALREADY_LISTED]: {
    ...refused,
    description: 'YOU HAVE ALREADY LISTED THIS SHOP ON TOVI ZAVU!',
  },
  // The server says what is wrong.
  [AppConstants.ERROR]: { ...refused, title: 'ERROR' },
};

interface LinkProps {
  text: string;
  link: string;
  onPress: () => void;
}

/**
 * Just the underlined part reacts to a press; the text before it is a plain label.
 */
const Link = ({ text, link, onPress }: LinkProps) => (
  <WRow dial={5} style={styles.line}>
    <WText type="label">{text}</WText>
    <WTouchable onPress={onPress}>
      <WText type="name" fontSize={textSize(13)} color={Colors.primary} style={styles.link}>
        {link}
      </WText>
    </WTouchable>
  </WRow>
);

/**
 * Used for both outcomes that leave a shop to order from. The note is passed for a shop that
 * another buyer added; without one, !!note gives false and nothing is drawn below the link.
 */
const nextSteps = (props: OutcomeAlertProps, note?: string) => ({
  singleBtnTxt: 'GET DELIVERY FROM THIS SHOP',
  onPressSingleClose: props.onOrder,
  extraFeild: (
    <WRow dial={5} style={styles.line}>
      <WText type="label">Share With Your Seller</WText>
      <WTouchable onPress={props.onInvite} accessibilityLabel="Share over WhatsApp">
        {Images.OrderCreatedWhatsAppIcon}
      </WTouchable>
    </WRow>
  ),
  extraBottomComponent: true,
  extraBottomFeild: (
    <WView style={styles.bottom}>
      <Link text="View This Shop In Your" link="FAVOURITES" onPress={props.onFavouritesLink} />
      {!!note && (
        <WText type="label" center lines={0}>
          {note}
        </WText>
      )}
    </WView>
  ),
});

/** Tells what became of a shop that was listed, and leads on from there. */
export function OutcomeAlert(props: OutcomeAlertProps) {
  const { status, message } = props.status ?? { status: '', message: '' };
  const outcome = outcomes[status];
  // After an error, button and cross both lead back to the form, so the typed values can be
  // corrected. A shop the buyer has listed already leads to the favourites, and the remaining
  // outcomes offer an order.
  const steps = () => {
    if (status === AppConstants.ERROR) {
      return { onPressSingleClose: props.onClose, handdleCrossCloseBtn: props.onClose };
    }
    if (status !== ALREADY_LISTED) return nextSteps(props, outcome?.note);
    return {
      onPressSingleClose: props.onFavourites,
      extraFeild: <Link text="FIND IT" link="HERE" onPress={props.onFavourites} />,
    };
  };
  // The steps are spread last so that the error case can replace the cross handler set above them.
  // The ?? lets the message through just for a missing description: an error with 'No' shows "No",
  // while a success keeps its empty text.
  return (
    <CustomAlert
      isModalVisible={Boolean(outcome)}
      storeAlert
      storeComponent={outcome?.icon}
      title={outcome?.title}
      description={outcome?.description ?? message}
      isShowSingleBtn
      btnWidth="100%"
      BtnBackgroundColor={outcome?.color}
      isCrossCloseBtn
      handdleCrossCloseBtn={props.onFavourites}
      extraComponent
      {...steps()}
    />
  );
}

const styles = StyleSheet.create({
  line: { gap: Utils.scaleSize(5) },
  link: { textDecorationLine: 'underline' },
  bottom: { gap: Utils.scaleSize(6) },
});
