import ArrowLeft from 'lucide/dist/esm/icons/arrow-left.mjs'
import X from 'lucide/dist/esm/icons/x.mjs'
import { useEffect, useRef, type ComponentRef, type ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Mark, Wordmark } from '../../assets/svg/Logo'
import { t } from '../../i18n'
import { preload } from '../../navigation/screens'
import { useSafeAreaInsets } from '../../platform/safeArea'
import { AboveKeyboard } from '../../shared/components/pages/AboveKeyboard'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { BLUE_HEADER_RATIO, BlueHeader } from '../../shared/components/pages/BlueHeader'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { space } from '../../shared/theme'
import { useLightStatusBar } from '../../shared/useLightStatusBar'

type Props = {
  /** The way out is an arrow back or a cross. */
  onBack?: () => void
  onClose?: () => void
  children: ReactNode
  /** Stands at the bottom of the page. */
  footer?: ReactNode
}

/** The page of the wallet number and of the password. Its form stays in sight above the keyboard. */
export function LoginPage({ onBack, onClose, children, footer }: Props) {
  const { top } = useSafeAreaInsets()
  useLightStatusBar()
  // The home page loads while the holder types.
  useEffect(() => preload('HomeScreen'), [])
  const page = useRef<ComponentRef<typeof ScrollView>>(null)
  return (
    <AboveKeyboard style={styles.page}>
      <ScrollView
        ref={page}
        // Where the keyboard leaves little room, the form matters more than what stands above it.
        onLayout={({ nativeEvent: { layout } }) => {
          const y = top + layout.width / BLUE_HEADER_RATIO
          page.current?.scrollTo({ y, animated: false })
        }}
        contentContainerStyle={[styles.content, { paddingTop: top }]}
        keyboardShouldPersistTaps="handled"
        bounces={false}
      >
        <BlueHeader />
        <View style={styles.ground}>
          <View style={styles.top}>
            <IconButton
              of={onBack ? ArrowLeft : X}
              mirrored
              color={AppColors.white}
              label={t(onBack ? 'General.Back' : 'General.Close')}
              onPress={onBack ?? onClose}
            />
          </View>
          <View style={styles.brand}>
            <View role="img" aria-label="Rudaza" style={styles.logo}>
              <Mark size={44} onDark />
              <Wordmark height={26} color={AppColors.white} />
            </View>
            <AppText size="body" textAlign="center" color={AppColors.white} mt={space.m}>
              {t('Login.TheNumberOne')}
            </AppText>
          </View>
        </View>
        <View style={styles.form}>{children}</View>
        {footer}
      </ScrollView>
    </AboveKeyboard>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white },
  content: { flexGrow: 1, paddingBottom: space.xxl },
  ground: { aspectRatio: BLUE_HEADER_RATIO },
  top: { height: 56, paddingHorizontal: space.m, justifyContent: 'center' },
  brand: { height: 150, alignItems: 'center', justifyContent: 'center' },
  // The name is Latin, and its sign stands before it in Arabic too.
  logo: { direction: 'ltr', flexDirection: 'row', alignItems: 'center', gap: space.m },
  form: { flexGrow: 1, paddingTop: space.m, paddingHorizontal: space.xl },
})
