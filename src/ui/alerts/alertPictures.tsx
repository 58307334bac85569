/*
 * Turns an alert's type into the picture shown with it. The elements are made once, when the
 * module loads, and every lookup hands out the same ones, so they can be compared by identity.
 */
import type { ReactElement } from 'react';
import { Image, StyleSheet } from 'react-native';

import { AppConstants } from '@/model/constants';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { circle, WView } from '@/ui/widgets';

/**
 * Only the red flag passes a colour; heart, flower, cake and cracker keep the same round frame on
 * a transparent ground.
 */
const disc = (picture: ReactElement, color: string = Colors.transparent) => (
  <WView dial={5} backgroundColor={color} style={styles.disc}>
    {picture}
  </WView>
);

const styles = StyleSheet.create({
  disc: circle(50),
  hourGlass: { width: Utils.scaleSize(70), height: Utils.scaleSize(70) },
});

/**
 * With `contain` the whole picture fits into the square of 70 scaled units and keeps its
 * proportions.
 */
export const hourGlass = (
  <Image source={Images.HourGlassImage} resizeMode="contain" style={styles.hourGlass} />
);

/**
 * Keys match exactly, including upper and lower case. If two constants had the same value, the
 * later entry would silently replace the earlier one.
 */
const pictures = new Map<string, ReactElement>([
  [AppConstants.CANCEL, Images.InfoCancelIcon],
  [AppConstants.VIDEO_UPLOAD_SUCCESSFULLY, Images.SuccessCloudIcon],
  [AppConstants.DELETE, Images.DeleteTrashIcon],
  [AppConstants.REJECTED, Images.RejectedIcon],
  [AppConstants.VIDEO_DELETE, Images.VideoDeleteIcon],
  [AppConstants.SUCCESS_TICK, Images.SuccessTickIcon],
  [AppConstants.BUDDY_SUCCESSFULLY_APPLIED, Images.BuddySuccessIcon],
  [AppConstants.ZAVU_PAUSE, Images.ZavuPauseIcon],
  [AppConstants.REMOVE, Images.RemoveHorizontalLineIcon],
  [AppConstants.DISALLOW_EVENTS, Images.DisallowEventsIcon],
  [AppConstants.DEACTIVATE, Images.DeactivateAgentIcon],
  [AppConstants.STORE_CLOSED, Images.StoreClosedIcon],
  [AppConstants.SHUTTER_DOWN, Images.ShutterDownIcon],
  [AppConstants.ORDER_DELIVERY, Images.OrderDeliveryIcon],
  [AppConstants.RED_FLAG, disc(Images.RedFlagIcon, Colors.red)],
  [AppConstants.HEART_COUNT, disc(Images.BigHeartIcon)],
  [AppConstants.FLOWER_COUNT, disc(Images.BigFlowerIcon)],
  [AppConstants.CAKE_COUNT, disc(Images.BigCakeIcon)],
  [AppConstants.CRACKER_COUNT, disc(Images.BigCrackerIcon)],
]);

/** Alerts without a type of their own show an hour-glass. */
export const alertPicture = (alertType?: string | null) =>
  pictures.get(alertType ?? '') ?? hourGlass;
