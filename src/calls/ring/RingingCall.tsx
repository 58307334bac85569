import { LinearGradient } from 'expo-linear-gradient';
import { useContext, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { useRingingCall } from '@/platform/call/callScreen';
import { Utils } from '@/services/utils';
import { Colors, Images } from '@/ui/assets';
import { circle, ModalLayer, WRow, WText, WTouchable, WView } from '@/ui/widgets';

import { EndButton } from '../screen/EndButton';
import { Pulse } from './Pulse';

const FACE = 120;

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
  const call = useRingingCall();
  const insets = useContext(SafeAreaInsetsContext);
  return (
    <ModalLayer visible={Boolean(call)} label="Incoming call">
      {call && (
        <LinearGradient
          colors={[Colors.primary, '#2d1f4e']}
          style={[styles.page, { paddingTop: insets?.top, paddingBottom: insets?.bottom }]}
        >
          <WView dial={5} style={styles.caller}>
            <Pulse size={FACE}>
              <WView dial={5} style={styles.face}>
                <WText type="display" color={Colors.primary} fontSize={56}>
                  {call.callerName.charAt(0)}
                </WText>
              </WView>
            </Pulse>
            <WText type="display" center lines={4} color={Colors.white} accessibilityRole="header">
              {call.callerName}
            </WText>
            <WText type="body" color={Colors.white}>
              Incoming video call
            </WText>
          </WView>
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
        </LinearGradient>
      )}
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between' },
  caller: { gap: Utils.scaleSize(8), paddingTop: '12%', paddingHorizontal: Utils.scaleSize(24) },
  face: { ...circle(FACE), backgroundColor: Colors.white },
  choices: { paddingHorizontal: '14%', paddingBottom: '16%' },
  choice: { gap: Utils.scaleSize(12) },
  answer: { ...circle(50), backgroundColor: Colors.greenReal },
});
