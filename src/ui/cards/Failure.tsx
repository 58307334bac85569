import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Strings } from '@/ui/assets';
import { SideButton, WText, WView } from '@/ui/widgets';

interface FailureProps {
  /** "This shop", "The list". */
  what: string;
  onRetry: () => void;
}

/** Stands in for what could not be loaded. An alert has said why. */
export const Failure = ({ what, onRetry }: FailureProps) => (
  <WView flex dial={5} style={styles.block}>
    <WText type="label" center lines={0}>
      {what} could not be loaded.
    </WText>
    <SideButton label={Strings.try_again} onPress={onRetry} />
  </WView>
);

const styles = StyleSheet.create({
  block: { gap: Utils.scaleSize(16), padding: Utils.scaleSize(24) },
});
