import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { AlertCross, AlertLayer } from '@/ui/alerts';
import { Colors } from '@/ui/assets';
import { WSpinner, WText, WView } from '@/ui/widgets';

interface OrderDialogProps {
  visible: boolean;
  title: string;
  /** The order is being changed, so the dialog stays. */
  isBusy?: boolean;
  onClose: () => void;
  foot?: ReactNode;
  children: ReactNode;
}

/** A card about one order: its title, cross and buttons stay while the rest scrolls. */
export function OrderDialog({ visible, title, isBusy, onClose, foot, children }: OrderDialogProps) {
  const close = isBusy ? undefined : onClose;
  return (
    <AlertLayer visible={visible} label={title} onBack={close}>
      <WText type="title" lines={0} accessibilityRole="header" style={styles.title}>
        {title}
      </WText>
      <ScrollView bounces={false} style={styles.scroll} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      {foot && <WView style={styles.foot}>{foot}</WView>}
      <AlertCross onPress={close} />
    </AlertLayer>
  );
}

/** Stands in for what the dialog is about to show. */
export const DialogSpinner = () => (
  <WView style={styles.spinner}>
    <WSpinner size="large" color={Colors.primary} />
  </WView>
);

const styles = StyleSheet.create({
  title: { paddingRight: Utils.scaleSize(32), marginBottom: Utils.scaleSize(10) },
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { gap: Utils.scaleSize(6) },
  spinner: { marginVertical: Utils.scaleSize(48) },
  foot: { gap: Utils.scaleSize(10), marginTop: Utils.scaleSize(14) },
});
