import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { AppColors } from '../colors'
import { IconButton } from '../components/buttons/IconButton'
import { Heading } from '../components/content/Heading'
import { AppStatusBar } from '../components/pages/AppStatusBar'
import { ink, space } from '../theme'
import { useLightStatusBar } from '../useLightStatusBar'
import ArrowLeft from 'lucide/dist/esm/icons/arrow-left.mjs'
import { ScrollView } from '../components/pages/ScrollView'

type Props = {
  title?: string
  onLeave?: () => void
  children: ReactNode
}

/** The dark page on which the camera and its photos are shown. */
export function CapturePage({ title, onLeave, children }: Props) {
  useLightStatusBar()
  return (
    <View style={styles.page}>
      <AppStatusBar backgroundColor={ink.strong} />
      <View style={styles.top}>
        {onLeave && (
          <IconButton
            of={ArrowLeft}
            mirrored
            color={AppColors.white}
            label={t('General.Back')}
            onPress={onLeave}
          />
        )}
      </View>
      <ScrollView contentContainerStyle={styles.content}>
        {!!title && (
          <Heading isPage color={AppColors.white} textAlign="center">
            {title}
          </Heading>
        )}
        {children}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.strong },
  top: { height: 56, paddingHorizontal: space.m, justifyContent: 'center' },
  content: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: space.xl,
    paddingTop: space.s,
    paddingHorizontal: space.xl,
    paddingBottom: space.xxl,
  },
})
