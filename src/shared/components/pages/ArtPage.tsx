import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { useSafeAreaInsets } from '../../../platform/safeArea'
import { AppColors } from '../../colors'
import { BlueHeader } from './BlueHeader'
import { Heading } from '../content/Heading'
import { BackIcon } from '../content/Icon'
import { Touchable } from '../buttons/Touchable'
import { ScreenHeight } from '../../screen'
import { radius, space } from '../../theme'
import { useLightStatusBar } from '../../useLightStatusBar'

type Props = {
  title: string
  onBack?: () => void
  /** A picture on the upper edge of the panel. */
  logo?: ReactNode
  children: ReactNode
}

/** A white panel on a blue background with the title. */
export function ArtPage({ title, onBack, logo, children }: Props) {
  const { top } = useSafeAreaInsets()
  useLightStatusBar()
  return (
    <View style={styles.page}>
      <BlueHeader />
      <View style={[styles.top, { marginTop: top }]}>
        <View style={styles.side}>
          {onBack && (
            <Touchable label={t('General.Back')} onPress={onBack} style={styles.back}>
              <BackIcon color={AppColors.white} />
            </Touchable>
          )}
        </View>
        <Heading
          size="heading"
          numberOfLines={1}
          textAlign="center"
          color={AppColors.white}
          style={styles.title}
        >
          {title}
        </Heading>
        <View style={styles.side} />
      </View>
      <View style={[styles.panel, !!logo && styles.low]}>
        {logo && <View style={styles.logo}>{logo}</View>}
        {children}
      </View>
    </View>
  )
}

const LOGO = 100

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white },
  top: { height: 64, flexDirection: 'row', alignItems: 'center', paddingHorizontal: space.m },
  side: { width: 44 },
  back: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
  panel: {
    flex: 1,
    borderTopStartRadius: radius.sheet,
    borderTopEndRadius: radius.sheet,
    backgroundColor: AppColors.white,
  },
  // Low enough to keep the logo clear of the title.
  low: { marginTop: Math.max(ScreenHeight / 5.5 - 64, LOGO / 2 - 12), paddingTop: LOGO / 2 },
  logo: { position: 'absolute', top: -LOGO / 2, alignSelf: 'center', zIndex: 1 },
})
