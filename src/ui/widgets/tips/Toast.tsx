/*
 * Slides a short message up from below the screen's edge and back down after a while. A call to
 * ShowToastFunction puts the message into the state and starts both the movement and a timer; the
 * timer runs hide, and the box leaves the tree only when the way down has ended.
 */
import { Component } from 'react';
import { Animated, StyleSheet, Text } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, TextStyles } from '@/ui/assets';

const LOW = -40;
const HIGH = 100;
const MOVE_TIME = 300;

interface ToastState {
  shown: boolean;
  message: string;
}

/** A message that rises from the bottom of the screen. Screens place it last and keep a reference. */
export class Toast extends Component<object, ToastState> {
  override state: ToastState = { shown: false, message: '' };

  private readonly bottom = new Animated.Value(LOW);
  private hideTimer?: ReturnType<typeof setTimeout>;

  override componentWillUnmount() {
    // Stopping the animation also ends it as unfinished, so its callback sets no state after the
    // unmount.
    clearTimeout(this.hideTimer);
    this.bottom.stopAnimation();
  }

  ShowToastFunction = (message: string, duration = 2000) => {
    this.setState({ shown: true, message });
    this.moveTo(HIGH);
    // A running timer is kept, and the new duration is then ignored: a second message 1500 ms
    // after a first one of 2000 ms replaces the text but starts to sink after 500 ms.
    this.hideTimer ??= setTimeout(this.hide, duration);
  };

  private readonly hide = () => {
    // Emptied before the box sinks, so that a message arriving on its way down gets a timer of its
    // own.
    this.hideTimer = undefined;
    this.moveTo(LOW, () => this.setState({ shown: false }));
  };

  /**
   * A new movement interrupts the one under way, which then ends with finished false. So a message
   * shown during the way down isn't hidden by the end of that older movement. The native driver
   * can't animate `bottom`, a layout property.
   */
  private moveTo(toValue: number, onEnd?: () => void) {
    Animated.timing(this.bottom, { toValue, duration: MOVE_TIME, useNativeDriver: false }).start(
      ({ finished }) => finished && onEnd?.(),
    );
  }

  override render() {
    const { shown, message } = this.state;
    if (!shown) return null;
    return (
      <Animated.View
        accessibilityRole="alert"
        accessibilityLiveRegion="polite"
        pointerEvents="none"
        style={[styles.box, { bottom: this.bottom }]}
      >
        <Text numberOfLines={2} style={styles.message}>
          {message}
        </Text>
      </Animated.View>
    );
  }
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    zIndex: 9999,
    elevation: 6,
    width: '85%',
    left: '7.5%',
    paddingVertical: Utils.scaleSize(10),
    paddingHorizontal: Utils.scaleSize(16),
    borderRadius: Utils.scaleSize(20),
    backgroundColor: Colors.purpleLightBorder,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.25)',
  },
  message: { ...TextStyles.label, textAlign: 'center' },
});
