import { useIsFocused } from '@react-navigation/core'
import { useEffect, useEffectEvent } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { isRTL, t } from '../../i18n'
import { preload } from '../../navigation/screens'
import type { ScreenProps } from '../../navigation/routes'
import { AppColors } from '../../shared/colors'
import { ink } from '../../shared/theme'
import { AppText } from '../../shared/components/content/AppText'
import { Following, Pages, usePages } from '../../shared/components/content/Pages'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { isMotionReduced } from '../../shared/motion'
import { ScreenHeight, ScreenWidth, scale } from '../../shared/screen'
import { useLanguageSwitch } from '../../shared/useLanguageSwitch'
import { useLightStatusBar } from '../../shared/useLightStatusBar'
import { MovingGradient } from '../../shared/components/motion/MovingGradient'
import { Hills } from '../../assets/svg/Hills'
import { PayArt } from './PayArt'
import { ShopArt } from './ShopArt'
import { TopupArt } from './TopupArt'

const slides = [
  { title: 'NewRegistration.TopupInLessThanOneMinute', Art: TopupArt },
  { title: 'NewRegistration.YourFavoriteWayToPay', Art: PayArt },
  {
    title: 'NewRegistration.ExperienceTheConvenienceAndJoyOfOnlineShopping',
    Art: ShopArt,
  },
] as const

/** Has screen readers pronounce the other language's name in that language. */
function otherLanguage() {
  const lang = isRTL() ? 'en' : 'ar'
  return Platform.select<object>({
    web: { lang },
    ios: { accessibilityLanguage: lang },
    default: {},
  })
}

const PERIOD = 9000
const W = ScreenWidth
const H = ScreenHeight
/** Too low for the pictures, such as a zoomed page. */
const isLow = H < 500

/** First screen on a phone where no holder is signed in. */
export default function OnBoardingScreen({ navigation }: ScreenProps<'OnBoarding'>) {
  const switchLanguage = useLanguageSwitch()
  useLightStatusBar()
  const pages = usePages()
  const advance = useEffectEvent(() => {
    if (!isMotionReduced()) pages.go((pages.current() + 1) % slides.length)
  })
  // The slides rest while another screen covers them.
  const isShown = useIsFocused()
  useEffect(() => {
    if (!isShown) return
    const turning = setInterval(advance, PERIOD)
    const loading = setTimeout(() => {
      preload('RegistrationFlow')
      preload('LoginStackScreen')
      preload('SearchPicker')
    }, 1000)
    return () => {
      clearInterval(turning)
      clearTimeout(loading)
    }
  }, [isShown])

  return (
    <View style={styles.page}>
      <View style={[StyleSheet.absoluteFill, styles.behind]}>
        <Following pages={pages} at={[0, 2]} x={[0, -2 * W]} style={styles.scene}>
          <Hills width={3 * W} height={H} />
        </Following>
        <MovingGradient colors={['rgb(10, 109, 180)', 'rgb(31, 32, 37)', 'rgb(70, 50, 143)']} />
      </View>

      <Pages pages={pages} label="Rudaza">
        {slides.map(({ title, Art }, index) => {
          const near = [index - 1, index, index + 1]
          return (
            <View key={title} style={styles.slide}>
              {!isLow && (
                <Following pages={pages} at={near} y={[W / 2, 0, -W / 2]} opacity={[0, 1, 0]}>
                  <Art />
                </Following>
              )}
              <Following
                pages={pages}
                at={near}
                y={[0.3 * W, 0, -0.3 * W]}
                trails
                style={styles.title}
              >
                <AppText
                  role="heading"
                  bold={false}
                  size="subtitle"
                  textAlign="center"
                  color={AppColors.white}
                >
                  {t(title)}
                </AppText>
              </Following>
            </View>
          )
        })}
      </Pages>

      <View style={[styles.segments, isRTL() && styles.fromTheLeft]}>
        {slides.map(({ title }, index) => (
          <Following
            key={title}
            pages={pages}
            at={[index - 1, index, index + 1]}
            opacity={[0.5, 1, 0.5]}
            style={styles.segment}
          />
        ))}
      </View>

      <Touchable onPress={() => void switchLanguage(isRTL() ? 'en' : 'ar')} style={styles.language}>
        <AppText size="title" color={AppColors.white} {...otherLanguage()}>
          {t('General.Languages')}
        </AppText>
      </Touchable>

      <View style={styles.bottom}>
        <VQButton
          type="solid"
          title={t('NewRegistration.GetStarted')}
          onPress={() => navigation.navigate('RegistrationFlow', { screen: 'Walkthrough' })}
        />
        <Touchable
          role="link"
          hitSlop={12}
          onPress={() => navigation.navigate('LoginStackScreen', { screen: 'WalletNumber' })}
          style={styles.login}
        >
          <AppText
            size="heading"
            textAlign="center"
            color={AppColors.white}
            style={styles.underlined}
          >
            {t('General.AlreadyHaveAnAccount')}
          </AppText>
        </Touchable>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ink.strong, overflow: 'hidden' },
  behind: { pointerEvents: 'none' },
  scene: { position: 'absolute', top: 0, left: 0 },
  slide: { flex: 1, justifyContent: 'flex-end', alignItems: 'center', paddingBottom: 0.4 * H },
  // Always two lines high, so that the pictures of all slides are aligned. The margin is smaller on small
  // phones, so that the picture doesn't reach the language button.
  title: { marginTop: H < 650 ? H / 24 : H / 10, marginHorizontal: isLow ? 20 : 50, minHeight: 60 },
  segments: {
    position: 'absolute',
    top: 0.08 * H,
    alignSelf: 'center',
    width: W - 40,
    paddingHorizontal: 20,
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'none',
  },
  // The slides run from left to right in both languages, so the segments do too.
  fromTheLeft: { flexDirection: 'row-reverse' },
  segment: { width: 0.177 * W, height: 8, borderRadius: 5, backgroundColor: AppColors.white },
  language: {
    position: 'absolute',
    top: 0.08 * H + 20,
    end: 40,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderWidth: 1,
    borderColor: AppColors.white,
    borderRadius: 10,
  },
  bottom: {
    position: 'absolute',
    bottom: isLow ? 16 : scale(100),
    start: 0,
    end: 0,
    alignItems: 'center',
  },
  login: { marginTop: H / 25 },
  underlined: { textDecorationLine: 'underline' },
})
