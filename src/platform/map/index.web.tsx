import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { t } from '../../i18n'
import { makeMap, type DrawnMap } from './makeMap'
import { mapStyle } from './mapStyle'
import type { Position } from '../location/types'
import type { MapProps } from './types'

export const hasMap = true

export function Map({
  focus,
  markers,
  selected,
  position,
  onMarkerPress,
  onPress,
  onMove,
}: MapProps) {
  const box = useRef<HTMLDivElement>(null)
  const [map, setMap] = useState<DrawnMap>()
  const pressMarker = useEffectEvent(onMarkerPress)
  const press = useEffectEvent(onPress)
  const move = useEffectEvent((centre: Position) => onMove?.(centre))
  const open = useEffectEvent(() => makeMap(box.current!, focus, { pressMarker, press, move }))

  useEffect(() => {
    const made = open()
    setMap(made)
    return () => made.close()
  }, [])
  useEffect(() => map?.setMarkers(markers), [map, markers])
  useEffect(() => map?.select(selected), [map, selected])
  useEffect(() => map?.setPosition(position), [map, position])
  useEffect(() => map?.goTo(focus), [map, focus, markers])

  return (
    <>
      <style href="map" precedence="default">
        {mapStyle}
      </style>
      <div
        ref={box}
        role="region"
        aria-label={t('NearBy.Map')}
        style={{ position: 'absolute', inset: 0 }}
      />
    </>
  )
}
