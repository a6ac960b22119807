import Check from 'lucide/dist/esm/icons/check.mjs'
import ChevronDown from 'lucide/dist/esm/icons/chevron-down.mjs'
import MapPin from 'lucide/dist/esm/icons/map-pin.mjs'
import X from 'lucide/dist/esm/icons/x.mjs'
import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { localized, t } from '../../i18n'
import { getLocationTypes } from '../../services/locations'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { Icon } from '../../shared/components/content/Icon'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { ScrollView } from '../../shared/components/pages/ScrollView'
import { ServerPicture } from '../../shared/components/content/ServerPicture'
import { Sheet } from '../../shared/components/popups/Sheet'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { VQTextField } from '../../shared/components/fields/VQTextField'
import { ScreenWidth } from '../../shared/screen'
import { ink, space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import type { City } from './cities'
import { serviceTypes, type NearbyFilterChoice } from './filterLocations'
import { NearbyCities } from './NearbyCities'

type Props = {
  visible: boolean
  onClose: () => void
  /** Called with the chosen filter, or null after a reset. */
  onButtonPress: (choice: NearbyFilterChoice | null) => void
}

const noFilter: NearbyFilterChoice = { service: [], type: [] }

const toggled = <Row,>(rows: Row[], row: Row) =>
  rows.includes(row) ? rows.filter((other) => other !== row) : [...rows, row]

/** Filter for the locations. It keeps the choice while the map's screen is open. */
export function NearbyPopup({ visible, onClose, onButtonPress }: Props) {
  const types = useAnswer(getLocationTypes)
  const [choice, setChoice] = useState(noFilter)
  const [isPickingCity, setPickingCity] = useState(false)

  const finish = (result: NearbyFilterChoice | null) => {
    setChoice(result ?? noFilter)
    onButtonPress(result)
    onClose()
  }
  const pickCity = (city?: City) => {
    setChoice({ ...choice, city })
    setPickingCity(false)
  }

  return (
    <>
      <Sheet
        visible={visible}
        onClose={onClose}
        label={t('NearBy.FilterBy')}
        height="90%"
        scrolls={false}
        style={styles.sheet}
        footer={
          <View style={styles.buttons}>
            <VQButton
              type="outline"
              width={ScreenWidth * 0.4}
              title={t('NearBy.ResetAll')}
              onPress={() => finish(null)}
            />
            <VQButton
              type="solid"
              width={ScreenWidth * 0.4}
              title={t('NearBy.Save')}
              onPress={() => finish(choice)}
            />
          </View>
        }
      >
        <View style={styles.header}>
          <AppText size="subtitle" color={ink.strong} role="heading">
            {t('NearBy.FilterBy')}:
          </AppText>
          <IconButton of={X} label={t('General.Close')} onPress={onClose} />
        </View>
        <ScrollView style={styles.scrolled} contentContainerStyle={styles.choices}>
          <View style={styles.city}>
            <VQTextField
              title={t('NearBy.City')}
              placeholder={t('NearBy.AllCities')}
              value={choice.city && localized(choice.city.title)}
              onPress={() => setPickingCity(true)}
              rightIcon={<Icon of={ChevronDown} size={20} color={ink.soft} />}
            />
          </View>
          <Heading>{t('NearBy.Type')}:</Heading>
          {types.trouble && (
            <VQButton
              type="clear"
              title={t('General.Retry')}
              disabled={types.isLoading}
              onPress={() => void types.reload()}
            />
          )}
          {types.data?.map((type) => (
            <Choice
              key={type.requestId}
              title={localized(type.name)}
              isChosen={choice.type.includes(type)}
              onPress={() => setChoice({ ...choice, type: toggled(choice.type, type) })}
              icon={<ServerPicture path={type.mainImage} icon={MapPin} style={styles.icon} />}
            />
          ))}
          <Heading>{t('NearBy.services')}:</Heading>
          {serviceTypes.map((service) => (
            <Choice
              key={service.value}
              title={t(`NearBy.${service.value}`)}
              isChosen={choice.service.includes(service)}
              onPress={() => setChoice({ ...choice, service: toggled(choice.service, service) })}
            />
          ))}
        </ScrollView>
      </Sheet>
      <NearbyCities visible={isPickingCity} onClose={pickCity} />
    </>
  )
}

const Heading = ({ children }: { children: ReactNode }) => (
  <AppText bold size="body" color={ink.strong} role="heading" mt={space.l} mb={space.xs}>
    {children}
  </AppText>
)

type ChoiceProps = { title: string; icon?: ReactNode; isChosen: boolean; onPress: () => void }

const Choice = ({ title, icon, isChosen, onPress }: ChoiceProps) => (
  <Touchable role="checkbox" aria-checked={isChosen} onPress={onPress} style={styles.row}>
    {icon}
    <AppText size="body" style={styles.fill}>
      {title}
    </AppText>
    {isChosen && <Icon of={Check} color={AppColors.appBlue} strokeWidth={2.5} />}
  </Touchable>
)

const styles = StyleSheet.create({
  fill: { flex: 1 },
  sheet: { flexGrow: 1 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  // As wide as the sheet, since scroll views would cut off the outline of a focused field.
  scrolled: { marginHorizontal: -space.xl },
  choices: { paddingHorizontal: space.xl },
  city: { marginTop: space.s },
  row: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    borderBottomWidth: 1,
    borderBottomColor: ink.hairline,
  },
  icon: { width: 24, height: 24, backgroundColor: 'transparent' },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
})
