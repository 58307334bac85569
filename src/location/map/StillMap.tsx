import { useEffect, useRef } from 'react';
import { Image, StyleSheet } from 'react-native';

import type { MapRegion } from '@/model/records/locations';
import { MapView, type MapHandle } from '@/platform/map/MapView';
import { EnvironmentConfig } from '@/services/config';
import { useInView } from '@/services/navigation/useInView';
import { Images } from '@/ui/assets';
import { WView } from '@/ui/widgets';

import { firstKnown, isKnown, toRegion } from '../regions';

const MOVE_TIME = 800;

interface StillMapProps {
  /** The place in the middle, with a marker. */
  region: Partial<MapRegion> | undefined;
}

/** A fixed picture of a place, drawn only while its page is on top. */
export function StillMap({ region }: StillMapProps) {
  const isInView = useInView();
  const map = useRef<MapHandle>(null);

  useEffect(() => {
    if (isKnown(region)) map.current?.animateToRegion(toRegion(region), MOVE_TIME);
  }, [region]);

  if (!isInView) return null;
  return (
    <WView style={styles.map}>
      <MapView
        ref={map}
        isStill
        tilesUrl={EnvironmentConfig.map_tiles_url}
        initialRegion={firstKnown(region)}
      />
      {isKnown(region) && (
        <Image source={Images.marker_100} resizeMode="contain" style={styles.marker} />
      )}
    </WView>
  );
}

const styles = StyleSheet.create({
  map: { flex: 1 },
  // Its tip stands on the middle of the map.
  marker: { position: 'absolute', bottom: '50%', alignSelf: 'center', width: 30, height: 30 },
});
