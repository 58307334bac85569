/*
 * Shows a Tooltip for a limited time whenever the holder of a reference calls show. That call
 * mounts the bubble and makes it visible, and two timers then fade it out and unmount it.
 */
import { Component, createRef } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Tooltip, type TooltipProps } from './Tooltip';
import { WView } from '../WView';

const FADES_AFTER = 5000;
/**
 * The 4000 ms between the two equal the tooltip's own fade time, so the bubble is unmounted about
 * when it has become invisible.
 */
const GONE_AFTER = 9000;

interface ShortTipProps extends TooltipProps {
  /** Places the tip. */
  style: StyleProp<ViewStyle>;
}

interface State {
  isShown: boolean;
}

/** Explains something for a while after it was asked for, such as why a button does nothing now. */
export class ShortTip extends Component<ShortTipProps, State> {
  override state: State = { isShown: false };

  private readonly tooltip = createRef<Tooltip>();
  private timers: ReturnType<typeof setTimeout>[] = [];

  override componentWillUnmount() {
    this.timers.forEach(clearTimeout);
  }

  show = () => {
    // Asking again starts the time over; a timer left from before would fade or remove the tip too
    // early.
    this.timers.forEach(clearTimeout);
    this.timers = [
      setTimeout(() => this.tooltip.current?.fadeOut(), FADES_AFTER),
      setTimeout(() => this.setState({ isShown: false }), GONE_AFTER),
    ];
    // The tooltip mounts with this change, at opacity 0, so its reference can be used only in the
    // callback.
    this.setState({ isShown: true }, () => this.tooltip.current?.fadeIn());
  };

  override render() {
    const { style, ...tip } = this.props;
    return (
      <WView pointerEvents="none" accessibilityLiveRegion="polite" style={[styles.tip, style]}>
        {this.state.isShown && <Tooltip ref={this.tooltip} {...tip} />}
      </WView>
    );
  }
}

const styles = StyleSheet.create({ tip: { position: 'absolute' } });
