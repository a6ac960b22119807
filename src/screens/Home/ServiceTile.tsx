import { StyleSheet, View, type ViewStyle } from 'react-native'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { Icon } from '../../shared/components/content/Icon'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { Spinner } from '../../shared/components/motion/Spinner'
import { ink, radius, smooth, space } from '../../shared/theme'
import { serviceOf, type ServiceName } from './serviceTable'
import { tones } from './tones'

type Props = {
  name: ServiceName
  width: ViewStyle['width']
  /** Shows a spinner while the server is asked whether the holder may use the service. */
  isBusy: boolean
  onPress: (name: ServiceName) => void
}

export function ServiceTile({ name, width, isBusy, onPress }: Props) {
  const { label, icon, tone } = serviceOf(name)
  const { ground, color } = tones[tone]
  return (
    <Touchable aria-busy={isBusy} onPress={() => onPress(name)} style={[styles.tile, { width }]}>
      <View style={[styles.ground, { backgroundColor: ground }]}>
        {isBusy ? <Spinner color={color} /> : <Icon of={icon} color={color} />}
      </View>
      <AppText size="note" numberOfLines={2} textAlign="center" color={ink.strong}>
        {t(label)}
      </AppText>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  tile: {
    height: 116,
    alignItems: 'center',
    gap: space.s,
    paddingTop: space.m,
    paddingHorizontal: space.xs,
    borderWidth: 1,
    borderColor: ink.hairline,
    backgroundColor: AppColors.white,
    ...smooth(radius.card),
  },
  ground: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
