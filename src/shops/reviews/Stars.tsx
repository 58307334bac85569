import { Utils } from '@/services/utils';
import { Images } from '@/ui/assets';
import { Artwork } from '@/ui/assets/images/Artwork';
import { place, scene } from '@/ui/assets/images/drawing';
import { drawings } from '@/ui/assets/images/drawings';
import { at } from '@/ui/assets/images/sized';
import { WRow, WTouchable, WView } from '@/ui/widgets';

const RATINGS = [1, 2, 3, 4, 5];

const SIZE = 8;
const STEP = SIZE + 1;

/** One picture for each rating: with five in each row, a long list of reviews would jerk. */
const pictures = RATINGS.map((rating) => {
  const stars = RATINGS.map((value, index) =>
    place(value <= rating ? drawings.star : drawings.starGray, index * STEP, 0, SIZE),
  );
  const width = RATINGS.length * STEP - 1;
  return <Artwork key={rating} drawing={at(scene(width, SIZE, ...stars), width, SIZE)} />;
});

/** The stars that were given; none at all where there is no rating. */
export const Stars = ({ rating }: { rating: number }) =>
  rating > 0 && (
    <WView accessible accessibilityRole="image" accessibilityLabel={`${rating} of 5 stars`}>
      {pictures[Math.min(Math.ceil(rating), RATINGS.length) - 1]}
    </WView>
  );

interface StarChoiceProps {
  /** 0 while none is chosen. */
  rating: number;
  onChoose: (rating: number) => void;
}

export const StarChoice = ({ rating, onChoose }: StarChoiceProps) => (
  <WRow dial={5} accessibilityRole="radiogroup">
    {RATINGS.map((value) => (
      <WTouchable
        key={value}
        padding={Utils.scaleSize(6)}
        onPress={() => onChoose(value)}
        accessibilityRole="radio"
        checked={value === rating}
        accessibilityLabel={value === 1 ? '1 star' : `${value} stars`}
      >
        {value <= rating ? Images.FilledStarBigIcon : Images.FilledStarGrayBigIcon}
      </WTouchable>
    ))}
  </WRow>
);
