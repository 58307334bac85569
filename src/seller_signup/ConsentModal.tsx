/*
 * Lays out a dialog with a closing cross, a scrolling body, a tickable consent row and a button.
 * It holds no state: the caller keeps the tick, changes it in onTick and hides the dialog in
 * onClose. The button stays disabled until the tick is set and isComplete holds.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { AlertLayer } from '@/ui/alerts/AlertLayer';
import { Images } from '@/ui/assets';
import { MainButton, WTouchable, WView } from '@/ui/widgets';

interface ConsentModalProps {
  visible: boolean;
  title: string;
  children: ReactNode;
  scrollEnabled?: boolean;
  /** What the seller ticks. */
  consent: ReactNode;
  /**
   * With the tick set but isComplete false, the button is still disabled. Without isComplete the
   * tick alone decides.
   */
  isTicked: boolean;
  onTick: () => void;
  button: string;
  /** What else the button waits for. */
  isComplete?: boolean;
  /**
   * The cross, the layer's onBack and the button all call this without an argument, so a caller
   * that needs to know whether the seller agreed has to look at its own tick.
   */
  onClose: () => void;
}

/** A text that a seller has to agree to. The button only closes it: what counts is the tick. */
export const ConsentModal = ({
  visible,
  title,
  children,
  scrollEnabled = true,
  consent,
  isTicked,
  onTick,
  button,
  isComplete = true,
  onClose,
}: ConsentModalProps) => (
  <AlertLayer visible={visible} label={title} onBack={onClose} cardStyle={styles.card}>
    <WTouchable dial={5} onPress={onClose} accessibilityLabel="Close" style={styles.cross}>
      {Images.CrossFavIcon}
    </WTouchable>
    <ScrollView
      scrollEnabled={scrollEnabled}
      keyboardShouldPersistTaps="handled"
      style={styles.body}
      contentContainerStyle={styles.content}
    >
      {children}
    </ScrollView>
    <WTouchable
      accessibilityRole="checkbox"
      checked={isTicked}
      onPress={onTick}
      style={styles.consent}
    >
      {isTicked ? Images.CheckedIconGreenIcon : Images.UncheckedIconblackIcon}
      <WView flex>{consent}</WView>
    </WTouchable>
    <MainButton label={button} disabled={!isTicked || !isComplete} onPress={onClose} />
  </AlertLayer>
);

/**
 * The body may shrink when its content is long, so that the text scrolls instead of pushing the
 * consent row away.
 */
const styles = StyleSheet.create({
  card: { gap: Utils.scaleSize(10) },
  cross: { alignSelf: 'flex-end', width: 32, height: 32 },
  body: { flexShrink: 1 },
  content: { gap: Utils.scaleSize(12) },
  consent: { flexDirection: 'row', alignItems: 'center', gap: Utils.scaleSize(8), minHeight: 44 },
});
