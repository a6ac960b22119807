import MapPin from 'lucide/dist/esm/icons/map-pin.mjs'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { Position } from '../../platform/location/types'
import { Map } from '../../platform/map'
import { AppColors } from '../../shared/colors'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { AppText } from '../../shared/components/content/AppText'
import { Icon } from '../../shared/components/content/Icon'
import { Spinner } from '../../shared/components/motion/Spinner'
import { radius, raised, smooth, space } from '../../shared/theme'
import { useHasMap } from './useHasMap'

type Props = {
  place: Position
  /** The address at the phone's position is being loaded. */
  isFinding?: boolean
  /** Opens the full map. */
  onPress: () => void
}

const NONE: never[] = []

/**
 * A small map above the fields of an address, which opens `MapPicker`. Draws nothing where no map is
 * available.
 */
export function MapPreview({ place, isFinding, onPress }: Props) {
  const hasMap = useHasMap()
  if (hasMap === false) return
  return (
    <Touchable label={t('NewRegistration.ChooseLocation')} onPress={onPress} style={styles.map}>
      <View aria-hidden style={[StyleSheet.absoluteFill, styles.still]}>
        {hasMap && <Map focus={place} markers={NONE} onMarkerPress={() => {}} onPress={() => {}} />}
      </View>
      <View style={styles.label}>
        {isFinding ? (
          <Spinner size="small" color={AppColors.outlineBlue} />
        ) : (
          <Icon of={MapPin} size={18} color={AppColors.outlineBlue} />
        )}
        <AppText bold color={AppColors.outlineBlue}>
          {t(isFinding ? 'NewRegistration.FindingYou' : 'NewRegistration.ChooseLocation')}
        </AppText>
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  map: {
    height: 150,
    marginBottom: space.l,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    ...smooth(radius.card),
  },
  still: { pointerEvents: 'none', opacity: 0.75 },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingVertical: space.s,
    paddingHorizontal: space.l,
    borderRadius: radius.round,
    backgroundColor: AppColors.white,
    ...raised,
  },
})
