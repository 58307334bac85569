import { Component, createRef } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Tooltip, WView } from '@/ui/widgets';

const SHOWN_MS = 5000;

interface CallTipProps {
  message: string;
  /** Places the tip. */
  style: StyleProp<ViewStyle>;
}

/** Says why a button does nothing now, for a while after it was pressed. */
export class CallTip extends Component<CallTipProps> {
  private readonly tooltip = createRef<Tooltip>();
  private fading?: ReturnType<typeof setTimeout>;

  override componentWillUnmount() {
    clearTimeout(this.fading);
  }

  show = () => {
    clearTimeout(this.fading);
    this.tooltip.current?.fadeIn();
    this.fading = setTimeout(() => this.tooltip.current?.fadeOut(), SHOWN_MS);
  };

  override render() {
    const { message, style } = this.props;
    return (
      <WView pointerEvents="none" style={[styles.tip, style]}>
        <Tooltip ref={this.tooltip} message={message} arrowDown isVideoCallOrder />
      </WView>
    );
  }
}

const styles = StyleSheet.create({ tip: { position: 'absolute', width: '60%' } });
