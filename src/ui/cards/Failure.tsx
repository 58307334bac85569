import { StyleSheet, type ColorValue } from 'react-native';

import { Utils } from '@/services/utils';
import { Strings } from '@/ui/assets';
import { SideButton, WText, WView } from '@/ui/widgets';

interface FailureProps {
  /** "This shop", "The list". */
  what: string;
  /** Where no alert has said why. */
  reason?: string;
  onRetry: () => void;
  /** On a dark ground. */
  color?: ColorValue;
}

/** Stands in for what could not be loaded. */
export const Failure = ({ what, reason, onRetry, color }: FailureProps) => (
  <WView flex dial={5} style={styles.block}>
    <WText type="label" center lines={0} color={color}>
      {what} could not be loaded.
    </WText>
    {!!reason && (
      <WText type="body" center lines={0} color={color}>
        {reason}
      </WText>
    )}
    <SideButton label={Strings.try_again} onPress={onRetry} color={color} />
  </WView>
);

const styles = StyleSheet.create({
  block: { gap: Utils.scaleSize(16), padding: Utils.scaleSize(24) },
});
