import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** The point in the middle of a map, and the degrees that are shown around it. */
export interface Region {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapHandle {
  animateToRegion: (region: Region, milliseconds: number) => void;
}

export interface MapViewProps {
  ref?: Ref<MapHandle>;
  initialRegion: Region;
  /** A picture that nobody can move. */
  isStill?: boolean;
  /** Address of the browser's tiles, with {z}, {x} and {y}. */
  tilesUrl: string;
  /** A person starts to move the map. */
  onDragStart?: () => void;
  /** The map has come to rest with this point in its middle. */
  onDragEnd?: (latitude: number, longitude: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** The smallest zoom of a still map. */
export const STREET_ZOOM = 18;
