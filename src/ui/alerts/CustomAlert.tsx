/*
 * Turns one flat set of props into an alert card: a scrolling body, one or two buttons, and
 * optionally a cross and extra content below. Whether `modalType` is `ERROR` is decided once in
 * Alert and handed to the body and the buttons, which then leave out the caller's styling. The
 * back button and a tap beside the card are each mapped to one of the caller's callbacks before
 * the layer is drawn. Nothing is kept in state, so what shows depends on the props alone.
 */
import type { ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  type ColorValue,
  type DimensionValue,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText, WView } from '@/ui/widgets';

import { AlertButton, AlertCross, ProceedDiscard } from './AlertButtons';
import { AlertLayer } from './AlertLayer';
import { alertPicture } from './alertPictures';
import { LastWords } from './lastWords';

export interface CustomAlertProps {
  /**
   * Left out, it counts as closed, since AlertLayer takes false as its default.
   */
  isModalVisible?: boolean;
  title?: string;
  description?: string;
  /** Chooses the picture. */
  alertType?: string | null;
  /** `ERROR` has a layout of its own, with the description as its main line. */
  modalType?: string;
  isLogoutAlert?: boolean;
  /** Shows `storeComponent` in place of the picture. */
  storeAlert?: boolean;
  storeComponent?: ReactNode;
  /** Draws all that stands above the buttons. */
  component?: () => ReactNode;
  /** Shows `extraFeild` under the description. */
  extraComponent?: boolean;
  extraFeild?: ReactNode;
  /**
   * Adds a row with an icon and `warningText` below the texts, in the ERROR layout too. It isn't
   * drawn when `component` takes over the body.
   */
  showWarning?: boolean;
  warningText?: string;
  isShowSingleBtn?: boolean;
  /**
   * Falls back to AppConstants.OK when null or undefined; an empty string is kept and gives a
   * button without text. `proceedText` and `discardTxt` work alike with YES and NO.
   */
  singleBtnTxt?: string;
  onPressSingleClose?: () => void;
  BtnBackgroundColor?: ColorValue | null;
  btnWidth?: DimensionValue;
  proceedText?: string;
  onPressProceed?: () => void;
  ProceedBtnBackgroundColor?: ColorValue | null;
  discardTxt?: string;
  OnPressDiscard?: () => void;
  DiscardBtnBackgroundColor?: ColorValue | null;
  /** Puts the discard button at the left. */
  isDiscardFirst?: boolean;
  isCrossCloseBtn?: boolean;
  handdleCrossCloseBtn?: () => void;
  /** Shows `extraBottomFeild` under the buttons. */
  extraBottomComponent?: boolean;
  extraBottomFeild?: ReactNode;
  /** A tap beside the card discards the alert. */
  isHideAlert?: boolean;
  /** Of the back button, which presses the cross or the discard button otherwise. */
  onBack?: () => void;
  /** Says what became of an order or a payment: it is told even if the page closes first. */
  isOutcome?: boolean | undefined;
  /** What is told then, if not the description. */
  lastWords?: string;
  /** The back button does nothing. */
  ignoresBack?: boolean;
  descriptionStyle?: StyleProp<TextStyle>;
  contentBodyPaddingHorizontal?: number;
  bodyContainerStyle?: StyleProp<ViewStyle>;
  btnContainerStyle?: StyleProp<ViewStyle>;
}

/**
 * The first match wins: `storeAlert` comes before the error picture, and leaves the place empty if
 * there is no `storeComponent`. `alertType` counts only when none of the other three cases
 * applies.
 */
function picture(props: CustomAlertProps, isError: boolean) {
  if (props.storeAlert) return props.storeComponent;
  if (isError) return Images.ErrorImageIcon;
  return props.isLogoutAlert ? Images.LogoutAlertIcon : alertPicture(props.alertType);
}

const StandardTexts = ({ title, description, descriptionStyle }: CustomAlertProps) => (
  <>
    {!!title && (
      <WText type="title" center lines={0} accessibilityRole="header">
        {title}
      </WText>
    )}
    {!!description && (
      <WText type="label" center lines={0} style={descriptionStyle}>
        {description}
      </WText>
    )}
  </>
);

/**
 * Swaps the weights of the standard texts: the title is the small line and the description the
 * heading. The description's line is drawn even when it is empty.
 */
const ErrorTexts = ({ title, description, descriptionStyle }: CustomAlertProps) => (
  <>
    {!!title && (
      <WText type="body" center lines={0} accessibilityRole="header">
        {title}
      </WText>
    )}
    <WText type="heading" center lines={0} style={descriptionStyle}>
      {description}
    </WText>
  </>
);

