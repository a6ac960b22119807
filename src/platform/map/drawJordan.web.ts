import { circle, divIcon, layerGroup, marker, polygon, polyline, type Map } from 'leaflet'
import { isRTL } from '../../i18n'
import jordan from './jordan.json'
import { places } from './places'

const pointsOf = (line: string) =>
  line.split(' ').map((point) => point.split(',').map(Number) as [number, number])

const shared = { interactive: false, smoothFactor: 0.7 }

/**
 * Draws the country, its governorates, main roads and towns. Used when the build has no server for map
 * tiles. The outlines come from Natural Earth and are in the public domain.
 */
export function drawJordan(map: Map) {
  const below = map.createPane('below')
  below.style.zIndex = '250'
  const area = (line: string, fillColor: string) =>
    polygon(pointsOf(line), { ...shared, pane: 'below', stroke: false, fillOpacity: 1, fillColor })

  for (const land of jordan.land) area(land, '#F1F4F9').addTo(map)
  area(jordan.country, '#F8FAFD')
    .setStyle({ stroke: true, color: '#9DB4D6', weight: 1.5 })
    .addTo(map)
  // Towns are blurred, darker areas.
  const towns = map.createPane('towns')
  towns.style.zIndex = '260'
  towns.style.filter = 'blur(16px)'
  for (const [, , latitude, longitude, zoom] of places)
    circle([latitude, longitude], {
      ...shared,
      pane: 'towns',
      stroke: false,
      fillOpacity: 1,
      fillColor: '#DFE9F6',
      radius: zoom === 0 ? 2600 : 1900,
    }).addTo(map)
  for (const lake of jordan.lakes) area(lake, '#CFE5FB').addTo(map)
  for (const border of jordan.governorates)
    polyline(pointsOf(border), {
      ...shared,
      pane: 'below',
      color: '#C5D3E8',
      weight: 1,
      dashArray: '4 4',
    }).addTo(map)

  const roads = layerGroup(
    jordan.roads.map((road) =>
      polyline(pointsOf(road), { ...shared, pane: 'below', color: '#FFDFA6', weight: 2.5 }),
    ),
  )
  map.createPane('names').style.zIndex = '270'
  const names = places.map(([english, arabic, latitude, longitude, zoom]) => ({
    zoom,
    name: marker([latitude, longitude], {
      pane: 'names',
      interactive: false,
      keyboard: false,
      icon: divIcon({ className: 'place', iconSize: [0, 0], html: isRTL() ? arabic : english }),
    }),
  }))

  const updateDetail = () => {
    const zoom = map.getZoom()
    // The roads are straight lines between towns, which would be wrong at street level.
    if (zoom < 14) roads.addTo(map)
    else roads.remove()
    for (const place of names)
      if (zoom >= place.zoom) place.name.addTo(map)
      else place.name.remove()
  }
  map.on('zoomend', updateDetail)
  updateDetail()
}
