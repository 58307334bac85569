import { Component, createRef, type PropsWithChildren } from 'react';
import { ActivityIndicator, StyleSheet, View, type RefreshControlProps } from 'react-native';

import { swallowClick } from './swallowClick';

/** How far the list must be pulled down to refresh, and how far it follows at most. */
const ENOUGH = 48;
const FURTHEST = 72;
const RESISTANCE = 2;

const heightOf = (event: MouseEvent | TouchEvent) =>
  'touches' in event ? (event.touches[0]?.clientY ?? 0) : event.clientY;

/** React Native's refresh control can't be pulled in a browser. The list comes as its child. */
export class RefreshControl extends Component<
  PropsWithChildren<RefreshControlProps>,
  { distance: number }
> {
  override state = { distance: 0 };

  private readonly frame = createRef<View>();
  /** Height on the screen at which a pull began, while there is one. */
  private from: number | undefined;
  /** A busy browser can draw it only after the pull has ended. */
  private distance = 0;

  override componentDidMount() {
    const frame = this.frame.current as unknown as HTMLElement;
    frame.addEventListener('touchstart', this.begin, { passive: true });
    frame.addEventListener('touchmove', this.pull, { passive: false });
    frame.addEventListener('touchend', this.end);
    frame.addEventListener('touchcancel', this.cancel);
    frame.addEventListener('mousedown', this.begin);
    window.addEventListener('mousemove', this.pull);
    window.addEventListener('mouseup', this.end);
  }

  override componentWillUnmount() {
    window.removeEventListener('mousemove', this.pull);
    window.removeEventListener('mouseup', this.end);
  }

  private readonly begin = (event: MouseEvent | TouchEvent) => {
    const { enabled = true, refreshing } = this.props;
    const list = (event.currentTarget as HTMLElement).lastElementChild;
    if (enabled && !refreshing && list?.scrollTop === 0) this.from = heightOf(event);
  };

  private readonly pull = (event: MouseEvent | TouchEvent) => {
    if (this.from === undefined) return;
    const pulled = (heightOf(event) - this.from) / RESISTANCE;
    const distance = Math.max(0, Math.min(pulled, FURTHEST));
    if (distance === this.distance) return;
    if (event.cancelable) event.preventDefault();
    document.getSelection()?.removeAllRanges();
    this.distance = distance;
    this.setState({ distance });
  };

  private readonly end = () => {
    const { distance } = this;
    if (distance > 0) swallowClick();
    this.cancel();
    if (distance >= ENOUGH) this.props.onRefresh?.();
  };

  private readonly cancel = () => {
    this.from = undefined;
    if (this.distance) this.setState({ distance: 0 });
    this.distance = 0;
  };

  override render() {
    const { refreshing, tintColor, colors, children } = this.props;
    const { distance } = this.state;
    const height = refreshing ? ENOUGH : distance;
    return (
      <View ref={this.frame} style={styles.frame}>
        {height > 0 && (
          <View style={[styles.indicator, { height, opacity: height / ENOUGH }]}>
            <ActivityIndicator
              accessibilityLabel="Loading"
              animating={refreshing}
              hidesWhenStopped={false}
              color={tintColor ?? colors?.[0]}
            />
          </View>
        )}
        {children}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  /** Without a box of its own, so that the list lies in its parent as it would by itself. */
  frame: { display: 'contents' },
  indicator: { justifyContent: 'center', alignItems: 'center', overflow: 'hidden' },
});
