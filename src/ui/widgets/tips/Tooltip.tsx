/*
 * Draws a text bubble with a small arrow on its upper or lower edge. Its opacity lives in an
 * animated value outside the state, so fading needs no new render. A parent holds a reference and
 * calls fadeIn and fadeOut; until then the bubble takes up its room unseen.
 */
import { Component } from 'react';
import { Animated, Platform, StyleSheet, Text, View } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, TextStyles } from '@/ui/assets';

const FADE_TIME = 4000;
const COINS_DISCOUNT =
  'Coins enable you to get a discount on reward products. Amount shown is the total payable after getting coins discount. You may get a discount upto 99% on some products. The discount is decided by the brands sponsoring the products.';

/**
 * How far the arrow stands out of the bubble, and its usual distance from the side. The arrow is
 * 14 high, so it overlaps the bubble by 1 on Android and by 4 elsewhere, which leaves no gap
 * between them.
 */
const [ARROW_OFFSET, ARROW_PLACE] =
  Platform.OS === 'android' ? ([-13, '30%'] as const) : ([-10, '25%'] as const);

export interface TooltipProps {
  message?: string;
  /** "top" moves the bubble up from where its container places it. */
  position?: 'top' | 'bottom';
  /**
   * Puts the arrow on the lower edge, pointing down; without it the arrow is on the upper edge,
   * pointing up.
   */
  arrowDown?: boolean;
  /** Whether a downward arrow's place is measured from the bubble's right edge. */
  right?: boolean;
  /**
   * Affects a downward arrow only: it then sits 10% from the right edge or, with `right` false,
   * 80% from the left.
   */
  isVideoCallOrder?: boolean;
}

/**
 * An upward arrow is placed from the right whatever `right` says. A downward one gets either
 * `right` or `left`, not both, as `right` counts as true when it is left out.
 */
function arrowStyle({ arrowDown, right = true, isVideoCallOrder }: TooltipProps) {
  if (!arrowDown) return [styles.upward, { top: ARROW_OFFSET, right: ARROW_PLACE }];
  const place = right
    ? { right: isVideoCallOrder ? ('10%' as const) : ARROW_PLACE }
    : { left: isVideoCallOrder ? ('80%' as const) : ARROW_PLACE };
  return [styles.downward, { bottom: ARROW_OFFSET }, place];
}

/** A bubble that is invisible, though laid out, until it is faded in through a reference. */
export class Tooltip extends Component<TooltipProps> {
  private readonly opacity = new Animated.Value(0);

  override componentWillUnmount() {
    this.opacity.stopAnimation();
  }

  /**
   * Shows the bubble at once, without a transition; setting the value also stops a fade that is
   * still running.
   */
  fadeIn = () => this.opacity.setValue(1);

  /**
   * Takes 4 seconds. Whoever unmounts the bubble has to wait that long, or the fade is cut off.
   * Browsers have no native driver.
   */
  fadeOut = () =>
    Animated.timing(this.opacity, {
      toValue: 0,
      duration: FADE_TIME,
      useNativeDriver: Platform.OS !== 'web',
    }).start();

  override render() {
    const { message = COINS_DISCOUNT, position } = this.props;
    return (
      <Animated.View
        pointerEvents="none"
        style={[styles.tooltip, position === 'top' && styles.raised, { opacity: this.opacity }]}
      >
        <View style={[styles.arrow, arrowStyle(this.props)]} />
        <View style={styles.bubble}>
          <Text style={styles.message}>{message}</Text>
        </View>
      </Animated.View>
    );
  }
}

/**
 * The arrow is a box without a size: its transparent side borders cut the one coloured border into
 * a triangle, 16 wide and 14 high.
 */
const styles = StyleSheet.create({
  tooltip: { width: '100%', zIndex: 9999 },
  raised: { top: -Utils.scaleSize(60) },
  bubble: {
    padding: Utils.scaleSize(10),
    borderRadius: Utils.scaleSize(8),
    backgroundColor: Colors.appleBlack,
  },
  message: { ...TextStyles.body, color: Colors.white, textAlign: 'left' },
  arrow: {
    position: 'absolute',
    width: 0,
    height: 0,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderLeftColor: Colors.transparent,
    borderRightColor: Colors.transparent,
  },
  upward: { borderBottomWidth: 14, borderBottomColor: Colors.appleBlack },
  downward: { borderTopWidth: 14, borderTopColor: Colors.appleBlack },
});
