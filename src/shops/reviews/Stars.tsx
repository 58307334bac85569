import { Utils } from '@/services/utils';
import { Images } from '@/ui/assets';
import { WRow, WTouchable, WView } from '@/ui/widgets';

const RATINGS = [1, 2, 3, 4, 5];

/** The stars that were given; none at all where there is no rating. */
export const Stars = ({ rating }: { rating: number }) =>
  rating > 0 && (
    <WRow
      accessible
      accessibilityRole="image"
      accessibilityLabel={`${rating} of 5 stars`}
      dial={4}
      style={{ gap: Utils.scaleSize(1) }}
    >
      {RATINGS.map((value) => (
        <WView key={value}>
          {value < rating + 1 ? Images.FilledStarIcon : Images.FilledStarGrayIcon}
        </WView>
      ))}
    </WRow>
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
