/**
 * What Leaflet needs for a map of tiles. Its own sheet names pictures that the bundler can't take, and
 * a sheet of ours would hold up every start.
 */
export const MAP_STYLES = `
.leaflet-container {
  overflow: hidden;
  background: #f0ece4;
  -webkit-tap-highlight-color: transparent;
}
.leaflet-container.leaflet-touch-drag {
  touch-action: none;
}
.leaflet-pane,
.leaflet-layer,
.leaflet-tile-container,
.leaflet-tile {
  position: absolute;
  top: 0;
  left: 0;
}
.leaflet-tile {
  max-width: none;
  visibility: hidden;
  user-select: none;
  pointer-events: none;
  /* Hides the seams between tiles. */
  mix-blend-mode: plus-lighter;
}
.leaflet-tile-loaded {
  visibility: inherit;
}
.leaflet-zoom-animated {
  transform-origin: 0 0;
}
.leaflet-zoom-anim .leaflet-zoom-animated {
  transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1);
}
.leaflet-grab {
  cursor: grab;
}
.leaflet-dragging .leaflet-grab {
  cursor: grabbing;
}
`;
