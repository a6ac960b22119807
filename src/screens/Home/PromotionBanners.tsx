import { useContext, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { BANNER_HEIGHT, BannerCarousel } from '../../shared/components/content/BannerCarousel'
import { DisableView } from '../../shared/components/pages/DisableView'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { Skeleton } from '../../shared/components/lists/Skeleton'
import { space } from '../../shared/theme'
import { store, useAppSelector } from '../../store/store'
import { isSettled } from './isSettled'
import { openTarget } from './openTarget'
import { serviceOf } from './serviceTable'

const CATEGORY = '637836417131746138'
const CREDIT_CARD = '638004954637055017'

/** The banners of the home page turn by themselves. One of them leads somewhere. */
export function PromotionBanners({ navigation }: { navigation: Navigation }) {
  const banares = useAppSelector((state) => state.banares)
  const banners = banares.banares.filter(({ categoryRQid }) => categoryRQid === CATEGORY)
  const { press, popup } = useCreditCardBanner(navigation)
  if (!banners.length) return isSettled(banares) ? null : <Skeleton style={styles.waiting} />
  return (
    <View>
      <BannerCarousel
        banners={banners}
        actionOf={({ requestId }) =>
          requestId === CREDIT_CARD
            ? { label: t(serviceOf('creditCard').label), onPress: press }
            : undefined
        }
      />
      {popup}
    </View>
  )
}

/** What the store knows of the holder's request decides, without a call. */
function useCreditCardBanner(navigation: Navigation) {
  const { say } = useContext(MessageContext)
  const [isNoticeShown, setNoticeShown] = useState(false)
  const { notice, target } = serviceOf('creditCard')

  function press() {
    const { userSettings, creditCardRequestInfo } = store.getState()
    const request = creditCardRequestInfo.CreditCardsRequestInfo
    if (!userSettings.UserSettings.IsActive) return setNoticeShown(true)
    if (!request || request.ccreqstatus === '2') return openTarget(navigation, target)
    const status = request.ccreqstatusDesc || t('General.PleaseTryAgain')
    say({ icon: 'waiting', title: t('CreditCards.PleaseCheck'), text: status })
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

const styles = StyleSheet.create({
  waiting: { height: BANNER_HEIGHT, marginHorizontal: space.xl },
})
