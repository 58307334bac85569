/*
 * Shows gifts that rise over the picture, each with its glyph and the name of its sender.
 * `addHearts` puts a gift into the state, which mounts it and starts its rise; at the end of the
 * rise the gift reports its id, and `removeHeart` takes it out again. Because the id links both
 * steps, several gifts can be under way at once and end in any order. The layer lets touches
 * through to what lies below.
 */
import { Component, memo } from 'react';
import { StyleSheet } from 'react-native';

import { Rising } from '@/platform/drawing/Rising';
import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WText, WView } from '@/ui/widgets';

import { gifts, type GiftKind } from './gifts';

/**
 * Seven tenths of the screen's height, rounded up: 801 gives 560.7 and so 561. It is read once
 * when the module loads, so turning the phone later does not change it.
 */
const RISE = Math.ceil(Utils.getDeviceDimentions().height * 0.7);
const RISE_MS = 2000;
const GLYPH = 50;

const Heart = ({ type }: { type: GiftKind }) => (
  <WView dial={5} style={styles.glyph}>
    {gifts.find(({ kind }) => kind === type)?.bigIcon}
  </WView>
);

interface HeartContainerProps {
  id: number;
  type: GiftKind;
  /** Who sent it. */
  name: string;
  /** From the glyph to the right edge. */
  right: number;
  onComplete: (id: number) => void;
}

/** A gift that rises over the picture. */
const HeartContainer = memo(function HeartContainer({
  id,
  type,
  name,
  right,
  onComplete,
}: HeartContainerProps) {
  return (
    <Rising
      height={RISE}
      duration={RISE_MS}
      onEnd={() => onComplete(id)}
      label={`${type} from ${name}`}
      style={[styles.gift, { width: GLYPH + right }]}
    >
      <Heart type={type} />
      <WText type="name" fontWeight="800" lines={2} color={Colors.white} style={styles.name}>
        {name}
      </WText>
    </Rising>
  );
});

interface FloatingGift {
  id: number;
  type: GiftKind;
  name: string;
  right: number;
}

interface State {
  hearts: FloatingGift[];
}

/**
 * Shared by all instances and only ever raised, so that no two gifts get the same key, not even
 * equal ones from the same sender.
 */
let lastId = 0;

/**
 * Gives 90 up to just under 140. With the glyph's 50 added, a gift is 140 to 190 wide, and gifts
 * sent together rise at different distances from the edge.
 */
const getRandomNumber = () => 90 + Math.random() * 50;

/**
 * The gifts that are on their way up. Pages keep a reference and call `addHearts`, so that a gift
 * draws nothing else anew.
 */
export class FloatingGifts extends Component<object, State> {
  override state: State = { hearts: [] };

  addHearts = (type: GiftKind, name: string) => {
    const gift = { id: ++lastId, right: getRandomNumber(), type, name };
    // Builds on the latest list rather than on `this.state`, as two gifts in one batch would
    // otherwise start from the same list and the first would be lost.
    this.setState(({ hearts }) => ({ hearts: [...hearts, gift] }));
  };

  /**
   * Stays the same function between renders, so `memo` can spare the gifts already rising when
   * another one is added.
   */
  removeHeart = (id: number) =>
    this.setState(({ hearts }) => ({ hearts: hearts.filter((gift) => gift.id !== id) }));

  override render() {
    return (
      <WView pointerEvents="none" style={styles.layer}>
        {this.state.hearts.map((gift) => (
          <HeartContainer key={gift.id} {...gift} onComplete={this.removeHeart} />
        ))}
      </WView>
    );
  }
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', zIndex: 1 },
  /** From the glyph to the edge of the screen. */
  gift: {
    position: 'absolute',
    right: 0,
    bottom: 30,
    flexDirection: 'row',
    alignItems: 'center',
  },
  glyph: { width: GLYPH, height: GLYPH },
  name: { flex: 1, paddingHorizontal: 4 },
});
