/*
 * Draws a pair of icon buttons whose meaning depends on who looks: share and report for a viewer,
 * camera and light for a host. Both pairs are described as tuples and drawn by the same loop, so a
 * change to the layout touches them alike. Apart from sharing, the presses go to the parent's
 * callbacks.
 */
import type { ReactElement } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { share } from '@/platform/outside/share';
import { Utils } from '@/services/utils';
import { Images } from '@/ui/assets';
import { WTouchable, WView } from '@/ui/widgets';

interface ZavuSectionBtnsProps {
  /** Shares and reports; hosts have their camera here. */
  isViewer?: boolean;
  ShareLink?: string;
  /** Of the host. */
  UserName?: string;
  onFlagPress?: () => void;
  onCameraPress?: () => void;
  onFlashPress?: () => void;
  flashEnable?: boolean;
  /** The light can't be switched now. */
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * The loop in ZavuSectionBtns unpacks these by position. The label is also the React key, so it
 * must differ within a pair.
 */
type SideButton = [label: string, icon: ReactElement, onPress?: () => void, disabled?: boolean];

/**
 * The catch turns a rejected share into a log entry; the caller discards the promise, so nobody
 * else would handle it.
 */
const shareStream = (name = '', link = '') =>
  share({
    title: `Riri Stream of ${name}`,
    message: `Check out this live streaming of ${name} on Tovi Riri:\n${link}`,
  }).catch((error: unknown) => Utils.log('Share stream', error));

/** Two buttons at the right edge of a live video. */
export function ZavuSectionBtns({ isViewer, containerStyle, ...props }: ZavuSectionBtnsProps) {
  // Only the light passes a fourth entry. For the other buttons disabled is undefined, and they
  // stay pressable.
  const buttons: SideButton[] = isViewer
    ? [
        ['Share', Images.ShareIcon, () => void shareStream(props.UserName, props.ShareLink)],
        ['Report', Images.FlagIcon, props.onFlagPress],
      ]
    : [
        ['Switch the camera', Images.CameraPureWhiteIcon, props.onCameraPress],
        [
          'Switch the light',
          props.flashEnable ? Images.FlashCameraIcon : Images.FlashDisableIcon,
          props.onFlashPress,
          props.disabled,
        ],
      ];
  return (
    <WView dial={5} style={[styles.column, containerStyle]}>
      {buttons.map(([label, icon, onPress, disabled]) => (
        <WTouchable key={label} onPress={onPress} disabled={disabled} accessibilityLabel={label}>
          {icon}
        </WTouchable>
      ))}
    </WView>
  );
}

const styles = StyleSheet.create({
  column: {
    width: '10%',
    gap: Utils.scaleSize(10),
    padding: Utils.scaleSize(10),
    borderTopLeftRadius: Utils.scaleSize(10),
    borderBottomLeftRadius: Utils.scaleSize(10),
    backgroundColor: 'rgba(48, 7, 135, 0.4)',
  },
});
