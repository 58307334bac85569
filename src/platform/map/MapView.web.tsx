import type { LatLngTuple, Map, MapOptions } from 'leaflet';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { loadedOnce } from '../loadedOnce';
import { MAP_STYLES } from './mapStyles';
import { STREET_ZOOM, type MapViewProps, type Region } from './types';

export type { MapHandle, Region } from './types';

/** Larger than any page with a map, so it comes with the first map. */
const useLeaflet = loadedOnce(() => import('leaflet'));

const TILE = 256;

/** How many times its own size the map slides to another place; it jumps to those farther away. */
const NEAR = 3;

/** Milliseconds that a zoom takes. Leaflet fails when its map is removed meanwhile. */
const ZOOMING = 300;

const STILL: MapOptions = {
  dragging: false,
  keyboard: false,
  touchZoom: false,
  doubleClickZoom: false,
  scrollWheelZoom: false,
  minZoom: STREET_ZOOM,
};

/** Zooming leaves the point in the middle where it is. */
const MOVING: MapOptions = {
  touchZoom: 'center',
  doubleClickZoom: 'center',
  scrollWheelZoom: 'center',
};

const centreOf = ({ latitude, longitude }: Region): LatLngTuple => [latitude, longitude];

/** The zoom at which the region is about as wide as the map. */
const zoomFor = ({ longitudeDelta }: Region, width: number) =>
  Math.round(Math.log2((width * 360) / (TILE * longitudeDelta)));

/** Browsers have arrow keys with others for themselves. */
const movesMap = ({ key, altKey, ctrlKey, metaKey }: KeyboardEvent) =>
  key.startsWith('Arrow') && !(altKey || ctrlKey || metaKey);

/** Another page covers it, and it has no size to show a region in. */
const isHidden = (map: Map) => !map.getSize().x;

export function MapView({
  ref,
  initialRegion,
  isStill,
  tilesUrl,
  onDragStart,
  onDragEnd,
  style,
}: MapViewProps) {
  const leaflet = useLeaflet();
  const frame = useRef<HTMLDivElement>(null);
  const map = useRef<Map>(null);
  const isDragged = useRef(false);
  const wanted = useRef(initialRegion);

  const begin = useEffectEvent(() => {
    isDragged.current = true;
    onDragStart?.();
  });
  const rest = useEffectEvent((centre: { lat: number; lng: number }) => {
    if (isDragged.current) onDragEnd?.(centre.lat, centre.lng);
    isDragged.current = false;
  });

  const create = useEffectEvent((library: NonNullable<typeof leaflet>) => {
    const element = frame.current!;
    const created = new library.Map(element, {
      ...(isStill ? STILL : MOVING),
      center: centreOf(wanted.current),
      zoom: zoomFor(wanted.current, element.clientWidth),
      zoomControl: false,
      attributionControl: false,
    });
    new library.TileLayer(tilesUrl, { updateWhenIdle: false }).addTo(created);
    created
      .on('dragstart', () => begin())
      .on('keydown', ({ originalEvent }) => movesMap(originalEvent) && begin())
      .on('moveend', () => rest(created.getCenter()));
    map.current = created;
  });

  useEffect(() => {
    if (!leaflet) return;
    create(leaflet);
    return () => {
      const shown = map.current;
      isDragged.current = false;
      setTimeout(() => shown?.remove(), ZOOMING);
    };
  }, [leaflet]);

  useImperativeHandle(ref, () => ({
    animateToRegion(region, milliseconds) {
      const shown = map.current;
      const centre = centreOf(region);
      isDragged.current = false;
      wanted.current = region;
      if (!shown || isHidden(shown)) return;
      shown.setView(centre, zoomFor(region, shown.getSize().x), {
        animate: shown.getBounds().pad(NEAR).contains(centre),
        duration: milliseconds / 1000,
      });
    },
  }));

  const fit = () => {
    const shown = map.current;
    if (!shown) return;
    const wasHidden = isHidden(shown);
    shown.invalidateSize({ animate: false });
    if (!wasHidden || isHidden(shown)) return;
    const zoom = zoomFor(wanted.current, shown.getSize().x);
    shown.setView(centreOf(wanted.current), zoom, { animate: false });
  };

  return (
    <View style={[styles.map, style]} onLayout={fit}>
      <style href="map" precedence="default">
        {MAP_STYLES}
      </style>
      <div ref={frame} style={FRAME} {...(!isStill && BY_KEYS)} />
    </View>
  );
}

const FRAME = { position: 'absolute', inset: 0 } as const;

/** Screen readers leave the arrow keys to the map. */
const BY_KEYS = { role: 'application', 'aria-label': 'Map' };

const styles = StyleSheet.create({ map: { flex: 1, overflow: 'hidden' } });
