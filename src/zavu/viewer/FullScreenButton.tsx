/*
 * Draws one round button near the lower right corner and calls onOpen or onClose depending on
 * isFullScreen, a flag that its parent holds. OnBack is mounted only while that flag is set, so
 * that the back button is not taken over at other times.
 */
import { StyleSheet } from 'react-native';

import { OnBack } from '@/platform/window/OnBack';
import { Images } from '@/ui/assets';
import { WView } from '@/ui/widgets';

import { RoundButton } from '../actionBar/RoundButton';

interface FullScreenButtonProps {
  isFullScreen: boolean;
  onOpen: () => void;
  onClose: () => void;
}

/** Switches the full screen, which the phone's back button leaves as well. */
export const FullScreenButton = ({ isFullScreen, onOpen, onClose }: FullScreenButtonProps) => (
  <WView style={styles.place}>
    {isFullScreen && <OnBack onBack={onClose} />}
    <RoundButton
      label={isFullScreen ? 'Leave the full screen' : 'Full screen'}
      icon={isFullScreen ? Images.CloseIcon : Images.FullScreen}
      onPress={isFullScreen ? onClose : onOpen}
    />
  </WView>
);

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 4, bottom: 60 },
});
