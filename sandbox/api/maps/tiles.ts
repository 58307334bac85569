/*
 * Draws the browser's map as SVG tiles, one for each zoom, column and row. Latitudes and
 * longitudes are projected to points of zoom 17 and shifted so that the town's middle is 0, 0; a
 * tile is then a window, its viewBox, onto that one scene. Since the tiles share these
 * coordinates, roads, lanes and sights continue across their edges. Layers are painted in order:
 * ground, lanes, sights, roads, and labels on top.
 */
import { Router } from 'express';

import type { Town } from '../../town';
import { areas, type Place } from '../../town/places';

/** The scene is measured in points of this zoom, from the middle of the town. */
const ZOOM = 17;
const TILE = 256;
/**
 * The whole world is 256 * 131072 = 33554432 points wide at this zoom.
 */
const WORLD = TILE * 2 ** ZOOM;

const STREET_LENGTH = 620;
const LANE_EVERY = 170;
const SMALLEST_LABELS = 16;

interface Spot {
  x: number;
  y: number;
}

/** The projection of every web map. */
function project(latitude: number, longitude: number): Spot {
  // At latitude 0 the sine is 0 and so is the logarithm of 1, which puts y at half the world.
  // Towards the poles y grows without bound, so a latitude of 90 has no place on the map.
  const sine = Math.sin((latitude * Math.PI) / 180);
  return {
    x: (longitude / 360 + 0.5) * WORLD,
    y: (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * WORLD,
  };
}

const middle = project(areas['Old Bazaar'].latitude, areas['Old Bazaar'].longitude);

function spotOf(latitude: number, longitude: number): Spot {
  // x grows to the east and y to the south, as SVG counts them.
  const { x, y } = project(latitude, longitude);
  return { x: x - middle.x, y: y - middle.y };
}

const spotOfPlace = ({ geometry: { location } }: Place) => spotOf(location.lat, location.lng);

/** Lanes without a name, as far as the tile reaches, so that every move of the map shows. */
function lanes({ x, y }: Spot, size: number): string {
  // Starts at the multiple of 170 at or before the edge, and the extra line makes up for that.
  // From -100 with a size of 256 the lines are at -170, 0 and 170.
  const lines = (from: number) =>
    Array.from(
      { length: Math.ceil(size / LANE_EVERY) + 1 },
      (_, index) => (Math.floor(from / LANE_EVERY) + index) * LANE_EVERY,
    );
  return [
    ...lines(x).map((at) => `M${at} ${y}v${size}`),
    ...lines(y).map((at) => `M${x} ${at}h${size}`),
  ].join('');
}

/** The sights lie beside the areas' middles: [east, south] in points. */
function sights(): string {
  const beside = (area: keyof typeof areas, [east, south]: [number, number]) => {
    const { x, y } = spotOf(areas[area].latitude, areas[area].longitude);
    return `translate(${x + east} ${y + south})`;
  };
  return `
    <ellipse rx="120" ry="75" fill="#a9d3ea" transform="${beside('Lake Colony', [110, 95])}"/>
    <rect width="260" height="190" rx="24" fill="#c6e5b9" transform="${beside('Hill View', [30, 20])}"/>
    <path d="M-900 330L900 -60" fill="none" stroke="#8d8d8d" stroke-width="5"
      stroke-dasharray="14 9" transform="${beside('Station Road', [0, 0])}"/>`;
}

/** One square of the map, as a picture that is sharp at any size. */
function drawTile(places: Place[], zoom: number, column: number, row: number): string {
  // Points of the scene for each pixel: 2 at zoom 16, where a tile spans 512 points, and 0.5 at
  // zoom 18.
  const scale = 2 ** (ZOOM - zoom);
  const size = TILE * scale;
  const corner = { x: column * size - middle.x, y: row * size - middle.y };

  const streets = places.filter(({ business_status }) => !business_status).map(spotOfPlace);
  const roads = streets.map(({ x, y }) => `M${x - STREET_LENGTH / 2} ${y}h${STREET_LENGTH}`);
  const labels = places.map((place) => {
    const { x, y } = spotOfPlace(place);
    const [colour, sign] = place.business_status ? ['#7459af', '● '] : ['#4a4a4a', ''];
    // Offsets and font sizes multiplied by `scale` keep labels equally large on the screen at
    // every zoom, while roads shrink and grow with the scene.
    return `<text x="${x}" y="${y + 4 * scale}" fill="${colour}">${sign}${place.name}</text>`;
  });

  // Each road is drawn twice, 24 wide and then 20 on top, which leaves a darker edge of 2 points
  // on both sides.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${TILE}" height="${TILE}"
    viewBox="${corner.x} ${corner.y} ${size} ${size}">
    <rect x="${corner.x}" y="${corner.y}" width="${size}" height="${size}" fill="#f0ece4"/>
    <path d="${lanes(corner, size)}" stroke="#fff" stroke-width="9"/>
    ${sights()}
    <path d="${roads.join('')}" stroke="#e3c27c" stroke-width="24"/>
    <path d="${roads.join('')}" stroke="#fdebb8" stroke-width="20"/>
    <g font-family="sans-serif" font-size="${11 * scale}" text-anchor="middle" stroke="#fff"
      stroke-width="${3 * scale}" paint-order="stroke">
      ${zoom < SMALLEST_LABELS ? '' : labels.join('')}
    </g></svg>`;
}

/** The pictures of the browser's map. */
export const tilesApi = (town: Town): Router =>
  Router().get('/:zoom/:column/:row.svg', ({ params: { zoom, column, row } }, response) => {
    // A browser may reuse a tile for an hour, so a place added meanwhile can be late to show.
    response
      .set('Cache-Control', 'max-age=3600')
      .type('svg')
      .send(drawTile(town.places, Number(zoom), Number(column), Number(row)));
  });
