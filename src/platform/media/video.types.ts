import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoProps {
  /** Address of a file or of an HLS playlist. */
  uri: string;
  /** It stands still while the app is not in use, all the same. */
  isPlaying: boolean;
  isMuted?: boolean;
  /** Starts again at its end. */
  repeats?: boolean;
  /** Fetches its data before it is played. */
  preloads?: boolean;
  /** Seconds from the beginning. It is asked once the video can be played. */
  startAt?: () => number;
  /** The video can be played. */
  onLoad?: () => void;
  /** Called at each end, of a video that repeats as well. */
  onEnd?: () => void;
  /** Nothing more comes of this element. */
  onError?: () => void;
  fit?: 'contain' | 'cover';
  style?: StyleProp<ViewStyle>;
}
