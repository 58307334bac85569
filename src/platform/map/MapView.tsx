/*
 * Shows a map that reports where a person has dragged it and stays quiet about moves made by code.
 * A touch sets a flag that both region callbacks check, and the flag is cleared when a move ends
 * or code starts one. A region asked for before the map is ready waits in a ref until it is.
 */
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Map from 'react-native-maps';

import { STREET_ZOOM, type MapViewProps, type Region } from './types';

export type { MapHandle, Region } from './types';

const STILL = {
  minZoomLevel: STREET_ZOOM,
  scrollEnabled: false,
  zoomEnabled: false,
  zoomTapEnabled: false,
  rotateEnabled: false,
  pitchEnabled: false,
};

/** The system's own map. */
export function MapView({
  ref,
  initialRegion,
  isStill,
  onDragStart,
  onDragEnd,
  style,
}: MapViewProps) {
  const map = useRef<Map>(null);
  // Only one of the systems tells who has moved its map.
  const isTouched = useRef(false);
  // A map that is not ready ignores where it is to go.
  const isReady = useRef(false);
  // Holds a single region, so of several asked for early the last one wins.
  const awaited = useRef<Region>(undefined);

  useImperativeHandle(ref, () => ({
    animateToRegion(region, milliseconds) {
      // Cleared before the move starts, or its end would be reported as a drag after an earlier
      // touch.
      isTouched.current = false;
      if (isReady.current) map.current?.animateToRegion(region, milliseconds);
      else awaited.current = region;
    },
  }));

  const start = () => {
    isReady.current = true;
    if (awaited.current) map.current?.animateToRegion(awaited.current);
  };

  return (
    <View
      style={[styles.map, style]}
      pointerEvents={isStill ? 'none' : 'auto'}
      onTouchStart={() => {
        isTouched.current = true;
      }}
    >
      <Map
        ref={map}
        style={StyleSheet.absoluteFill}
        initialRegion={initialRegion}
        toolbarEnabled={false}
        onMapReady={start}
        onRegionChangeStart={() => isTouched.current && onDragStart?.()}
        onRegionChangeComplete={({ latitude, longitude }) => {
          if (isTouched.current) onDragEnd?.(latitude, longitude);
          // Cleared after the report, so that the next move counts only if a new touch begins it.
          isTouched.current = false;
        }}
        {...(isStill && STILL)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ map: { flex: 1, overflow: 'hidden' } });
