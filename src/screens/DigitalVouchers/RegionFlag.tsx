import Globe from 'lucide/dist/esm/icons/globe.mjs'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { Icon } from '../../shared/components/content/Icon'
import { flagOf } from '../../utils/flags'
import { dataLookup } from './regions'

type Props = {
  /** The region's code. Unknown codes have no flag. */
  code?: string
  size?: number
}

export function RegionFlag({ code, size = 28 }: Props) {
  const region = dataLookup.find(({ id }) => id === code)
  if (!region) return null
  return (
    <View aria-hidden style={[styles.ground, { width: size, height: size }]}>
      {region.country ? (
        <AppText style={{ fontSize: size * 0.6, lineHeight: size }}>
          {flagOf(region.country)}
        </AppText>
      ) : (
        <Icon of={Globe} size={size * 0.6} color={AppColors.outlineBlue} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  ground: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 999,
    backgroundColor: AppColors.white,
  },
})
