/*
 * Shows a tooltip for a limited time after its owner calls show() through a ref. Two timers end
 * it: the first starts the fading, the second takes the tooltip out of the tree.
 */
import { Component, createRef } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Tooltip, WView } from '@/ui/widgets';

/**
 * Both times count in milliseconds from the press, which leaves the fading 4000 before the tooltip
 * goes.
 */
const FADES_AFTER = 5000;
const GONE_AFTER = 9000;

interface CallTipProps {
  message: string;
  /** Places the tip. */
  style: StyleProp<ViewStyle>;
}

interface State {
  isShown: boolean;
}

/** Says why a button does nothing now, for a while after it was pressed. */
export class CallTip extends Component<CallTipProps, State> {
  override state: State = { isShown: false };

  private readonly tooltip = createRef<Tooltip>();
  private timers: ReturnType<typeof setTimeout>[] = [];

  override componentWillUnmount() {
    // A timer left running would set state on a component that is gone.
    this.timers.forEach(clearTimeout);
  }

  show = () => {
    // A new press starts the time anew: pressed again after 4000, the tip fades at 9000 and goes
    // at 13000 from the first press.
    this.timers.forEach(clearTimeout);
    this.timers = [
      setTimeout(() => this.tooltip.current?.fadeOut(), FADES_AFTER),
      setTimeout(() => this.setState({ isShown: false }), GONE_AFTER),
    ];
    // Fading in waits for the callback because the ref is empty until the tooltip has been
    // rendered.
    this.setState({ isShown: true }, () => this.tooltip.current?.fadeIn());
  };

  override render() {
    const { message, style } = this.props;
    return (
      <WView pointerEvents="none" accessibilityLiveRegion="polite" style={[styles.tip, style]}>
        {this.state.isShown && (
          <Tooltip ref={this.tooltip} message={message} arrowDown isVideoCallOrder />
        )}
      </WView>
    );
  }
}

const styles = StyleSheet.create({ tip: { position: 'absolute', width: '60%' } });
