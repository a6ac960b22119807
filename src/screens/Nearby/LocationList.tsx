import MapPin from 'lucide/dist/esm/icons/map-pin.mjs'
import { useMemo } from 'react'
import { StyleSheet } from 'react-native'
import { localized, t } from '../../i18n'
import type { Position } from '../../platform/location/types'
import type { NearbyLocation } from '../../services/locations'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { AppText } from '../../shared/components/content/AppText'
import { ListItem } from '../../shared/components/lists/ListItem'
import { ServerPicture } from '../../shared/components/content/ServerPicture'
import { ink, space } from '../../shared/theme'
import type { Answered } from '../../shared/useAnswer'
import type { City } from './cities'
import { distanceText, placeName, sortByDistance } from './places'

type Props = {
  answer: Answered<NearbyLocation[]>
  locations: NearbyLocation[]
  position?: Position
  /** The city of the filter, whose locations come first. */
  city?: City
  onSelect: (location: NearbyLocation) => void
}

/** List view of the locations, sorted by distance. */
export function LocationList({ answer, locations, position, city, onSelect }: Props) {
  const origin = city?.location ?? position
  const sorted = useMemo(() => sortByDistance(locations, origin), [locations, origin])
  return (
    <AnswerList
      part={city?.name}
      answer={answer}
      // The map keeps the places from before a filter until others are found.
      rows={answer.data && sorted}
      keyOf={({ requestId }) => requestId}
      rowHeight={52}
      empty={{ icon: MapPin, title: t('NearBy.LocationNotFoundDesc') }}
      renderRow={(location) => (
        <ListItem
          title={placeName(location)}
          description={localized(location.address)}
          left={<ServerPicture path={location.mainImage} icon={MapPin} style={styles.picture} />}
          right={
            <AppText size="note" color={ink.soft}>
              {distanceText(location, position)}
            </AppText>
          }
          onPress={() => onSelect(location)}
          style={styles.row}
        />
      )}
    />
  )
}

const styles = StyleSheet.create({
  picture: { width: 44, height: 44, borderRadius: 12 },
  row: {
    marginHorizontal: space.xl,
    borderBottomWidth: 1,
    borderBottomColor: ink.hairline,
  },
})
