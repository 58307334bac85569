/*
 * Draws a card for one event: its owner and a cross at the top, the picture with two lines of text
 * in the middle, and the buttons below. The same props go whole to all three parts, and each picks
 * what it needs. `showNotificationMsg` changes both the texts and the buttons, so the two parts
 * have to read it alike. The cross, the back button and a tap beside the card all end in
 * closeModal.
 */
import { ScrollView, StyleSheet, useWindowDimensions, type ColorValue } from 'react-native';

import { formatDate } from '@/services/dates';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { Photo } from '@/ui/cards/Photo';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { AlertButton } from './AlertButtons';
import { AlertLayer } from './AlertLayer';

export interface CustomUpcomingAlertProps {
  isModalVisible?: boolean;
  closeModal?: () => void;
  /** Colour of the layer over the screen behind the card. */
  customBackgroundColor?: ColorValue;
  /**
   * Counts as true when left out. With false, the cross stands alone in the top row.
   */
  isShowUserDetail?: boolean;
  /** The owner's picture, name and mail address. */
  imgIcon?: string;
  isVerified?: boolean;
  name?: string;
  mailId?: string;
  imgSource?: string;
  title?: string;
  eventTime?: string;
  /** A "daily" event shows its time alone. */
  session_type?: string;
  /** Turns the card into a notice with `notifyMessage`, `message` and one button. */
  showNotificationMsg?: boolean | string;
  notifyMessage?: string;
  message?: string;
  isShowSingleButton?: boolean;
  proceedText?: string;
  /**
   * Belongs to the single wide button, and so has no effect while the pair of buttons shows.
   */
  OnPressProceed?: () => void;
  discardBtn?: string;
  /**
   * Run by the red button labelled `discardBtn`, which `isMyProfile` hides.
   */
  OnPressNotify?: () => void;
  share?: string;
  onPressShare?: () => void;
  /** Leaves the share button alone. */
  isMyProfile?: boolean;
  /** Sharing earns coins here, which the share button shows. */
  isZavuScreen?: boolean;
}

/**
 * Takes all the width that the cross leaves in the top row, so long names are kept within it.
 */
const Owner = ({ imgIcon, isVerified, name, mailId }: CustomUpcomingAlertProps) => (
  <WRow flex dial={4} style={styles.owner}>
    <WView>
      <Photo uri={imgIcon} style={styles.ownerPhoto} />
      {isVerified && <WView style={styles.badge}>{Images.CheckIcon}</WView>}
    </WView>
    <WView flex>
      <WText type="label">{name}</WText>
      <WText type="note">{mailId}</WText>
    </WView>
  </WRow>
);

/**
 * The picture asks for a scaled height of 140, and a quarter of the window caps it: a window 400
 * high allows 100. Turning the device recalculates this, since the hook renders again when the
 * window changes.
 */
function Event(props: CustomUpcomingAlertProps) {
  const { showNotificationMsg, notifyMessage, title, message, eventTime, session_type } = props;
  // In a low window, the title shows besides the picture.
  const maxHeight = useWindowDimensions().height / 4;
  // Only the exact value 'daily' drops the date, giving a text like "6:30 PM"; any other value, or
  // none, puts day, month and year before the time.
  const pattern = session_type === 'daily' ? 'h:mm A' : 'DD MMMM YYYY, h:mm A';
  return (
    <ScrollView bounces={false} style={styles.event} contentContainerStyle={styles.content}>
      <Photo uri={props.imgSource} style={[styles.eventPhoto, { maxHeight }]} />
      <WText type="heading" center lines={0} accessibilityRole="header">
        {showNotificationMsg ? notifyMessage : title}
      </WText>
      <WText type="label" center lines={0} color={Colors.gray}>
        {showNotificationMsg ? message : formatDate(eventTime, pattern)}
      </WText>
    </ScrollView>
  );
}

function Actions(props: CustomUpcomingAlertProps) {
  const { isShowSingleButton, showNotificationMsg, isMyProfile } = props;
  // Either flag is enough for the single button, but the colour follows `isShowSingleButton`
  // alone: with both set it is primary, and for a mere notice it is green.
  if (isShowSingleButton || showNotificationMsg) {
    return (
      <AlertButton
        label={props.proceedText}
        onPress={props.OnPressProceed}
        color={isShowSingleButton ? Colors.primary : Colors.alertGreenBtn}
        width="100%"
      />
    );
  }
  // The wrapper holds the share button's width and the button fills it, so that the coin can be
  // placed against the wrapper's corner. The coin takes no touches, which lets a press on it reach
  // the button beneath. Without the notify button the wrapper widens from 48% to 100%.
  return (
    <WRow spaceBetween>
      {!isMyProfile && (
        <AlertButton
          label={props.discardBtn}
          onPress={props.OnPressNotify}
          color={Colors.alertRedBtn}
        />
      )}
      <WView style={{ width: isMyProfile ? '100%' : '48%' }}>
        <AlertButton label={props.share} onPress={props.onPressShare} width="100%" />
        {props.isZavuScreen && (
          <WView pointerEvents="none" style={styles.coin}>
            {Images.RewardCoinBigIcon}
          </WView>
        )}
      </WView>
    </WRow>
  );
}

/** Shows one live event, to be reminded of it or to share it. Its caller hides it again. */
export function CustomUpcomingAlert(props: CustomUpcomingAlertProps) {
  // A plain default won't do for null: only undefined turns into true here.
  const { isShowUserDetail = true, closeModal } = props;
  return (
    <AlertLayer
      visible={props.isModalVisible}
      label={props.showNotificationMsg ? props.notifyMessage : props.title}
      onBack={closeModal}
      onPressOutside={closeModal}
      backgroundColor={props.customBackgroundColor}
    >
      <WRow dial={6}>
        {isShowUserDetail && <Owner {...props} />}
        <WTouchable onPress={() => closeModal?.()} accessibilityLabel="Close">
          {Images.CloseBtnIcon}
        </WTouchable>
      </WRow>
      <Event {...props} />
      <Actions {...props} />
    </AlertLayer>
  );
}

/**
 * A radius of half the 30 makes the owner's picture round, so the two sizes and the radius have to
 * change together. The negative offsets let the badge stick out over its edge.
 */
const styles = StyleSheet.create({
  owner: { gap: Utils.scaleSize(8), marginRight: Utils.scaleSize(8) },
  ownerPhoto: { width: 30, height: 30, borderRadius: 15 },
  badge: { position: 'absolute', top: -6, right: -8 },
  event: { flexGrow: 0, marginVertical: Utils.scaleSize(14) },
  content: { alignItems: 'center', gap: Utils.scaleSize(6) },
  eventPhoto: {
    width: '100%',
    height: Utils.scaleSize(140),
    marginBottom: Utils.scaleSize(4),
    borderRadius: Utils.scaleSize(8),
  },
  coin: { position: 'absolute', top: -Utils.scaleSize(8), right: -Utils.scaleSize(4) },
});
