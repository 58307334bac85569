/*
 * Shows the ringing call, if there is one, as a page over the app with a button to decline and one
 * to answer. It keeps no state of its own: the hook supplies the call, and a press only runs the
 * call's callback. The page therefore doesn't close on the press itself but when the hook has no
 * call any more.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { useRingingCall } from '@/platform/call/callScreen';
import { firstLetter } from '@/platform/firstLetter';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { circle, ModalLayer, WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { EndButton } from '../screen/EndButton';
import { inCircle, Pulse } from './Pulse';
import { RingPage } from './RingPage';

/**
 * The written label is hidden from screen readers because the button above it already carries the
 * same words; otherwise each choice would be read twice.
 */
const Choice = ({ label, children }: { label: string; children: ReactNode }) => (
  <WView dial={5} style={styles.choice}>
    {children}
    <WText type="body" color={Colors.white} aria-hidden>
      {label}
    </WText>
  </WView>
);

/** Rings in the app itself on phones whose system has no screen for it. */
export function RingingCall() {
  // Without a call the page isn't built at all, rather than merely hidden, so the waves of Pulse
  // start with a ring and stop with it.
  const call = useRingingCall();
  return (
    <ModalLayer visible={Boolean(call)} label="Incoming call">
      {call && (
        <RingPage
          colors={[Colors.primary, '#2d1f4e']}
          buttons={
            <WRow spaceBetween style={styles.choices}>
              <Choice label="Decline">
                <EndButton label="Decline" onPress={() => void call.onEnd()} />
              </Choice>
              <Choice label="Answer">
                <WTouchable
                  dial={5}
                  accessibilityLabel="Answer"
                  onPress={() => void call.onAnswer()}
                  style={styles.answer}
                >
                  {Images.PhoneCallWhiteLargeIcon}
                </WTouchable>
              </Choice>
            </WRow>
          }
        >
          <Pulse size={120}>
            <WView dial={5} style={styles.face}>
              <WText type="display" color={Colors.primary} fontSize={56}>
                {firstLetter(call.callerName)}
              </WText>
            </WView>
          </Pulse>
          <WView dial={5} style={styles.caller}>
            <WText type="display" center lines={4} color={Colors.white} accessibilityRole="header">
              {call.callerName}
            </WText>
            <WText type="body" color={Colors.white}>
              Incoming video call
            </WText>
          </WView>
        </RingPage>
      )}
    </ModalLayer>
  );
}

/**
 * The face takes its size from the circle of Pulse, at most 120 high here, and shrinks along with
 * it in a low window. A fixed size would stick out of the waves.
 */
const styles = StyleSheet.create({
  caller: { gap: Utils.scaleSize(8) },
  face: { ...inCircle, backgroundColor: Colors.white },
  choices: { paddingHorizontal: '14%' },
  choice: { gap: Utils.scaleSize(12) },
  answer: { ...circle(50), backgroundColor: Colors.greenReal },
});
