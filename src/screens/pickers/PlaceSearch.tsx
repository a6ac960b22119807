import MapPin from 'lucide/dist/esm/icons/map-pin.mjs'
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { Position } from '../../platform/location/types'
import { GoogleLogService } from '../../services/GoogleLogService'
import { positionOf, searchPlaces, type FoundPlace } from '../../services/maps'
import { SearchBox } from '../../shared/components/fields/SearchBox'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { ListItem } from '../../shared/components/lists/ListItem'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { useStep } from '../../shared/useStep'

export type PlaceSearchParams = {
  /** Receives the chosen place before the screen closes. */
  selectRegionFromPlaces?: (place: Position & { locationName: string }) => void
}

/** Shorter texts have too many results. */
const MIN_LENGTH = 4
const DEBOUNCE = 300

/** Finds a place in Jordan by its name. */
export default function PlaceSearch({ navigation, route }: ScreenProps<'PlaceSearch'>) {
  const { selectRegionFromPlaces } = route.params ?? {}
  const { run } = useStep()
  const [typed, setTyped] = useState('')
  const [search, setSearch] = useState('')
  useEffect(() => {
    const timer = setTimeout(() => setSearch(typed.trim()), DEBOUNCE)
    return () => clearTimeout(timer)
  }, [typed])
  const isSearching = search.length >= MIN_LENGTH
  const found = useAnswer(searchPlaces, search, { isReady: isSearching })

  const pick = (place: FoundPlace) =>
    run(async ({ ask }) => {
      const position = await ask(positionOf(place))
      void GoogleLogService('Search....', JSON.stringify(place), 'MapSelection', 'PlaceSearch')
      return () => {
        selectRegionFromPlaces?.({ ...position, locationName: place.description })
        navigation.goBack()
      }
    })

  return (
    <BaseScreen>
      <TobNavBar title={t('General.Search')} />
      <SearchBox value={typed} onChange={setTyped} autoFocus style={styles.search} />
      <View style={styles.list}>
        {isSearching && (
          <AnswerList
            answer={found}
            search={search}
            keyOf={({ place_id }) => place_id}
            empty={{ icon: MapPin, title: t('General.NoMatches') }}
            renderRow={(place) => {
              const [name = '', ...rest] = place.description.split(/[,،]\s*/)
              return (
                <ListItem
                  icon={MapPin}
                  title={name}
                  description={rest.join(', ')}
                  onPress={() => void pick(place)}
                  style={styles.row}
                />
              )
            }}
          />
        )}
      </View>
    </BaseScreen>
  )
}

const styles = StyleSheet.create({
  search: { margin: space.l },
  list: { flex: 1 },
  row: { paddingHorizontal: space.l },
})
