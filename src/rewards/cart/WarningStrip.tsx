/*
 * Slides a red strip open, holds it, and slides it shut again. The parent starts this by calling
 * show through a ref; the animated height and the isShown flag then work together, the flag
 * keeping the text mounted only while the strip is in use.
 */
import { Component } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { Colors } from '@/ui/assets';
import { WText } from '@/ui/widgets';

const HEIGHT = 30;
const MOVE_MS = 500;
/**
 * With both moves a full showing takes 500 + 2500 + 500 = 3500 ms.
 */
const STAYS_MS = 2500;

interface State {
  isShown: boolean;
}

/** Says for a moment what is missing. */
export class WarningStrip extends Component<{ text: string }, State> {
  override state: State = { isShown: false };

  private readonly height = new Animated.Value(0);

  override componentWillUnmount() {
    this.height.stopAnimation();
  }

  /**
   * Height is a layout property, which the native driver can't animate, so the move runs in
   * JavaScript.
   */
  private moveTo = (toValue: number) =>
    Animated.timing(this.height, { toValue, duration: MOVE_MS, useNativeDriver: false });

  show = () => {
    this.setState({ isShown: true });
    // The text is taken out only after the last move. An animation that was cut short reports
    // finished as false and leaves the state alone.
    Animated.sequence([this.moveTo(HEIGHT), Animated.delay(STAYS_MS), this.moveTo(0)]).start(
      ({ finished }) => finished && this.setState({ isShown: false }),
    );
  };

  override render() {
    return (
      <Animated.View style={[styles.strip, { height: this.height }]}>
        {this.state.isShown && (
          <WText type="label" color={Colors.white} accessibilityRole="alert">
            {this.props.text}
          </WText>
        )}
      </Animated.View>
    );
  }
}

const styles = StyleSheet.create({
  strip: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: Colors.red,
  },
});
