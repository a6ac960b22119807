import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Platform, StyleSheet } from 'react-native'
import MapView, { Marker, type MapPressEvent } from 'react-native-maps'
import { isMotionReduced } from '../../shared/motion'
import { settings } from '../../settings'
import type { Position } from '../location/types'
import type { MapProps } from './types'

/** Without a Google Maps key in the build, a map crashes the app on Android. */
export const hasMap = Platform.OS === 'ios' || !!settings.GOOGLE_MAPS_KEY

const regionOf = ({ latitude, longitude }: Position) => ({
  latitude,
  longitude,
  latitudeDelta: 0.1,
  longitudeDelta: 0.1,
})

export function Map({
  focus,
  markers,
  selected,
  position,
  onMarkerPress,
  onPress,
  onMove,
}: MapProps) {
  const ref = useRef<MapView>(null)
  const [start] = useState(focus)
  const goToLocation = useEffectEvent(() =>
    ref.current?.animateToRegion(regionOf(focus), isMotionReduced() ? 0 : 500),
  )
  useEffect(() => goToLocation(), [focus, markers])

  return (
    <MapView
      ref={ref}
      style={StyleSheet.absoluteFill}
      initialRegion={regionOf(start)}
      showsUserLocation={!!position}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      onRegionChangeComplete={({ latitude, longitude }: Position) =>
        onMove?.({ latitude, longitude })
      }
      onPress={({ nativeEvent }: MapPressEvent) => {
        // iOS also calls this for a press on a marker.
        if (nativeEvent.action !== 'marker-press') onPress()
      }}
    >
      {markers.map(({ id, title, color, latitude, longitude }) => (
        <Marker
          key={id}
          coordinate={{ latitude, longitude }}
          title={title}
          pinColor={color}
          zIndex={id === selected ? 1 : 0}
          onPress={() => onMarkerPress(id)}
        />
      ))}
    </MapView>
  )
}
