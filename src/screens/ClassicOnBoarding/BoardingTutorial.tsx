import ArrowRight from 'lucide/dist/esm/icons/arrow-right.mjs'
import Bill from 'lucide/dist/esm/icons/receipt-text.mjs'
import Card from 'lucide/dist/esm/icons/credit-card.mjs'
import Id from 'lucide/dist/esm/icons/id-card.mjs'
import Send from 'lucide/dist/esm/icons/send.mjs'
import Sparkles from 'lucide/dist/esm/icons/sparkles.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { AppColors } from '../../shared/colors'
import { ink } from '../../shared/theme'
import { AppText } from '../../shared/components/content/AppText'
import { Icon } from '../../shared/components/content/Icon'
import { Following, Pages, usePages } from '../../shared/components/content/Pages'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { ScreenHeight, ScreenWidth } from '../../shared/screen'
import { useLightStatusBar } from '../../shared/useLightStatusBar'

const slides = [
  { key: 'first', icon: Sparkles },
  { key: 'second', icon: Bill },
  { key: 'third', icon: Send },
  { key: 'fourth', icon: Card },
  { key: 'fifth', icon: Id },
] as const
const LAST = slides.length - 1
const W = ScreenWidth
const H = ScreenHeight

/** Tutorial. At its end it calls back the screen that opened it. */
export default function BoardingTutorial({ route }: ScreenProps<'BoardingTutorialShared'>) {
  const pages = usePages()
  useLightStatusBar()
  const [page, setPage] = useState(0)
  const skip = () => {
    if (page >= LAST) route.params?.onDoneScrolling?.()
    else pages.go(LAST)
    setPage(LAST)
  }
  return (
    <View style={styles.page}>
      <View style={styles.panel} />
      <Pages pages={pages} label="Rudaza" onRest={setPage}>
        {slides.map(({ key, icon }, i) => {
          const near = [i - 1, i, i + 1]
          const close = [i - 0.3, i, i + 0.3]
          return (
            <View key={key} style={styles.slide}>
              <Following pages={pages} at={near} scale={[0, 1, 0]} style={styles.art}>
                <Icon of={icon} size={W / 3} strokeWidth={1} color={AppColors.white} />
              </Following>
              <Following pages={pages} at={close} opacity={[0, 1, 0]} style={styles.texts}>
                <Following pages={pages} at={near} x={[0.1 * W, 0, -0.1 * W]}>
                  <AppText textAlign="center" role="heading" style={styles.heading}>
                    {t(`NewRegistration.Tutorial.${key}`)}
                  </AppText>
                </Following>
                <Following pages={pages} at={near} x={[0.7 * W, 0, -0.7 * W]}>
                  <AppText textAlign="center" style={styles.description}>
                    {t(`NewRegistration.Tutorial.${key}Line`)}
                  </AppText>
                </Following>
              </Following>
            </View>
          )
        })}
      </Pages>
      <View style={styles.pager}>
        {slides.map(({ key }) => (
          <View key={key} style={styles.cell}>
            <View style={styles.dot} />
          </View>
        ))}
        <Following
          pages={pages}
          at={[0, LAST]}
          x={[0, 30 * LAST]}
          style={[styles.cell, styles.here]}
        >
          <View style={[styles.dot, styles.dotHere]} />
        </Following>
      </View>
      <Touchable
        label={page < LAST ? undefined : t('General.done')}
        onPress={skip}
        style={styles.button}
      >
        {page < LAST ? (
          <AppText color={AppColors.white}>{t('General.Skip')}</AppText>
        ) : (
          <Icon of={ArrowRight} size={20} color={AppColors.white} mirrored />
        )}
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.secondaryBlack, overflow: 'hidden' },
  panel: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    height: 0.45 * H,
    borderTopStartRadius: 20,
    borderTopEndRadius: 20,
    backgroundColor: AppColors.white,
  },
  slide: { flex: 1, alignItems: 'center' },
  art: { marginTop: 0.1 * H, height: 0.45 * H, justifyContent: 'center' },
  texts: { paddingVertical: 40, alignItems: 'center' },
  heading: {
    marginHorizontal: 20,
    marginBottom: 15,
    fontSize: 22,
    fontWeight: '800',
    lineHeight: 33,
    letterSpacing: 3,
    textTransform: 'uppercase',
    color: AppColors.secondaryBlack,
  },
  description: { width: 0.8 * W, fontSize: 14, lineHeight: 24, color: ink.soft },
  pager: {
    position: 'absolute',
    left: 20,
    bottom: 40,
    height: 30,
    flexDirection: 'row',
    direction: 'ltr',
    pointerEvents: 'none',
  },
  cell: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
  here: { position: 'absolute', left: 0 },
  dot: {
    width: 9,
    height: 9,
    borderRadius: 5,
    backgroundColor: AppColors.paymentBorderColor,
    boxShadow: '0px 2px 4px rgba(51, 51, 51, 0.2)',
  },
  dotHere: { width: 12, height: 12, borderRadius: 6, backgroundColor: AppColors.appBlue },
  button: {
    position: 'absolute',
    right: 30,
    bottom: 40,
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.appBlue,
    boxShadow: '2px 2px 4px rgba(51, 51, 51, 0.3)',
  },
})
