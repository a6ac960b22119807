import ArrowLeft from 'lucide/dist/esm/icons/arrow-left.mjs'
import X from 'lucide/dist/esm/icons/x.mjs'
import { useEffect, useRef, type ComponentRef, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Mark, Wordmark } from '../../assets/svg/Logo'
import { t } from '../../i18n'
import { preload } from '../../navigation/screens'
import { useSafeAreaInsets } from '../../platform/safeArea'
import { AboveKeyboard } from '../../shared/components/pages/AboveKeyboard'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { BLUE_HEADER_RATIO, BlueHeader } from '../../shared/components/pages/BlueHeader'
import { PageName } from '../../shared/components/content/Heading'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { ScrollView } from '../../shared/components/pages/ScrollView'
import { space } from '../../shared/theme'
import { useLightStatusBar } from '../../shared/useLightStatusBar'

type Props = {
  /** What the page is called for screen readers, since it shows the product's name instead. */
  name?: string
  /** Draws a back arrow. `onClose` draws a cross instead. */
  onBack?: () => void
  onClose?: () => void
  children: ReactNode
  footer?: ReactNode
}

/** Layout for the wallet number and the password. It keeps the form visible above the keyboard. */
export function LoginPage({
  name = t('Login.Login').trim(),
  onBack,
  onClose,
  children,
  footer,
}: Props) {
  const { top } = useSafeAreaInsets()
  useLightStatusBar()
  // Preload the home page while the holder types.
  useEffect(() => preload('HomeScreen'), [])
  const page = useRef<ComponentRef<typeof ScrollView>>(null)
  return (
    <AboveKeyboard style={styles.page}>
      <ScrollView
        ref={page}
        // When the keyboard shrinks the page, scroll past the header to the form.
        onLayout={({ nativeEvent: { layout } }) => {
          const y = top + layout.width / BLUE_HEADER_RATIO
          page.current?.scrollTo({ y, animated: false })
        }}
        contentContainerStyle={[styles.content, { paddingTop: top }]}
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
          <PageName>{name}</PageName>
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
  // The logo isn't mirrored in Arabic, since the name is in Latin letters.
  logo: { direction: 'ltr', flexDirection: 'row', alignItems: 'center', gap: space.m },
  form: { flexGrow: 1, paddingTop: space.m, paddingHorizontal: space.xl },
})
