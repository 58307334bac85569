import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import { useContext, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { Utils } from '@/services/utils';
import { WView } from '@/ui/widgets';

interface RingPageProps extends Pick<LinearGradientProps, 'colors' | 'locations' | 'style'> {
  /** Whom the call is with. */
  children: ReactNode;
  buttons: ReactNode;
}

/** Of a call that rings. In a low window the picture and the room around it leave the buttons theirs. */
export function RingPage({ children, buttons, style, ...gradient }: RingPageProps) {
  const { top = 0, bottom = 0 } = useContext(SafeAreaInsetsContext) ?? {};
  const margin = useWindowDimensions().height * 0.06;
  return (
    <LinearGradient
      {...gradient}
      style={[
        styles.page,
        style,
        { gap: margin / 2, paddingTop: top + margin, paddingBottom: bottom + margin },
      ]}
    >
      <WView dial={5} style={[styles.about, { gap: margin * 0.75 }]}>
        {children}
      </WView>
      {buttons}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between' },
  about: { flexShrink: 1, paddingHorizontal: Utils.scaleSize(24) },
});
