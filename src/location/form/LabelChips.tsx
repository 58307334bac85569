/*
 * Lets the user pick the label of an address from three chips, the last of which opens a line for
 * free text. The label is a plain string held by the caller, and the chosen chip is worked out
 * from it. The one state kept here tells whether a label is being typed, which the string alone
 * can't show.
 */
import { useState, type Ref } from 'react';
import { StyleSheet, type TextInput } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images, Strings } from '@/ui/assets';
import { FormLine } from '@/ui/forms';
import { WRow, WText, WTouchable, WView, type FieldError } from '@/ui/widgets';

/**
 * The order within `icons` matters: first the icon of a chip at rest, then that of the chosen one.
 * `Number(isChosen)` picks between them as 0 or 1.
 */
const chips = [
  { value: 'home', label: Strings.home, icons: [Images.HomeGrayIcon, Images.HomeWhiteIcon] },
  { value: 'work', label: Strings.work, icons: [Images.WorkGrayIcon, Images.WorkWhiteIcon] },
  { value: 'other', label: Strings.other, icons: [Images.MapPinGrayIcon, Images.MapPinWhiteIcon] },
] as const;

/**
 * The ref and the error concern the text line, and have no effect while it is hidden.
 */
interface LabelChipsProps {
  ref?: Ref<TextInput>;
  value: string;
  onChange: (label: string) => void;
  isError: FieldError;
}

/** An address of one's own is a home, a workplace, or something with a label of its own. */
export function LabelChips({ ref, value, onChange, isError }: LabelChipsProps) {
  // One's own label can begin like a common one.
  const [isTyping, setTyping] = useState(false);
  // Without `isTyping`, typing 'home' on the way to 'home of Asha' would close the line under the
  // user's fingers. An empty value counts as an own label too, so the line is open before anything
  // is chosen.
  const hasOwnLabel = isTyping || (value !== 'home' && value !== 'work');
  // An empty value stays empty and lights no chip. 'Asha' lights 'other', and so does 'work' while
  // it is being typed.
  const chosen = value && (hasOwnLabel ? 'other' : value);
  return (
    <WView style={styles.box}>
      <WText type="label">{Strings.save_address_as}</WText>
      <WRow style={styles.chips}>
        {chips.map((chip) => {
          const isChosen = chip.value === chosen;
          return (
            <WTouchable
              key={chip.value}
              dial={5}
              onPress={() => {
                // Ends the typing, or a press on the first two chips would leave the text line
                // open. The last chip stores 'other' itself, which the line then shows as text to
                // edit.
                setTyping(false);
                onChange(chip.value);
              }}
              selected={isChosen}
              style={[styles.chip, isChosen && styles.chosen]}
            >
              {chip.icons[Number(isChosen)]}
              <WText type="tag" style={[styles.label, isChosen && styles.chosenLabel]}>
                {chip.label}
              </WText>
            </WTouchable>
          );
        })}
      </WRow>
      {hasOwnLabel && (
        <FormLine
          ref={ref}
          placeholder="Asha's Home"
          label="Label"
          value={value}
          onFocus={() => setTyping(true)}
          onChange={onChange}
          isError={isError}
        />
      )}
    </WView>
  );
}

const styles = StyleSheet.create({
  box: { gap: Utils.scaleSize(8), paddingBottom: Utils.scaleSize(10) },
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
  label: { color: Colors.gray },
  chosenLabel: { color: Colors.white },
});
