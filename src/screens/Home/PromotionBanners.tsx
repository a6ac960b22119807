import { useIsFocused } from '@react-navigation/core'
import { useContext, useEffect, useEffectEvent, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { AppColors } from '../../shared/colors'
import { DisableView } from '../../shared/components/DisableView'
import { Dots } from '../../shared/components/Dots'
import { MessageContext } from '../../shared/components/MessageProvider'
import { Pages, usePages } from '../../shared/components/Pages'
import { Skeleton } from '../../shared/components/Skeleton'
import { Touchable } from '../../shared/components/Touchable'
import { messageOf } from '../../shared/messages'
import { isMotionReduced } from '../../shared/motion'
import { ScreenWidth } from '../../shared/screen'
import { serverImage } from '../../shared/serverImage'
import { radius, space } from '../../shared/theme'
import type { Banner } from '../../services/banners'
import { store, useAppSelector } from '../../store/store'
import { isSettled } from './isSettled'
import { openTarget } from './openTarget'
import { serviceOf } from './serviceTable'

const CATEGORY = '637836417131746138'
const CREDIT_CARD = '638004954637055017'
const PERIOD = 4000

/** The banners of the home page turn by themselves. One of them leads somewhere. */
export function PromotionBanners({ navigation }: { navigation: Navigation }) {
  const banares = useAppSelector((state) => state.banares)
  const banners = banares.banares.filter(({ categoryRQid }) => categoryRQid === CATEGORY)
  const { press, popup } = useCreditCardBanner(navigation)
  if (!banners.length) return isSettled(banares) ? null : <Skeleton style={styles.waiting} />
  return (
    <View>
      <Carousel banners={banners} onPress={press} />
      {popup}
    </View>
  )
}

type CarouselProps = { banners: Banner[]; onPress: () => void }

function Carousel({ banners, onPress }: CarouselProps) {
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
    // The first one stands behind the last again: the row goes on without turning back.
    if (page === length) pages.go(0, true)
    setCurrent(page % length)
  }
  return (
    <View
      style={styles.row}
      // Nothing turns away from under a finger, the mouse or the keyboard.
      onPointerEnter={() => setHeld(true)}
      onPointerLeave={() => setHeld(false)}
      onFocus={() => setHeld(true)}
      onBlur={() => setHeld(false)}
    >
      <Pages pages={pages} onRest={rest}>
        {(length > 1 ? [...banners, banners[0]!] : banners).map(
          ({ requestId, mainImage }, index) => {
            const image = <Image source={{ uri: serverImage(mainImage) }} style={styles.image} />
            return (
              <View key={index} aria-hidden={index === length} style={styles.page}>
                {requestId === CREDIT_CARD && index < length ? (
                  <Touchable label={t(serviceOf('creditCard').label)} onPress={onPress}>
                    {image}
                  </Touchable>
                ) : (
                  image
                )}
              </View>
            )
          },
        )}
      </Pages>
      <View style={styles.dots}>
        <Dots count={length} current={current} />
      </View>
    </View>
  )
}

/** What the store knows of the holder's request decides, without a call. */
function useCreditCardBanner(navigation: Navigation) {
  const { setMessage } = useContext(MessageContext)
  const [isNoticeShown, setNoticeShown] = useState(false)
  const { notice, target } = serviceOf('creditCard')

  function press() {
    const { userSettings, creditCardRequestInfo } = store.getState()
    const request = creditCardRequestInfo.CreditCardsRequestInfo
    if (!userSettings.UserSettings.IsActive) return setNoticeShown(true)
    if (!request || request.ccreqstatus === '2') return openTarget(navigation, target)
    const status = request.ccreqstatusDesc || t('General.PleaseTryAgain')
    setMessage(messageOf('waiting', t('CreditCards.PleaseCheck'), status))
  }
  const popup = (
    <DisableView
      {...notice}
      isModalVisible={isNoticeShown}
      toggleModal={() => setNoticeShown(false)}
    />
  )
  return { press, popup }
}

const WIDTH = ScreenWidth - 2 * space.xl
const HEIGHT = (WIDTH * 3) / 7

const styles = StyleSheet.create({
  waiting: { height: HEIGHT, marginHorizontal: space.xl },
  row: { height: HEIGHT },
  page: { flex: 1, paddingHorizontal: space.xl },
  image: {
    width: '100%',
    height: HEIGHT,
    borderRadius: radius.card,
    backgroundColor: AppColors.borderLightGray,
  },
  dots: { position: 'absolute', bottom: 10, start: 0, end: 0, pointerEvents: 'none' },
})
