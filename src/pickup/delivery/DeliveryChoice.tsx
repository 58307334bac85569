/*
 * Asks a seller two things in one dialog: whether the order is packed, and how it is to be
 * delivered. Only the packing answer is kept here; the mode, the failure and the loading state
 * belong to the parent. Answering "No" swaps the questions for a note whose button closes the
 * dialog, so an unpacked order gets no way to proceed.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { AlertCross, AlertLayer } from '@/ui/alerts';
import { Colors } from '@/ui/assets';
import { RadioList } from '@/ui/forms';
import { MainButton, WText, WView } from '@/ui/widgets';

const TITLE = 'Select Delivery Option';
const YES = 'Yes';

interface DeliveryChoiceProps<Mode extends string> {
  visible: boolean;
  /** Who can bring the order. */
  modes: readonly Mode[];
  /** Those of them who don't go where the order goes. */
  disabledModes?: readonly Mode[];
  chosen: string;
  onChoose: (mode: Mode) => void;
  /** Why the choice has not led further. */
  failure?: string;
  isLoading: boolean;
  onProceed: () => void;
  onClose: () => void;
}

/** Asks a seller whether an order is packed, and who brings it. */
export function DeliveryChoice<Mode extends string>(props: DeliveryChoiceProps<Mode>) {
  const { visible, failure, isLoading, onClose } = props;
  // The reset below runs during rendering, which React allows for a component's own state: it
  // renders again at once, and the condition is false by then, so there is no loop. An effect
  // would do it later, after a render with the old answer.
  const [isOrderPacked, setIsOrderPacked] = useState(true);
  // The next order begins with the questions, whatever has closed them.
  if (!visible && !isOrderPacked) setIsOrderPacked(true);

  const packingNote = (
    <>
      <WText type="body" center lines={0}>
        After packing the order, please click on &quot;Initiate Pickup&quot; to begin the delivery
        process
      </WText>
      <MainButton label="OK" onPress={onClose} />
    </>
  );

  // "Yes" can stay a fixed value, because "No" takes these questions away at once. While loading,
  // touches pass the questions by, so the mode can't change under a running request.
  const questions = (
    <>
      <WView pointerEvents={isLoading ? 'none' : 'auto'} style={styles.questions}>
        <WText type="heading">Is Your Order Packed?</WText>
        <RadioList
          options={['No', YES]}
          value={YES}
          onChange={(answer) => setIsOrderPacked(answer === YES)}
        />
        <WText type="heading">{TITLE}</WText>
        <RadioList
          options={props.modes}
          disabled={props.disabledModes}
          value={props.chosen}
          onChange={props.onChoose}
        />
      </WView>
      {!!failure && (
        <WText type="label" lines={0} accessibilityRole="alert" color={Colors.red}>
          {failure}
        </WText>
      )}
      <MainButton label="Proceed" isLoading={isLoading} onPress={props.onProceed} />
    </>
  );

  // The cross goes with the questions; the note has its own OK for closing.
  return (
    <AlertLayer visible={visible} label={TITLE} onBack={onClose}>
      <WView style={styles.content}>{isOrderPacked ? questions : packingNote}</WView>
      {isOrderPacked && <AlertCross onPress={onClose} />}
    </AlertLayer>
  );
}

const styles = StyleSheet.create({
  content: { gap: Utils.scaleSize(14) },
  questions: { gap: Utils.scaleSize(8) },
});
