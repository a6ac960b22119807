import { AppColors } from '../../shared/colors'

/** Styles of the map library and of our pins and labels. They load with the map, not with the first page. */
export const mapStyle = `
.leaflet-container { overflow: hidden; direction: ltr; background: #CFE5FB; outline-offset: -2px; z-index: 0 }
.leaflet-pane, .leaflet-tile, .leaflet-marker-icon, .leaflet-tile-container,
.leaflet-pane > svg, .leaflet-zoom-box, .leaflet-layer { position: absolute; left: 0; top: 0 }
.leaflet-tile, .leaflet-marker-icon { user-select: none; -webkit-user-drag: none }
.leaflet-tile { visibility: hidden; max-width: none; max-height: none }
.leaflet-tile-loaded { visibility: inherit }
.leaflet-touch-zoom { touch-action: pan-x pan-y }
.leaflet-touch-drag { touch-action: pinch-zoom }
.leaflet-touch-drag.leaflet-touch-zoom { touch-action: none }
.leaflet-pane { z-index: 400 }
.leaflet-tile-pane { z-index: 200 }
.leaflet-marker-pane { z-index: 600 }
.leaflet-pane > svg path, .leaflet-marker-icon { pointer-events: none }
.leaflet-marker-icon.leaflet-interactive { pointer-events: auto; cursor: pointer }
.leaflet-grab { cursor: grab }
.leaflet-dragging .leaflet-grab { cursor: grabbing }
.leaflet-zoom-animated { transform-origin: 0 0 }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform .25s cubic-bezier(0, 0, .25, 1) }
.leaflet-zoom-anim .leaflet-tile, .leaflet-pan-anim .leaflet-tile { transition: none }
.leaflet-control-container > * { position: absolute; z-index: 800 }
.leaflet-bottom { bottom: 0 }
.leaflet-right { right: 0 }
.leaflet-control-attribution { padding: 2px 6px; background: rgba(255, 255, 255, .8); font-size: 11px }

.pin svg { width: 100%; height: 100%; overflow: visible; transform-origin: 50% 100%;
  transition: transform .15s; filter: drop-shadow(0 2px 3px rgba(8, 30, 66, .3)) }
.pin path:first-child { stroke: #FFF; stroke-width: 2 }
.pin g { fill: none; stroke: #FFF; stroke-width: 2; stroke-linecap: round; stroke-linejoin: round }
.pin.selected svg { transform: scale(1.35) }
.far .pin svg { transform: scale(.5) }
.far .pin.selected svg { transform: scale(.9) }
.own { box-sizing: border-box; border: 3px solid #FFF; border-radius: 50%; background: ${AppColors.appBlue};
  box-shadow: 0 0 0 8px rgba(69, 161, 255, .2), 0 1px 4px rgba(8, 30, 66, .4) }
.ring { display: flex; unicode-bidi: plaintext; justify-content: center; color: ${AppColors.outlineBlue}; font-size: 11px; opacity: .7; white-space: nowrap }
.place { display: flex; padding-top: 3px; justify-content: center; white-space: nowrap;
  color: ${AppColors.yps}; font-size: 12px;
  text-shadow: 0 0 2px #FFF, 0 0 2px #FFF, 0 0 3px #FFF }
`
