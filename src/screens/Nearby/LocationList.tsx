import { useMemo } from 'react'
import { FlatList, Image, StyleSheet, View } from 'react-native'
import { localized } from '../../i18n'
import type { Position } from '../../platform/location/types'
import type { NearbyLocation } from '../../services/locations'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/AppText'
import { ListItem } from '../../shared/components/ListItem'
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
    <FlatList
      data={rows}
      keyExtractor={({ requestId }) => requestId}
      windowSize={7}
      role="list"
      style={styles.list}
      contentContainerStyle={styles.content}
      renderItem={({ item: location }) => (
        <View role="listitem">
          <ListItem
            title={localized(location.title)}
            description={localized(location.address)}
            left={
              <Image source={{ uri: serverImage(location.mainImage) }} style={styles.picture} />
            }
            right={
              <AppText fontSize={13} color={AppColors.textColor}>
                {distanceText(location, position)}
              </AppText>
            }
            onPress={() => onSelect(location)}
            style={styles.row}
          />
        </View>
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