function AlertBody({ isError, ...props }: CustomAlertProps & { isError: boolean }) {
  const { component, isLogoutAlert, contentBodyPaddingHorizontal = Utils.scaleSize(10) } = props;
  // Called as a plain function, not mounted as an element, so a caller may pass a new inline
  // function on each render without its content being mounted afresh. An ERROR alert ignores it.
  if (!isError && typeof component === 'function') return component();
  const Texts = isError ? ErrorTexts : StandardTexts;
  // An ERROR alert keeps its side space of 10 whatever the caller asks for. The top space is 10
  // for a logout alert and 5 otherwise, so an ERROR alert that also has `isLogoutAlert` gets 5.
  const space = {
    paddingHorizontal: isError ? Utils.scaleSize(10) : contentBodyPaddingHorizontal,
    paddingTop: Utils.scaleSize(isLogoutAlert && !isError ? 10 : 5),
  };
  return (
    <>
      <WView dial={5}>{picture(props, isError)}</WView>
      <WView style={[styles.texts, space]}>
        <Texts {...props} />
        {props.extraComponent && props.extraFeild}
        {props.showWarning && (
          <WRow dial={5} style={styles.warning}>
            <WView>{Images.AddAgentDescriptionIcon}</WView>
            <WText type="tag" lines={0} color={Colors.gray} style={styles.warningText}>
              {props.warningText}
            </WText>
          </WRow>
        )}
      </WView>
    </>
  );
}

/** Colours, widths and extra styles are the standard layout's own. */
function AlertActions({ isError, ...props }: CustomAlertProps & { isError: boolean }) {
  // For an ERROR alert each look is undefined, so the buttons use their own defaults: 48% wide,
  // green to proceed, red to discard. Labels and callbacks are still read from `props`.
  const look: CustomAlertProps = isError ? {} : props;
  if (props.isShowSingleBtn) {
    return (
      <AlertButton
        label={props.singleBtnTxt ?? AppConstants.OK}
        onPress={props.onPressSingleClose}
        color={look.BtnBackgroundColor}
        width={look.btnWidth}
      />
    );
  }
  return (
    <ProceedDiscard
      proceedText={props.proceedText ?? AppConstants.YES}
      onPressProceed={props.onPressProceed}
      proceedColor={look.ProceedBtnBackgroundColor}
      discardTxt={props.discardTxt ?? AppConstants.NO}
      OnPressDiscard={props.OnPressDiscard}
      discardColor={look.DiscardBtnBackgroundColor}
      isDiscardFirst={props.isDiscardFirst}
      style={look.btnContainerStyle}
    />
  );
}

/**
 * The order matters: `ignoresBack` beats even an explicit `onBack`, and a cross beats the buttons.
 * With a cross but no `handdleCrossCloseBtn` the result is undefined; it doesn't go on to a
 * button.
 */
function backAction(props: CustomAlertProps) {
  if (props.ignoresBack) return undefined;
  if (props.onBack) return props.onBack;
  if (props.isCrossCloseBtn) return props.handdleCrossCloseBtn;
  return props.isShowSingleBtn ? props.onPressSingleClose : props.OnPressDiscard;
}

/**
 * Unlike backAction, this doesn't look at `isShowSingleBtn`: the discard callback is taken if
 * there is one, and the single button's only in its absence.
 */
function outsideAction(props: CustomAlertProps) {
  if (!props.isHideAlert) return undefined;
  if (props.isCrossCloseBtn) return props.handdleCrossCloseBtn;
  return props.OnPressDiscard ?? props.onPressSingleClose;
}

function Alert(props: CustomAlertProps) {
  // The buttons stand outside the ScrollView, so a long text scrolls while they stay in reach.
  const isError = props.modalType === AppConstants.ERROR;
  return (
    <AlertLayer
      visible={props.isModalVisible}
      label={props.title || props.description}
      onBack={backAction(props)}
      onPressOutside={outsideAction(props)}
      cardStyle={!isError && props.bodyContainerStyle}
    >
      <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={styles.body}>
        <AlertBody {...props} isError={isError} />
      </ScrollView>
      <AlertActions {...props} isError={isError} />
      {props.isCrossCloseBtn && <AlertCross onPress={props.handdleCrossCloseBtn} />}
      {props.extraBottomComponent && <WView style={styles.bottom}>{props.extraBottomFeild}</WView>}
    </AlertLayer>
  );
}

/** The app-wide alert. Its caller hides it again: no button does so by itself. */
export const CustomAlert = (props: CustomAlertProps) => (
  <>
    <Alert {...props} />
    {props.isOutcome && (
      <LastWords
        isOpen={Boolean(props.isModalVisible)}
        title={props.title}
        description={props.description}
        lastWords={props.lastWords}
      />
    )}
  </>
);

/**
 * A ScrollView grows to fill its parent by default; with `flexGrow: 0` the body is only as high as
 * its content, and the card stays small for short texts.
 */
const styles = StyleSheet.create({
  body: { flexGrow: 0, marginBottom: Utils.scaleSize(20) },
  bottom: { marginTop: Utils.scaleSize(10) },
  texts: { gap: Utils.scaleSize(6) },
  warning: { gap: Utils.scaleSize(6), marginTop: Utils.scaleSize(4) },
  warningText: { flexShrink: 1 },
});
