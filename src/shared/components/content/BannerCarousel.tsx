import { useIsFocused } from '@react-navigation/core'
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import type { Banner } from '../../../services/banners'
import { AppColors } from '../../colors'
import { isMotionReduced } from '../../motion'
import { serverImage } from '../../serverImage'
import { radius, space } from '../../theme'
import { Dots } from './Dots'
import { Pages, usePages } from './Pages'
import { Touchable } from '../buttons/Touchable'

const PERIOD = 4000

type Props = {
  banners: Banner[]
  /** The name and action of a banner that can be pressed. */
  actionOf?: (banner: Banner) => { label: string; onPress: () => void } | undefined
}

/** Banners that advance automatically. */
export function BannerCarousel({ banners, actionOf }: Props) {
  const pages = usePages()
  const [current, setCurrent] = useState(0)
  const isFocused = useIsFocused()
  const [isHeld, setHeld] = useState(false)
  const { length } = banners
  const turn = useEffectEvent(() => pages.go(pages.current() + 1))
  useEffect(() => {
    if (!isFocused || isHeld || length < 2 || isMotionReduced()) return
    const timer = setInterval(turn, PERIOD)
    return () => clearInterval(timer)
  }, [isFocused, isHeld, length, current])

  const rest = (page: number) => {
    // The first banner is repeated after the last, so that the row wraps around without scrolling back.
    if (page === length) pages.go(0, true)
    setCurrent(page % length)
  }
  return (
    <View
      // The banners stop while a finger, the mouse or the keyboard focus is on them.
      onPointerEnter={() => setHeld(true)}
      onPointerLeave={() => setHeld(false)}
      onFocus={() => setHeld(true)}
      onBlur={() => setHeld(false)}
    >
      {/* Gives the row its height, since the pages lie over it. */}
      <BannerPlace />
      <Pages pages={pages} label={t('Promotion.Home')} onRest={rest}>
        {(length > 1 ? [...banners, banners[0]!] : banners).map((banner, index) => {
          const image = (
            <Image source={{ uri: serverImage(banner.mainImage) }} style={styles.image} />
          )
          const action = index < length ? actionOf?.(banner) : undefined
          return (
            <View key={index} aria-hidden={index === length} style={styles.page}>
              {action ? <Touchable {...action}>{image}</Touchable> : image}
            </View>
          )
        })}
      </Pages>
      <View style={styles.dots}>
        <Dots count={length} current={current} />
      </View>
    </View>
  )
}

/** As high as a banner. The sides are padding, since Safari would count a margin as width. */
export const BannerPlace = ({ children }: { children?: ReactNode }) => (
  <View style={styles.sides}>
    <View style={styles.place}>{children}</View>
  </View>
)

const sides = { paddingHorizontal: space.xl }
const place = { aspectRatio: 7 / 3 }

const styles = StyleSheet.create({
  sides,
  place,
  page: { flex: 1, ...sides },
  image: {
    width: '100%',
    ...place,
    borderRadius: radius.card,
    backgroundColor: AppColors.borderLightGray,
  },
  dots: { position: 'absolute', bottom: 10, start: 0, end: 0, pointerEvents: 'none' },
})
