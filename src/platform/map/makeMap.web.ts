import {
  circle,
  divIcon,
  latLng,
  latLngBounds,
  layerGroup,
  map as createMap,
  marker,
  tileLayer,
  type Marker,
} from 'leaflet'
import { t } from '../../i18n'
import { settings } from '../../settings'
import { AppColors } from '../../shared/colors'
import type { Drawing } from '../../shared/components/content/Icon'
import { isMotionReduced } from '../../shared/motion'
import { GetBoldFont } from '../../utils/fonts'
import type { Position } from '../location/types'
import { drawJordan } from './drawJordan'
import type { MapMarker } from './types'

const jordan = latLngBounds([28.4, 33.6], [34.2, 40.6])

const around = ({ latitude, longitude }: Position) =>
  latLngBounds([latitude - 0.05, longitude - 0.05], [latitude + 0.05, longitude + 0.05])

const svgOf = (drawing: Drawing) =>
  drawing
    .map(([tag, attributes]) => {
      const written = Object.entries(attributes).map(([name, value]) => `${name}="${value}"`)
      return `<${tag} ${written.join(' ')} />`
    })
    .join('')

const pinOf = ({ icon, color }: MapMarker) =>
  divIcon({
    className: 'pin',
    iconSize: [36, 44],
    iconAnchor: [18, 44],
    html: `<svg viewBox="0 0 36 44" aria-hidden="true">
      <path d="M18 43C11 34 2 27 2 17.5a16 16 0 0 1 32 0C34 27 25 34 18 43z" fill="${color}" />
      <g transform="translate(9 8.5) scale(.75)">${svgOf(icon)}</g></svg>`,
  })

type MapEvents = {
  pressMarker: (id: string) => void
  press: () => void
  move: (centre: Position) => void
}
export type DrawnMap = ReturnType<typeof makeMap>

export function makeMap(
  element: HTMLElement,
  focus: Position,
  { pressMarker, press, move }: MapEvents,
) {
  const map = createMap(element, {
    zoomControl: false,
    attributionControl: !!settings.MAP_TILES_URL,
    maxBounds: jordan,
    maxBoundsViscosity: 1,
    minZoom: 7,
    maxZoom: 18,
  }).fitBounds(around(focus))
  map.attributionControl?.setPrefix(false)
  element.style.fontFamily = GetBoldFont()
  if (settings.MAP_TILES_URL)
    tileLayer(settings.MAP_TILES_URL, { attribution: settings.MAP_TILES_CREDIT }).addTo(map)
  else drawJordan(map)

  let all: MapMarker[] = []
  let selected: string | undefined
  const drawn = new Map<string, Marker>()
  const positionLayer = layerGroup().addTo(map)

  const draw = (place: MapMarker) => {
    const { id, title, latitude, longitude } = place
    const pin = marker([latitude, longitude], { icon: pinOf(place), title, riseOnHover: true })
    const choose = () => {
      pressMarker(id)
      // Leaves room for the card that opens over the map with the place's details.
      map.panInside(pin.getLatLng(), { paddingTopLeft: [30, 130], paddingBottomRight: [30, 170] })
    }
    pin.on('click', choose)
    pin.on('keydown', ({ originalEvent }) => {
      if (['Enter', ' '].includes(originalEvent.key)) choose()
    })
    drawn.set(id, pin.addTo(map))
  }
  /** Draws only the markers in the visible area and a little around it. */
  const updateVisible = () => {
    const sight = map.getBounds().pad(0.2)
    for (const place of all) {
      const isInSight = sight.contains([place.latitude, place.longitude])
      const pin = drawn.get(place.id)
      if (isInSight && !pin) draw(place)
      if (!isInSight && pin) {
        pin.remove()
        drawn.delete(place.id)
      }
      if (isInSight) highlight(place.id)
    }
    element.classList.toggle('far', map.getZoom() < 10)
  }
  const highlight = (id: string) => {
    const pin = drawn.get(id)
    pin?.getElement()?.classList.toggle('selected', id === selected)
    pin?.setZIndexOffset(id === selected ? 1000 : 0)
  }
  map
    .on('moveend', () => {
      updateVisible()
      const { lat, lng } = map.getCenter()
      move({ latitude: lat, longitude: lng })
    })
    .on('click', press)

  // While another screen covers the map, it has no size and can't move. It moves once it is visible again.
  let target: Position | undefined
  let wasSeen = !!element.clientWidth
  const sizes = new ResizeObserver(() => {
    const isSeen = !!element.clientWidth
    if (isSeen && !wasSeen) {
      map.invalidateSize()
      if (target) map.fitBounds(around(target), { animate: false })
    }
    wasSeen = isSeen
  })
  sizes.observe(element)

  return {
    setMarkers(markers: MapMarker[]) {
      for (const pin of drawn.values()) pin.remove()
      drawn.clear()
      all = markers
      updateVisible()
    },
    select(id?: string) {
      selected = id
      for (const shown of drawn.keys()) highlight(shown)
    },
    setPosition(position?: Position) {
      positionLayer.clearLayers()
      if (!position) return
      const place = latLng(position.latitude, position.longitude)
      for (const kilometres of [1, 2, 5]) {
        const ring = circle(place, {
          radius: kilometres * 1000,
          interactive: false,
          weight: 1,
          color: AppColors.appBlue,
          opacity: 0.45,
          fillOpacity: 0.04,
        }).addTo(positionLayer)
        marker([ring.getBounds().getNorth(), place.lng], {
          interactive: false,
          keyboard: false,
          zIndexOffset: -1000,
          icon: divIcon({
            className: 'ring',
            iconSize: [0, 0],
            html: t('NearBy.Kilometres', { distance: kilometres }),
          }),
        }).addTo(positionLayer)
      }
      marker(place, {
        icon: divIcon({ className: 'own', iconSize: [20, 20] }),
        title: t('NearBy.YourLocation'),
        interactive: false,
        keyboard: false,
        zIndexOffset: -1000,
      }).addTo(positionLayer)
    },
    goTo(place: Position) {
      // The map shows only Jordan. It doesn't follow a holder who is abroad.
      if (!jordan.contains([place.latitude, place.longitude])) return
      target = place
      if (!element.clientWidth) return
      if (isMotionReduced()) map.fitBounds(around(place), { animate: false })
      else map.flyToBounds(around(place), { duration: 0.5 })
    },
    close() {
      sizes.disconnect()
      map.remove()
    },
  }
}
