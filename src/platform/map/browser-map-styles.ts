/**
 * What the map library needs, and our own markers and buttons. A style file would be loaded with the
 * first page; this text comes with the map.
 */
const css = `
.map {
  position: absolute;
  inset: 0;
  z-index: 0;
  overflow: hidden;
  background: #f2efe9;
  -webkit-tap-highlight-color: transparent;
}
.map .leaflet-pane, .map .leaflet-layer, .map .leaflet-tile-container, .map .leaflet-tile,
.map .leaflet-marker-icon, .map .leaflet-pane > svg {
  position: absolute;
  left: 0;
  top: 0;
}
.map .leaflet-tile, .map .leaflet-marker-icon {
  user-select: none;
  -webkit-user-drag: none;
}
.map .leaflet-tile { visibility: hidden; mix-blend-mode: plus-lighter; }
.map .leaflet-tile-loaded { visibility: inherit; }
.map .leaflet-pane { z-index: 400; }
.map .leaflet-tile-pane { z-index: 200; }
.map .leaflet-marker-pane { z-index: 600; }
.map .leaflet-pane > svg, .map .leaflet-marker-icon { pointer-events: none; }
.map .leaflet-marker-icon.leaflet-interactive { pointer-events: auto; cursor: pointer; }
.map .leaflet-zoom-animated { transform-origin: 0 0; }
.map .leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1); }
.map .leaflet-zoom-anim .leaflet-tile, .map .leaflet-pan-anim .leaflet-tile { transition: none; }
.map .leaflet-zoom-anim .leaflet-zoom-hide { visibility: hidden; }
.map.leaflet-touch-zoom { touch-action: pan-x pan-y; }
.map.leaflet-touch-drag { touch-action: none; }
.map.leaflet-grab { cursor: grab; }
.leaflet-dragging .map { cursor: grabbing; }
.map .leaflet-control-attribution {
  position: absolute;
  inset: auto auto 0 0;
  z-index: 800;
  padding: 2px 6px;
  background: rgb(255 255 255 / 80%);
  color: #4d4d4d;
  font-size: 11px;
}
.map-marker { position: absolute; width: max-content; transform: translate(-50%, -100%); }
.map-marker.map-cluster { transform: translate(-50%, -50%); }
.map-buttons { position: absolute; inset: auto 12px 12px auto; z-index: 1; display: grid; gap: 8px; }
[dir='rtl'] .map-buttons { inset: auto auto 12px 12px; }
.map-buttons button {
  display: grid;
  place-items: center;
  width: 44px;
  height: 44px;
  padding: 0;
  border: 0;
  border-radius: 8px;
  background: white;
  box-shadow: 0 1px 4px rgb(0 0 0 / 30%);
  color: #4d4d4d;
  cursor: pointer;
}
`;

/**
 * The module exports nothing and is imported for this effect alone. A module is evaluated once, so
 * further imports add no second sheet, and the rules are in place before browser-map.tsx can make
 * a map.
 */
const sheet = document.createElement('style');
// The two transforms for markers rely on the pins' icons having no size. A marker of 40 by 50
// pixels moves 20 left and 50 up, so its bottom centre stands on the coordinate; a cluster of 40
// by 40 moves 20 and 20 and is centred there.
sheet.textContent = css;
// At the end of the head the sheet follows those already there, and wins over their rules of equal
// weight.
document.head.append(sheet);
