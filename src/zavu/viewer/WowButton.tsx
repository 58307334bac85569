/*
 * Shows the wow button of the current event, whose liked flag comes from the shared event state.
 * Once that flag is set, the button turns yellow and is disabled, so no second press reaches
 * onPress. The press itself changes nothing here: the parent's handler must see to it.
 */
import { StyleSheet } from 'react-native';
import { connect, type ConnectedProps } from 'react-redux';

import { AppConstants } from '@/model/constants';
import { eventSlice } from '@/state/slices';
import type { RootState } from '@/state/store';
import { Images } from '@/ui/assets';
import { WTouchable } from '@/ui/widgets';

/**
 * A flag that is not set yet reads as false, which leaves the button enabled.
 */
const connector = connect((state: RootState) => ({
  isLiked: Boolean(eventSlice.read(state)[AppConstants.EVENT_LIKED]),
}));

interface WowButtonProps extends ConnectedProps<typeof connector> {
  onPress: () => void;
}

/** Each viewer has one wow for an event. */
export const WowButton = connector(({ isLiked, onPress }: WowButtonProps) => (
  <WTouchable
    dial={5}
    disabled={isLiked}
    selected={isLiked}
    onPress={onPress}
    accessibilityLabel="Wow"
    style={styles.button}
  >
    {isLiked ? Images.WowYellowBigIcon : Images.WowIcon}
  </WTouchable>
));

const styles = StyleSheet.create({ button: { width: 40, height: 40 } });
