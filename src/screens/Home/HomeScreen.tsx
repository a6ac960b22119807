import { useIsFocused } from '@react-navigation/core'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Navigation } from '../../navigation/routes'
import { preload } from '../../navigation/screens'
import { GetNotificationCount } from '../../services/announcements'
import { checkAppleWalletCard } from '../../session/checkAppleWalletCard'
import { ChangeLanguage } from '../../services/loginServices'
import { AppColors } from '../../shared/colors'
import { Guard } from '../../shared/components/pages/Guard'
import { ScrollPage, useScroll } from '../../shared/components/pages/ScrollPage'
import { Skeleton } from '../../shared/components/lists/Skeleton'
import { notificationPermissionNew } from '../../shared/permissions'
import { space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { useBalance } from '../../shared/useBalance'
import { fetchPromotionCategories } from '../../store/contentSlices'
import { holderNow, useAppDispatch } from '../../store/store'
import { loadBillers } from '../../shared/billers'
import { UnansweredPayments } from '../PaymentScreen/UnansweredPayments'
import { GeneralTempBasicWalletPopup } from './GeneralTempBasicWalletPopup'
import { FULL, HomeHeader, TRAVEL } from './HomeHeader'
import { ImagePopUp } from './ImagePopUp'
import { Partners } from './Partners'
import { PromotionBanners } from './PromotionBanners'
import { ServicesBox } from './ServicesBox'
import { StatePopupView } from './StatePopupView'
import { useDeepLinks } from './useDeepLinks'
import { useNews } from './useNews'
import { useServices } from './useServices'
import { useStatePopup } from './useStatePopup'
import { WhatsNew } from './WhatsNew'

/** One screen of each flow that holders open most. Its flow is preloaded. */
const frequent = [
  'TransferMoneySlackSlackScreen',
  'PaymentScreen',
  'BillersStackScreen',
  'RechargeStackScreen',
  'TransactionsHome',
  'EmptyCards',
  'PromotionsScreen',
  'Merchant',
  // Opened in the middle of forms, which would be lost if a release had removed its file by then.
  'SearchPicker',
] as const

/** Delays in milliseconds, after which the page has loaded its own data. */
const FLOWS_DELAY = 1500
const BILLERS_DELAY = 5000

/** Loads data and code that other screens need, once after the sign-in. */
function useHomeStart() {
  const dispatch = useAppDispatch()
  useEffect(() => {
    void notificationPermissionNew()
    void dispatch(fetchPromotionCategories())
    void checkAppleWalletCard()
    ChangeLanguage().catch(() => {})
    // Wait with the code of other flows and with long lists, so that they don't slow this page down.
    const timers = [
      setTimeout(() => frequent.forEach(preload), FLOWS_DELAY),
      setTimeout(() => loadBillers(dispatch), BILLERS_DELAY),
    ]
    return () => timers.forEach(clearTimeout)
  }, [dispatch])
}

/** Reloads the balance when the page is pulled down or scrolled to its top, but only every fourth time. */
function useRefresh() {
  const { reload } = useBalance({ onFocus: true })
  const refreshes = useRef(0)
  const [isRefreshing, setRefreshing] = useState(false)
  async function onRefresh() {
    if (isRefreshing || refreshes.current++ % 4) return
    if (!holderNow().isLoggedIn) return
    setRefreshing(true)
    await reload()
    setRefreshing(false)
  }
  return { isRefreshing, onRefresh: () => void onRefresh() }
}

/** First page after the sign-in. */
export function HomeScreen({ navigation }: { navigation: Navigation }) {
  const scroll = useScroll()
  const isFocused = useIsFocused()
  const state = useStatePopup()
  const [isWaitingShown, setWaitingShown] = useState(false)
  const { image, markSeen, card, hideCard } = useNews()
  const { press, asked, popups } = useServices(navigation, 'home')
  const { isRefreshing, onRefresh } = useRefresh()
  const notifications = useAnswer(GetNotificationCount, undefined, {
    onFocus: true,
    isListed: false,
  })
  useHomeStart()
  useDeepLinks(navigation, () => setWaitingShown(true))

  // Ignore actions that would replace this page with a new home page.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const { name = '', params } = (event.data.action.payload ?? {}) as {
          name?: string
          params?: { screen?: string }
        }
        if (`${name}/${params?.screen ?? ''}`.includes('HomeScreen')) event.preventDefault()
      }),
    [navigation],
  )

  return (
    <View style={styles.page}>
      <ScrollPage
        scroll={scroll}
        header={
          <HomeHeader
            scroll={scroll}
            notificationCount={notifications.data ?? '0'}
            navigation={navigation}
            onService={press}
          />
        }
        onRest={(top) => top === 0 && onRefresh()}
        onPull={onRefresh}
        pullBelow={FULL}
        isRefreshing={isRefreshing}
        snap={TRAVEL}
        contentStyle={styles.content}
      >
        <UnansweredPayments style={styles.sent} />
        <Guard>
          <ServicesBox navigation={navigation} asked={asked} onPress={press} />
        </Guard>
        {card === 'awaited' && <Skeleton style={styles.waiting} />}
        {card === 'shown' && <WhatsNew onButtonPress={hideCard} />}
        <Guard>
          <PromotionBanners navigation={navigation} />
        </Guard>
        <Guard>
          <Partners navigation={navigation} />
        </Guard>
      </ScrollPage>

      {popups}
      {state.popup && (
        <StatePopupView
          popup={state.popup}
          visible={state.isOpen && isFocused}
          onClose={state.close}
          navigation={navigation}
        />
      )}
      <GeneralTempBasicWalletPopup
        visible={isWaitingShown}
        onClose={() => setWaitingShown(false)}
      />
      {image && (
        // Announcements wait until the pop-up about the wallet's state is closed.
        <ImagePopUp
          IsShow={isFocused && !state.isOpen}
          Image={image.image}
          Id={image.id}
          Toggle={markSeen}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white },
  content: {
    paddingTop: space.xl,
    // The tab bar covers the end of the page.
    paddingBottom: 150,
    gap: space.xl + space.xs,
  },
  sent: { marginHorizontal: space.xl },
  waiting: { height: 128, marginHorizontal: space.xl },
})
