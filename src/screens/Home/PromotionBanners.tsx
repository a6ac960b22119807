import { useState } from 'react'
import { View } from 'react-native'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { BannerCarousel, BannerPlace } from '../../shared/components/content/BannerCarousel'
import { DisableView } from '../../shared/components/pages/DisableView'
import { Skeleton } from '../../shared/components/lists/Skeleton'
import { useAnswer } from '../../shared/useAnswer'
import { useCardApplication } from '../../shared/useCardApplication'
import { fetchAllBanares } from '../../store/contentSlices'
import { holderNow } from '../../store/store'
import { openTarget } from './openTarget'
import { serviceOf } from './serviceTable'

const CATEGORY = '637836417131746138'
const CREDIT_CARD = '638004954637055017'

/** Carousel of the home page's banners. Only the credit card banner can be pressed. */
export function PromotionBanners({ navigation }: { navigation: Navigation }) {
  const { data, isLoading } = useAnswer(fetchAllBanares)
  const banners = data?.filter(({ categoryRQid }) => categoryRQid === CATEGORY)
  const { press, popup } = useCreditCardBanner(navigation)
  if (!banners?.length)
    return !data && isLoading ? (
      <BannerPlace>
        <Skeleton style={{ flex: 1 }} />
      </BannerPlace>
    ) : null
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

function useCreditCardBanner(navigation: Navigation) {
  const [isNoticeShown, setNoticeShown] = useState(false)
  const { notice, target } = serviceOf('creditCard')
  const apply = useCardApplication(() => openTarget(navigation, target))
  const press = () => (holderNow().IsActive ? apply() : setNoticeShown(true))
  const popup = (
    <DisableView {...notice} visible={isNoticeShown} onClose={() => setNoticeShown(false)} />
  )
  return { press, popup }
}
