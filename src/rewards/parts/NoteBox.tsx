/*
 * Draws a tinted box with a label and its text. The label is nested in the same text element, so
 * longer wording continues on the lines below it rather than in a column beside it.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WText, WView } from '@/ui/widgets';

interface NoteBoxProps {
  label: string;
  text: string;
}

export const NoteBox = ({ label, text }: NoteBoxProps) => (
  <WView style={styles.box}>
    <WText type="body" lines={0}>
      <WText type="name">{label}</WText> {text}
    </WText>
  </WView>
);

const styles = StyleSheet.create({
  box: {
    padding: Utils.scaleSize(10),
    borderRadius: Utils.scaleSize(8),
    backgroundColor: Colors.lightPurple,
  },
});
