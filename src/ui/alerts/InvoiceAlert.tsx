/*
 * Shows how a submitted form fared, with a picture, texts and one or two buttons on an alert card.
 * The outcome flags choose the picture, while `isSellerForm` adds a line of text and a cross and
 * redirects the back button. Which callbacks run is settled from the props on each render, and no
 * state is held here.
 */
import { StyleSheet } from 'react-native';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { Colors, Images, TextStyles } from '@/ui/assets';
import { Artwork } from '@/ui/assets/images/Artwork';
import { marked, picture } from '@/ui/assets/images/drawing';
import { greenTick, medallion, redCross } from '@/ui/assets/images/signs';
import { WText, WView } from '@/ui/widgets';

import { AlertButton, AlertCross, ProceedDiscard } from './AlertButtons';
import { AlertLayer } from './AlertLayer';
import { hourGlass } from './alertPictures';

export interface InvoiceAlertProps {
  isModalVisible?: boolean;
  title?: string;
  description?: string;
  /**
   * Wins over `isFailed` for the picture if both are set. With neither, the hourglass shows.
   */
  isSuccess?: boolean;
  isFailed?: boolean;
  alertType?: string | null;
  /** Shows `frontText` above the title, and a cross. */
  isSellerForm?: boolean;
  frontText?: string;
  closeModal?: () => void;
  isShowSingleBtn?: boolean;
  singleBtnTxt?: string;
  onPressSingleClose?: () => void;
  /**
   * This and the next three props reach ProceedDiscard by spreading all props, so their names have
   * to match its own. Renaming one here alone would leave its button without label or action.
   */
  proceedText?: string;
  onPressProceed?: () => void;
  discardTxt?: string;
  OnPressDiscard?: () => void;
  /** A tap beside the card discards the alert. */
  isHideAlert?: boolean;
  /** The back button, which presses the right one otherwise, does nothing. */
  ignoresBack?: boolean;
}

/**
 * The drawings are put together once, when the module loads, and shared by all alerts. Both
 * outcomes use the same receipt and differ in the disc's colour and the mark.
 */
const receipt = picture('emoji:receipt');
const successPicture = <Artwork drawing={marked(medallion(receipt, '#d2f9ec'), greenTick, 76)} />;
const failurePicture = <Artwork drawing={marked(medallion(receipt, '#ffe1e7'), redCross, 76)} />;

/**
 * Changes the picture only on success, but turns the single button green whatever the outcome.
 * Apart from this type and the seller form, that button is red.
 */
const isForBuddy = ({ alertType }: InvoiceAlertProps) =>
  alertType === AppConstants.BUDDY_SUCCESSFULLY_APPLIED;

function outcomePicture(props: InvoiceAlertProps) {
  if (props.isSuccess) return isForBuddy(props) ? Images.BuddySuccessIcon : successPicture;
  return props.isFailed ? failurePicture : hourGlass;
}

/**
 * A seller form answers to its cross before its buttons, so `closeModal` is used there even when a
 * single button shows. Otherwise the callback is that of the single button or, in a pair, of the
 * discard button.
 */
function backAction(props: InvoiceAlertProps) {
  if (props.ignoresBack) return undefined;
  if (props.isSellerForm) return props.closeModal;
  return props.isShowSingleBtn ? props.onPressSingleClose : props.OnPressDiscard;
}

/** Tells how sending a form went. Its caller hides it again. */
export function InvoiceAlert(props: InvoiceAlertProps) {
  // The layer's label uses `||`, so an empty title gives way to the description as well. A tap
  // beside the card prefers the discard callback, also when only the single button is drawn.
  const { title, description, isFailed, isSellerForm } = props;
  return (
    <AlertLayer
      visible={props.isModalVisible}
      label={title || description}
      onBack={backAction(props)}
      onPressOutside={
        props.isHideAlert ? (props.OnPressDiscard ?? props.onPressSingleClose) : undefined
      }
    >
      {isSellerForm && <AlertCross onPress={props.closeModal} />}
      <WView dial={5}>{outcomePicture(props)}</WView>
      <WView style={styles.texts}>
        {isSellerForm && (
          <WText type="title" center lines={0} color={Colors.primary}>
            {props.frontText}
          </WText>
        )}
        <WText type="heading" center lines={0} accessibilityRole="header">
          {title}
        </WText>
        <WText type="label" center lines={0} style={isFailed && styles.failure}>
          {description}
        </WText>
      </WView>
      {props.isShowSingleBtn ? (
        <AlertButton
          label={props.singleBtnTxt}
          onPress={props.onPressSingleClose}
          color={isSellerForm || isForBuddy(props) ? Colors.green : Colors.red}
          width={Utils.scaleSize(100)}
        />
      ) : (
        <ProceedDiscard {...props} />
      )}
    </AlertLayer>
  );
}

/**
 * Spread over the `label` text, this gives the description of a failure the look of a heading,
 * like the title above it.
 */
const styles = StyleSheet.create({
  texts: {
    gap: Utils.scaleSize(6),
    paddingHorizontal: Utils.scaleSize(10),
    paddingTop: Utils.scaleSize(8),
    paddingBottom: Utils.scaleSize(20),
  },
  failure: { ...TextStyles.heading },
});
