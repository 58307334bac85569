import { firstLetter } from '@/platform/firstLetter';
import { Colors } from '@/ui/assets';
import { Photo } from '@/ui/cards';
import { circle, WText, WView } from '@/ui/widgets';

interface RoundPhotoProps {
  uri?: string;
  name?: string;
  size: number;
}

/** Somebody's picture; without one, the first letter of the name stands for it. */
export const RoundPhoto = ({ uri, name, size }: RoundPhotoProps) =>
  uri ? (
    <Photo uri={uri} style={circle(size)} />
  ) : (
    <WView dial={5} backgroundColor={Colors.lightGray} style={circle(size)}>
      <WText type="label">{firstLetter(name).toUpperCase()}</WText>
    </WView>
  );
