import List from 'lucide/dist/esm/icons/list.mjs'
import LocateFixed from 'lucide/dist/esm/icons/locate-fixed.mjs'
import MapIcon from 'lucide/dist/esm/icons/map.mjs'
import { useContext, useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import type { NearbyLocation } from '../../services/locations'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { Icon } from '../../shared/components/content/Icon'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { LostPart } from '../../shared/components/lists/LostPart'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { PermissionPlaceHolder } from '../../shared/components/pages/PermissionPlaceHolder'
import { ScrollView } from '../../shared/components/pages/ScrollView'
import { SearchFieldWithFilter } from '../../shared/components/fields/SearchFieldWithFilter'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { Spinner } from '../../shared/components/motion/Spinner'
import { locationPermission, permissionType } from '../../shared/permissions'
import { ink, raised, space } from '../../shared/theme'
import { useHasMap } from '../pickers/useHasMap'
import { LocationCard } from './LocationCard'
import { LocationList } from './LocationList'
import { NearbyPopup } from './NearbyPopup'
import { NearByMap } from './NearByMap'
import { useNearby } from './useNearby'

/** Map and list of agents, shops and cash machines. */
export default function NearBy({ navigation }: ScreenProps<'Nearby'>) {
  const { say } = useContext(MessageContext)
  const nearby = useNearby()
  const { answer, shown, focus, position, selected, setSelected } = nearby
  const [isGranted, setGranted] = useState<boolean>()
  const canDrawMap = useHasMap()
  const [isList, setList] = useState(false)
  const [isFiltering, setFiltering] = useState(false)
  const [listed, setListed] = useState<NearbyLocation>()
  const isMap = !isList && !!canDrawMap
  const isLost = isMap && !answer.isLoading && !!answer.trouble

  const onPermission = (answer: boolean) => {
    setGranted(answer)
    if (answer) void nearby.findPosition()
  }
  const start = useEffectEvent(async () => onPermission(await locationPermission()))
  useEffect(() => void start(), [])

  const search = (text: string) => {
    if (!text || nearby.find(text)) return
    say({
      icon: 'error',
      title: t('NearBy.LocationNotFound'),
      text: t('NearBy.LocationNotFoundDesc'),
    })
  }

  return (
    <BaseScreen>
      <TobNavBar
        title={t('NearBy.Home')}
        icon={
          isGranted && canDrawMap && <Icon of={isList ? MapIcon : List} color={AppColors.black} />
        }
        iconLabel={t(isList ? 'NearBy.Map' : 'NearBy.List')}
        onRightPress={() => setList(!isList)}
      />
      {isGranted === undefined && (
        <View style={styles.middle}>
          <AppText size="body" color={ink.soft}>
            {t('General.CheckingPermission')}
          </AppText>
        </View>
      )}
      {isGranted === false && (
        <ScrollView>
          <PermissionPlaceHolder
            permissionTypeValue={permissionType.LOCATION}
            onRefresh={onPermission}
            onDismiss={() => navigation.goBack()}
          />
        </ScrollView>
      )}
      {isGranted && (
        <View style={styles.body}>
          {isMap ? (
            <NearByMap
              focus={focus}
              locations={shown}
              selected={selected}
              position={position}
              onMarkerPress={setSelected}
              onPress={() => setSelected(undefined)}
            />
          ) : (
            <View style={[styles.list, selected && styles.overCard]}>
              <LocationList
                answer={answer}
                locations={shown}
                position={position}
                city={nearby.city}
                onSelect={(location) => {
                  setSelected(location)
                  setListed(location)
                }}
              />
            </View>
          )}
          <SearchFieldWithFilter
            onBlur={search}
            onFilterPress={() => setFiltering(true)}
            isFiltered={nearby.isFiltered}
            style={styles.search}
          />
          {isMap && answer.isLoading && (
            <View style={[styles.notice, styles.loading]}>
              <Spinner />
            </View>
          )}
          {isLost && (
            <View style={[styles.notice, styles.lost]}>
              <LostPart answer={answer} />
            </View>
          )}
          {position && isMap && !isLost && (
            <IconButton
              of={LocateFixed}
              size={20}
              label={t('NearBy.YourLocation')}
              onPress={nearby.showPosition}
              style={styles.own}
            />
          )}
          {selected && (
            <LocationCard
              key={selected.requestId}
              location={selected}
              position={position}
              takesFocus={selected === listed}
            />
          )}
        </View>
      )}
      <NearbyPopup
        visible={isFiltering}
        onClose={() => setFiltering(false)}
        onButtonPress={nearby.filter}
      />
    </BaseScreen>
  )
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  body: { flex: 1, overflow: 'hidden' },
  search: { position: 'absolute', top: space.m, width: '85%', alignSelf: 'center', ...raised },
  // Leaves room for the search field above and the location's card below.
  list: { flex: 1, paddingTop: 76 },
  overCard: { paddingBottom: 130 },
  notice: {
    position: 'absolute',
    top: 78,
    alignSelf: 'center',
    borderRadius: 20,
    backgroundColor: AppColors.white,
    ...raised,
  },
  loading: { padding: 10 },
  lost: { width: '85%', padding: space.l },
  own: {
    position: 'absolute',
    top: 76,
    end: space.l,
    width: 44,
    height: 44,
    borderRadius: 22,
    backgroundColor: AppColors.white,
    ...raised,
  },
})
