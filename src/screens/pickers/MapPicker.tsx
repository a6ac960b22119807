import MapPin from 'lucide/dist/esm/icons/map-pin.mjs'
import Search from 'lucide/dist/esm/icons/search.mjs'
import { useNavigation } from '@react-navigation/core'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import type { Position } from '../../platform/location/types'
import { Map } from '../../platform/map'
import { logAddress, mapSpans, type LookupSource } from '../../services/GoogleLogService'
import { addressAt, isInJordan, type PickedAddress } from '../../services/maps'
import { AppColors } from '../../shared/colors'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { AnnouncedText } from '../../shared/components/content/Announced'
import { AppText } from '../../shared/components/content/AppText'
import { Icon } from '../../shared/components/content/Icon'
import { searchStyles } from '../../shared/components/fields/SearchBox'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { Footer } from '../../shared/components/pages/Footer'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { ink, space } from '../../shared/theme'
import { useStep } from '../../shared/useStep'
import { useHasMap } from './useHasMap'

type Props = {
  /** Where the map opens. */
  start: Position
  /** The caller, for the log of accepted addresses. Without it nothing is logged. */
  asker?: LookupSource
  /** Receives a place in Jordan with its address. */
  onPicked: (position: Position, address: PickedAddress) => void
  onLeave: () => void
}

const NONE: never[] = []
const PIN = 44

/**
 * Picks an address by moving a map under a fixed pin. Where no map is available, the place is searched by
 * name.
 */
export function MapPicker({ start, asker, onPicked, onLeave }: Props) {
  const navigation = useNavigation<Navigation>()
  const { isBusy, run } = useStep()
  const hasMap = useHasMap()
  const [focus, setFocus] = useState(start)
  const [centre, setCentre] = useState(start)
  const [place, setPlace] = useState('')
  const [trouble, setTrouble] = useState('')

  const move = (position: Position) => {
    setCentre(position)
    setTrouble('')
  }
  const search = () =>
    navigation.navigate('PlaceSearch', {
      selectRegionFromPlaces: ({ locationName, ...position }) => {
        setPlace(locationName)
        setFocus(position)
        move(position)
      },
    })
  const confirm = () =>
    run(async ({ ask }) => {
      const nowhere = () => setTrouble(t('NewRegistration.MovePin'))
      const address = await ask(addressAt(centre), { onRefused: nowhere })
      if (!isInJordan(address)) return setTrouble(t('NewRegistration.JordanCountry'))
      if (!address.city) return nowhere()
      if (asker) logAddress(asker, centre, mapSpans.map, address)
      return () => onPicked(centre, { ...address, country: 'Jordan' })
    })

  return (
    <BaseScreen>
      <TobNavBar title={t('NewRegistration.EnterStreetAddress')} onBack={onLeave} />
      <Touchable
        label={[t('General.Search'), place].filter(Boolean).join(', ')}
        onPress={search}
        style={[searchStyles.box, styles.search]}
      >
        <Icon of={Search} size={20} color={ink.soft} />
        <AppText
          size="body"
          numberOfLines={1}
          color={place ? ink.strong : ink.muted}
          style={styles.place}
        >
          {place || t('General.Search')}
        </AppText>
      </Touchable>
      <View style={styles.map}>
        {hasMap && (
          <>
            <Map
              focus={focus}
              markers={NONE}
              onMarkerPress={() => {}}
              onPress={() => {}}
              onMove={move}
            />
            <View aria-hidden style={styles.pin}>
              <Icon of={MapPin} size={PIN} color={AppColors.white} fill={AppColors.outlineBlue} />
            </View>
          </>
        )}
      </View>
      <Footer>
        <AnnouncedText isUrgent textAlign="center" color={AppColors.errorRed}>
          {trouble}
        </AnnouncedText>
        <VQButton
          type="solid"
          title={t('NewRegistration.Confirm')}
          loading={isBusy}
          onPress={() => void confirm()}
        />
      </Footer>
    </BaseScreen>
  )
}

const styles = StyleSheet.create({
  search: { margin: space.l },
  place: { flex: 1, marginHorizontal: space.s },
  map: { flex: 1 },
  // The margin puts the pin's tip on the middle of the map.
  pin: {
    position: 'absolute',
    top: '50%',
    alignSelf: 'center',
    marginTop: -PIN,
    pointerEvents: 'none',
  },
})
