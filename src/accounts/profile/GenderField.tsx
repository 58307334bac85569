/*
 * Offers two choices as a radio group and reports the value of the pressed one. It keeps no state:
 * the caller's `value` decides which choice is drawn as chosen, so a press shows only once the
 * caller passes the new value back.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText, WTouchable } from '@/ui/widgets';

/**
 * `value` is what gets compared and reported; `label` is only shown and read out.
 */
const genders = [
  {
    value: 'male',
    label: 'Male',
    active: Images.MaleActiveIcon,
    inactive: Images.MaleInActiveIcon,
  },
  {
    value: 'female',
    label: 'Female',
    active: Images.FemaleActiveIcon,
    inactive: Images.FemaleInActiveIcon,
  },
];

interface GenderFieldProps {
  value: string;
  onChange: (gender: string) => void;
}

export const GenderField = ({ value, onChange }: GenderFieldProps) => (
  <WRow accessibilityRole="radiogroup" accessibilityLabel="Gender" spaceAround style={styles.box}>
    {genders.map((gender) => {
      // An exact match: an empty value, or 'Male' with a capital, leaves both unchosen. Pressing
      // the chosen one reports the same value again, so a choice can be changed but not cleared.
      const isChosen = gender.value === value;
      return (
        <WTouchable
          key={gender.value}
          dial={5}
          onPress={() => onChange(gender.value)}
          accessibilityRole="radio"
          checked={isChosen}
          accessibilityLabel={gender.label}
          style={styles.choice}
        >
          {isChosen ? gender.active : gender.inactive}
          <WText type="label" style={{ color: isChosen ? Colors.primary : Colors.gray }}>
            {gender.label}
          </WText>
        </WTouchable>
      );
    })}
  </WRow>
);

const styles = StyleSheet.create({
  box: {
    paddingVertical: Utils.scaleSize(10),
    borderWidth: 1,
    borderColor: Colors.purpleBorder,
    borderRadius: Utils.scaleSize(22),
    backgroundColor: Colors.lighterGray,
  },
  choice: { gap: Utils.scaleSize(4), paddingHorizontal: Utils.scaleSize(20) },
});
