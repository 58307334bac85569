import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoProps {
  /** Address of a file or of an HLS playlist. */
  uri: string;
  isPlaying: boolean;
  /** Starts again at its end. */
  repeats?: boolean;
  fit?: 'contain' | 'cover';
  style?: StyleProp<ViewStyle>;
}
