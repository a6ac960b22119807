import { useContext, useEffect, useEffectEvent, useRef } from 'react'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { useAppSelector } from '../../store/store'
import { CategoryList } from './CategoryList'
import { hasProCard } from './hasProCard'
import { ProArt } from './ProArt'

/** The offers for holders of a pro card. Others may look, and hear what they miss. */
export function ProOffers({ navigation }: { navigation: Pick<Navigation, 'navigate'> }) {
  const { say } = useContext(MessageContext)
  const { RudazaCardList, loading } = useAppSelector(({ rudazaCardList }) => rudazaCardList)
  const isTold = useRef(false)
  const tell = useEffectEvent(() => {
    if (loading || isTold.current) return
    isTold.current = true
    if (!hasProCard(RudazaCardList))
      say({ icon: 'Msg', title: t('Promotion.PopUpMsg'), text: t('Promotion.PopUpHint') })
  })
  useEffect(() => tell(), [loading])
  return <CategoryList navigation={navigation} isPro pictureOf={() => <ProArt />} />
}
