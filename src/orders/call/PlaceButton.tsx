/*
 * Draws the button that submits the order, with wording and colour derived from four flags. A
 * pending answer takes precedence over editing and over whether the form is complete.
 */
import { StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Colors } from '@/ui/assets';
import { WRow, WSpinner, WText, WTouchable } from '@/ui/widgets';

interface PlaceButtonProps {
  /** The buyer has not answered yet. */
  isPending: boolean;
  isLoading: boolean;
  isEditing: boolean;
  isEnabled: boolean;
  onPress: () => void;
}

export function PlaceButton({ isPending, isLoading, isEditing, ...props }: PlaceButtonProps) {
  // While the buyer is being asked, an edited order shows the same text as a new one.
  const label = isPending
    ? 'Ask customer to Confirm Order'
    : isEditing
      ? 'Edit Order'
      : 'Place Order';
  const backgroundColor = isPending
    ? Colors.light_purple_background
    : props.isEnabled
      ? Colors.red
      : Colors.gray;
  // A running request drops the handler but doesn't disable the button, so it keeps its colour and
  // shows a spinner. The label is still announced, as it is also the accessibility label.
  return (
    <WTouchable
      dial={5}
      disabled={!props.isEnabled}
      onPress={isLoading ? undefined : props.onPress}
      accessibilityLabel={label}
      aria-busy={isLoading || isPending}
      style={[styles.button, { backgroundColor }]}
    >
      <WRow dial={5} style={styles.content}>
        {isPending && <WSpinner color={Colors.primary} />}
        {isLoading ? (
          <WSpinner />
        ) : (
          <WText type="name" color={isPending ? Colors.primary : Colors.white}>
            {label}
          </WText>
        )}
      </WRow>
    </WTouchable>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 48, margin: Utils.scaleSize(14), borderRadius: 24 },
  content: { gap: Utils.scaleSize(8) },
});
