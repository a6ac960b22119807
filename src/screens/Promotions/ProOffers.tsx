import { useContext, useEffect, useEffectEvent, useRef } from 'react'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { useAnswer } from '../../shared/useAnswer'
import { allCards, fetchRudazaCardsList } from '../../store/cardSlices'
import { CategoryList } from './CategoryList'
import { hasProCard } from './hasProCard'
import { ProArt } from './ProArt'

/** The offers for holders of a pro card. Others may look, and hear what they miss. */
export function ProOffers({ navigation }: { navigation: Pick<Navigation, 'navigate'> }) {
  const { say } = useContext(MessageContext)
  const { data: cards, isLoading } = useAnswer(fetchRudazaCardsList, allCards)
  const isTold = useRef(false)
  const tell = useEffectEvent(() => {
    if (isLoading || cards === undefined || isTold.current) return
    isTold.current = true
    if (!hasProCard(cards))
      say({ icon: 'Msg', title: t('Promotion.PopUpMsg'), text: t('Promotion.PopUpHint') })
  })
  useEffect(() => tell(), [isLoading])
  return <CategoryList navigation={navigation} isPro pictureOf={() => <ProArt />} />
}
