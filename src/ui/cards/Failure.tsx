import { StyleSheet, type ColorValue } from 'react-native';

import { Utils } from '@/services/utils';
import { Strings } from '@/ui/assets';
import { SideButton, WText, WView } from '@/ui/widgets';

interface FailureProps {
  /** "This shop", "The list". */
  what: string;
  onRetry: () => void;
  /** On a dark ground. */
  color?: ColorValue;
}

/** Stands in for what could not be loaded. An alert has said why. */
export const Failure = ({ what, onRetry, color }: FailureProps) => (
  <WView flex dial={5} style={styles.block}>
    <WText type="label" center lines={0} color={color}>
      {what} could not be loaded.
    </WText>
    <SideButton label={Strings.try_again} onPress={onRetry} color={color} />
  </WView>
);

const styles = StyleSheet.create({
  block: { gap: Utils.scaleSize(16), padding: Utils.scaleSize(24) },
});
