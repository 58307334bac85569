/*
 * Renders the consent to the terms as a checkbox with a link beside it. Acceptance is held by the
 * parent: a press is reported and the box changes when new props arrive.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { WRow, WText, WTouchable } from '@/ui/widgets';

interface TermsLineProps {
  isAccepted: boolean;
  onPress: () => void;
  onShowTerms: () => void;
}

/**
 * The checkbox and the link are separate touchables, so reading the terms doesn't accept them.
 */
export const TermsLine = ({ isAccepted, onPress, onShowTerms }: TermsLineProps) => (
  <WRow dial={4} style={styles.line}>
    <WTouchable
      onPress={onPress}
      accessibilityRole="checkbox"
      checked={isAccepted}
      accessibilityLabel="I accept all terms & conditions"
      style={styles.box}
    >
      {isAccepted ? Images.FilledCheckBoxIcon : Images.EmptyCheckBoxIcon}
      <WText type="label">I ACCEPT ALL</WText>
    </WTouchable>
    <WTouchable accessibilityRole="link" onPress={onShowTerms} style={styles.link}>
      <WText type="label" style={styles.terms}>
        TERMS & CONDITIONS
      </WText>
    </WTouchable>
  </WRow>
);

/**
 * Both targets keep a height of 44 however small the text, and on a narrow screen the link wraps
 * below the checkbox.
 */
const styles = StyleSheet.create({
  line: { flexWrap: 'wrap', columnGap: Utils.scaleSize(6) },
  box: { flexDirection: 'row', alignItems: 'center', gap: Utils.scaleSize(8), minHeight: 44 },
  link: { minHeight: 44, justifyContent: 'center' },
  terms: { color: Colors.primary, textDecorationLine: 'underline' },
});
