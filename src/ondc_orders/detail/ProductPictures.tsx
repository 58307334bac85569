/*
 * Shows one picture large, with arrows beside it and a strip of thumbnails below. The active index
 * in state is the link between them: arrows and thumbnails set it and scroll the strip, and a
 * swipe along the strip sets it from where the scrolling ends.
 */
import { Component, createRef } from 'react';
import {
  ScrollView,
  StyleSheet,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { Utils } from '@/services/utils';
import { Images } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { WRow, WTouchable } from '@/ui/widgets';

import { OrderDialog } from '../OrderDialog';

interface ProductPicturesProps {
  visible: boolean;
  pictures: string[];
  onClose: () => void;
}

interface State {
  activeIndex: number;
}

const THUMBNAIL = 80;
/**
 * The distance from one thumbnail to the next, 80 wide plus a gap of 10. With a side padding of
 * (240 - 80) / 2 = 80, thumbnail i is centred in the strip at an offset of exactly i * 90, which
 * open and onSnap both rely on.
 */
const STEP = 90;
const STRIP = 240;

/** The pictures of one product, to leaf through. */
export class ProductPictures extends Component<ProductPicturesProps, State> {
  override state: State = { activeIndex: 0 };

  private strip = createRef<ScrollView>();

  open = (activeIndex: number) => {
    this.setState({ activeIndex });
    // The strip may not be mounted yet, in which case only the index is set; its onLayout scrolls
    // it there later.
    this.strip.current?.scrollTo({ x: activeIndex * STEP });
  };

  /** The one that was shown last, unless this product has fewer. */
  get index() {
    // The state can still hold the index of another product: 4 with only 3 pictures gives 0.
    // Everything that draws or turns has to read this getter rather than the state.
    return this.state.activeIndex < this.props.pictures.length ? this.state.activeIndex : 0;
  }

  turn(step: number) {
    const { length } = this.props.pictures;
    // Adding the length keeps the remainder from going negative. Of 3 pictures, one step back from
    // 0 gives (0 - 1 + 3) % 3 = 2, and one step on from 2 gives 3 + 3 = 6, so 0.
    this.open((this.index + step + length) % length);
  }

  handleLeftPress = () => this.turn(-1);
  handleRightPress = () => this.turn(1);

  /**
   * The offset may be slightly off a multiple of the step, so it is rounded: 182 / 90 is about
   * 2.02 and means picture 2. It doesn't call open, because the strip is already there.
   */
  onSnap = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    this.setState({ activeIndex: Math.round(nativeEvent.contentOffset.x / STEP) });

  override render() {
    const { visible, pictures, onClose } = this.props;
    return (
      <OrderDialog visible={visible} title="Product Pictures" onClose={onClose}>
        <WRow dial={5}>
          <WTouchable
            dial={5}
            accessibilityLabel="Previous picture"
            onPress={this.handleLeftPress}
            style={styles.arrow}
          >
            {Images.BackArrowGrayIcon}
          </WTouchable>
          <Photo uri={pictures[this.index]} resizeMode="contain" style={styles.picture} />
          <WTouchable
            dial={5}
            accessibilityLabel="Next picture"
            onPress={this.handleRightPress}
            style={[styles.arrow, styles.next]}
          >
            {Images.BackArrowGrayIcon}
          </WTouchable>
        </WRow>
        <ScrollView
          ref={this.strip}
          horizontal
          showsHorizontalScrollIndicator={false}
          snapToInterval={STEP}
          onMomentumScrollEnd={this.onSnap}
          onLayout={() => this.open(this.index)}
          style={styles.strip}
          contentContainerStyle={styles.thumbnails}
        >
          {pictures.map((uri, index) => (
            <WTouchable
              key={uri}
              accessibilityLabel={`Picture ${index + 1}`}
              selected={index === this.index}
              onPress={() => this.open(index)}
            >
              <Photo uri={uri} style={[styles.thumbnail, index !== this.index && styles.other]} />
            </WTouchable>
          ))}
        </ScrollView>
      </OrderDialog>
    );
  }
}

/**
 * The next arrow is the back arrow mirrored, so both share one icon.
 */
const styles = StyleSheet.create({
  arrow: { width: 40, height: 40 },
  next: { transform: 'scaleX(-1)' },
  picture: { flex: 1, aspectRatio: 1, borderRadius: 10 },
  strip: { width: STRIP, alignSelf: 'center', marginTop: Utils.scaleSize(8) },
  // The first and the last can be in the middle too.
  thumbnails: { gap: STEP - THUMBNAIL, paddingHorizontal: (STRIP - THUMBNAIL) / 2 },
  thumbnail: { width: THUMBNAIL, height: THUMBNAIL, borderRadius: 10 },
  other: { opacity: 0.7, transform: 'scale(0.8)' },
});
