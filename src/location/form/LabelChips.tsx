import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Fonts, Images, Strings } from '@/ui/assets';
import { WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { FormLine } from './FormLine';

const chips = [
  { value: 'home', label: Strings.home, icons: [Images.HomeGrayIcon, Images.HomeWhiteIcon] },
  { value: 'work', label: Strings.work, icons: [Images.WorkGrayIcon, Images.WorkWhiteIcon] },
  { value: 'other', label: Strings.other, icons: [Images.MapPinGrayIcon, Images.MapPinWhiteIcon] },
] as const;

interface LabelChipsProps {
  value: string;
  onChange: (label: string) => void;
  isWrong: boolean;
}

/** An address of one's own is a home, a workplace, or something with a label of its own. */
export function LabelChips({ value, onChange, isWrong }: LabelChipsProps) {
  const hasOwnLabel = value !== 'home' && value !== 'work';
  const chosen = value && (hasOwnLabel ? 'other' : value);
  return (
    <WView style={styles.box}>
      <WText style={styles.title}>{Strings.save_address_as}</WText>
      <WRow style={styles.chips}>
        {chips.map((chip) => {
          const isChosen = chip.value === chosen;
          return (
            <WTouchable
              key={chip.value}
              dial={5}
              onPress={() => onChange(chip.value)}
              accessibilityState={{ selected: isChosen }}
              style={[styles.chip, isChosen && styles.chosen]}
            >
              {chip.icons[Number(isChosen)]}
              <WText style={[styles.label, isChosen && styles.chosenLabel]}>{chip.label}</WText>
            </WTouchable>
          );
        })}
      </WRow>
      {hasOwnLabel && (
        <FormLine
          placeholder="Asha's Home"
          value={value}
          onChange={onChange}
          isWrong={isWrong && !value}
          message="Required!"
        />
      )}
    </WView>
  );
}

const styles = StyleSheet.create({
  box: { gap: Utils.scaleSize(8) },
  title: { fontFamily: Fonts.Bold, fontSize: Utils.scaleSize(12), color: Colors.appleBlack },
  chips: { gap: Utils.scaleSize(8) },
  chip: {
    flex: 1,
    flexDirection: 'row',
    gap: Utils.scaleSize(6),
    minHeight: 40,
    borderRadius: 20,
    backgroundColor: Colors.lightGray,
  },
  chosen: { backgroundColor: Colors.alertGreenBtn },
  label: { fontFamily: Fonts.Bold, fontSize: Utils.scaleSize(11), color: Colors.gray },
  chosenLabel: { color: Colors.white },
});
