import { useMemo } from 'react'
import { Image, StyleSheet } from 'react-native'
import { localized } from '../../i18n'
import type { Position } from '../../platform/location/types'
import type { NearbyLocation } from '../../services/locations'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/AppText'
import { ListItem } from '../../shared/components/ListItem'
import { RowList } from '../../shared/components/RowList'
import { serverImage } from '../../shared/serverImage'
import { space } from '../../shared/theme'
import { distanceText, sortByDistance } from './places'

type Props = {
  locations: NearbyLocation[]
  position?: Position
  onSelect: (location: NearbyLocation) => void
}

/** The same locations without a map, the nearest first. */
export function LocationList({ locations, position, onSelect }: Props) {
  const rows = useMemo(() => sortByDistance(locations, position), [locations, position])
  return (
    <RowList
      rows={rows}
      style={styles.list}
      contentStyle={styles.content}
      renderRow={(location) => (
        <ListItem
          title={localized(location.title)}
          description={localized(location.address)}
          left={<Image source={{ uri: serverImage(location.mainImage) }} style={styles.picture} />}
          right={
            <AppText fontSize={13} color={AppColors.textColor}>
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
  list: { flex: 1 },
  // Room for the search above and the card below.
  content: { paddingTop: 76, paddingBottom: 140, paddingHorizontal: space.xl },
  picture: { width: 44, height: 44, borderRadius: 12 },
  row: { borderBottomWidth: 1, borderBottomColor: AppColors.lightBlueBorder },
})
