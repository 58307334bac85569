/*
 * Shows the introduction as pages in a horizontal scroll view with a bar over them. The scroll
 * position decides which page is active: a swipe and the Next button both move the view, and
 * `onScroll` derives the index from where it is. Skip, and Next on the last page, lead to
 * `finish`, which writes the record to storage before it tells the store.
 */
import { Component, createRef } from 'react';
import {
  ScrollView,
  StyleSheet,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { firebaseAnalyticsAction, type AnalyticsName } from '@/analytics';
import { AppConstants } from '@/model/constants';
import { windowSize } from '@/platform/window/window';
import { ToviStorage } from '@/services/storage';
import { Utils } from '@/services/utils';
import { updateDeviceUIConstraints } from '@/state/slices';
import { Colors } from '@/ui/assets';
import { WText, WView } from '@/ui/widgets';

import { PagerBar } from './PagerBar';
import { pages } from './pages';

const connector = connect(null, { updateDeviceUIConstraints, firebaseAnalyticsAction });

interface State {
  activeIndex: number;
  /** Of a page. */
  size: { width: number; height: number };
}

/** Introduces the app. Its host shows something else once the device knows that it was seen. */
class OnboardingPagerView extends Component<ConnectedProps<typeof connector>, State> {
  /**
   * The window's size serves until the first layout has been measured.
   */
  override state: State = { activeIndex: 0, size: windowSize() };

  private viewPager = createRef<ScrollView>();

  /**
   * Pages take the measured size of the container, because paging stops at multiples of the scroll
   * view's own width.
   */
  onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    this.setState({ size: { width, height } });
  };

  /**
   * Rounding changes the page at the halfway point: with a width of 360, an offset of 170 gives 0
   * and 200 gives 1. The updater form divides by the latest size, even if a layout change is still
   * pending.
   */
  onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    this.setState(({ size }) => ({
      activeIndex: Math.round(nativeEvent.contentOffset.x / size.width),
    }));

  onSkip = () => this.finish(pages[this.state.activeIndex]?.skipEvent);

  onNext = () => {
    const { activeIndex, size } = this.state;
    const event = pages[activeIndex]?.nextEvent;
    if (activeIndex === pages.length - 1) return this.finish(event);
    // Just scrolls, from page 1 at a width of 360 to x = 720. The index isn't set here; it follows
    // through `onScroll`.
    this.viewPager.current?.scrollTo({ x: (activeIndex + 1) * size.width });
    if (event) this.props.firebaseAnalyticsAction(event);
  };

  /** While the record can't be written the page stays, and a new press tries again. */
  finish(event?: AnalyticsName) {
    const seen = { [AppConstants.DEVICE_IS_WELCOME_SCREEN_SKIPPED]: true };
    // The store is updated after the write has succeeded, so it never says "seen" on account of a
    // record that failed. The event waits for the write as well, so failed presses report nothing.
    // The second handler hears of a failed write, not of an error thrown in the first.
    ToviStorage.storeToviSkipWelcomeScreenData(seen).then(
      () => {
        this.props.updateDeviceUIConstraints(seen);
        if (event) this.props.firebaseAnalyticsAction(event);
      },
      () => undefined,
    );
  }

  override render() {
    const { activeIndex, size } = this.state;
    return (
      <WView flex onLayout={this.onLayout}>
        <ScrollView
          ref={this.viewPager}
          horizontal
          pagingEnabled
          bounces={false}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={this.onScroll}
        >
          {pages.map(({ color, Picture, title, subtitle }) => (
            <WView key={title} dial={5} style={[styles.page, size, { backgroundColor: color }]}>
              <Picture width="80%" />
              <WText
                type="display"
                center
                lines={0}
                accessibilityRole="header"
                style={styles.title}
              >
                {title}
              </WText>
              <WText type="label" center lines={0} color={Colors.white}>
                {subtitle}
              </WText>
            </WView>
          ))}
        </ScrollView>
        <PagerBar activeIndex={activeIndex} onSkip={this.onSkip} onNext={this.onNext} />
      </WView>
    );
  }
}

/**
 * The lower padding equals the minimum height of the buttons in `PagerBar`, which covers that part
 * of the page.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: Utils.scaleSize(16), paddingBottom: 52 },
  title: { marginTop: Utils.scaleSize(24), marginBottom: Utils.scaleSize(8), color: Colors.white },
});

export const OnboardingPager = connector(OnboardingPagerView);
