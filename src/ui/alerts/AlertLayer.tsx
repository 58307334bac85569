import { memo, type ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  StyleSheet,
  View,
  type ColorValue,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { ModalLayer } from '@/ui/widgets';

interface AlertLayerProps {
  visible?: boolean;
  /** Name of the alert for screen readers. */
  label?: string;
  /** Called by the system's back button and by Escape in the browser. */
  onBack?: () => void;
  onPressOutside?: () => void;
  backgroundColor?: ColorValue;
  cardStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const claim = () => true;

/** Keeps what an alert says while it fades away: callers often clear its texts as they close it. */
const Held = memo(
  ({ children }: { visible: boolean; children: ReactNode }) => children,
  (_, { visible }) => !visible,
);

/** A white card in the middle of a dimmed screen. */
export function AlertLayer({
  visible = false,
  label,
  onBack,
  onPressOutside,
  backgroundColor = DIMMED,
  cardStyle,
  children,
}: AlertLayerProps) {
  return (
    <ModalLayer visible={visible} onBack={onBack} label={label}>
      <Held visible={visible}>
        <KeyboardAvoidingView
          behavior="padding"
          onStartShouldSetResponder={claim}
          onResponderRelease={() => onPressOutside?.()}
          style={[styles.layer, { backgroundColor }]}
        >
          <View onStartShouldSetResponder={claim} style={[styles.card, cardStyle]}>
            {children}
          </View>
        </KeyboardAvoidingView>
      </Held>
    </ModalLayer>
  );
}

export const DIMMED = 'rgba(0, 0, 0, 0.5)';

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: '90%',
    maxHeight: '90%',
    padding: Utils.scaleSize(16),
    borderRadius: Utils.scaleSize(10),
    backgroundColor: Colors.white,
  },
});
