/*
 * Draws the row of round buttons under a call and slides it off the bottom edge when
 * isButtonDisplay turns false. The bar stays mounted while hidden, and only its vertical offset
 * changes. Each press goes straight to a callback from the props, so the camera and microphone
 * icons change once the room reports its new state.
 */
import { useEffect, useState, type ReactElement } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';

import { Utils } from '@/services/utils';
import { Images } from '@/ui/assets';
import { WTouchable, WView } from '@/ui/widgets';

import type { RoomView } from '../room/CallRoom';
import { EndButton } from './EndButton';
import type { CallSide } from './endCall';

export interface CallControlsProps extends Pick<
  RoomView,
  'isVideoEnabled' | 'isAudioEnabled' | 'toggleVideo' | 'toggleAudio' | 'flipCamera'
> {
  /**
   * Decides which buttons there are and in what order.
   */
  side: CallSide;
  /** Otherwise the bar is below the screen. */
  isButtonDisplay: boolean;
  onPressEnd: () => void;
}

interface RoundButtonProps {
  label: string;
  icon: ReactElement;
  onPress: () => void;
}

const RoundButton = ({ label, icon, onPress }: RoundButtonProps) => (
  <WTouchable dial={5} onPress={onPress} accessibilityLabel={label} style={styles.button}>
    {icon}
  </WTouchable>
);

/** Slides in slower than out. */
function useSlide(isShown: boolean) {
  // The initializer makes one Animated.Value for the component's life; a new one on each render
  // would lose the bar's position. It starts at 0, so a bar that is shown from the start doesn't
  // slide in.
  const [offset] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const slide = Animated.timing(offset, {
      toValue: isShown ? 0 : Utils.scaleSize(160),
      duration: isShown ? 300 : 100,
      useNativeDriver: Platform.OS !== 'web',
    });
    slide.start();
    // Stops a slide that is still running, so a quick second toggle goes on from where the bar is.
    return () => slide.stop();
  }, [isShown, offset]);
  return { transform: [{ translateY: offset }] };
}

export function CallControls({ side, isButtonDisplay, ...props }: CallControlsProps) {
  const slide = useSlide(isButtonDisplay);
  const camera = (
    <RoundButton
      label={props.isVideoEnabled ? 'Turn camera off' : 'Turn camera on'}
      icon={props.isVideoEnabled ? Images.VidCallBigIcon : Images.VideoOffIcon}
      onPress={props.toggleVideo}
    />
  );
  const microphone = (
    <RoundButton
      label={props.isAudioEnabled ? 'Mute' : 'Unmute'}
      icon={props.isAudioEnabled ? Images.MicOnIcon : Images.MicOffIcon}
      onPress={props.toggleAudio}
    />
  );
  const end = <EndButton onPress={props.onPressEnd} />;

  // The buyer has three buttons with the end button second. The shop has four, so an empty fifth
  // place is added and the end button is third of five.
  return (
    <Animated.View style={[styles.bar, slide]}>
      {side === 'buyer' ? (
        <>
          {camera}
          {end}
          {microphone}
        </>
      ) : (
        <>
          {camera}
          {microphone}
          {end}
          <RoundButton
            label="Flip camera"
            icon={Images.FlipCameraIcon}
            onPress={props.flipCamera}
          />
          <WView style={styles.slot} />
        </>
      )}
    </Animated.View>
  );
}

/**
 * Shared by the buttons and the empty slot, which must be equally wide for the end button to stay
 * centred.
 */
const SIZE = Utils.scaleSize(45);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingVertical: Utils.scaleSize(20),
  },
  button: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: 'rgba(64, 64, 64, 0.75)',
  },
  /** Keeps the end button in the middle. */
  slot: { width: SIZE },
});
