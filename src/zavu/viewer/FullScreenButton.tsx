import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { watchBackButton } from '@/platform/window/backButton';
import { Images } from '@/ui/assets';
import { WView } from '@/ui/widgets';

import { RoundButton } from '../actionBar/RoundButton';

interface FullScreenButtonProps {
  isFullScreen: boolean;
  onOpen: () => void;
  onClose: () => void;
}

/** Switches the full screen, which the phone's back button leaves as well. */
export function FullScreenButton({ isFullScreen, onOpen, onClose }: FullScreenButtonProps) {
  useEffect(() => {
    if (!isFullScreen) return undefined;
    return watchBackButton(() => {
      onClose();
      return true;
    });
  }, [isFullScreen, onClose]);

  return (
    <WView style={styles.place}>
      <RoundButton
        label={isFullScreen ? 'Leave the full screen' : 'Full screen'}
        icon={isFullScreen ? Images.CloseIcon : Images.FullScreen}
        onPress={isFullScreen ? onClose : onOpen}
      />
    </WView>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 4, bottom: 60 },
});
