import { useContext, useEffect, useEffectEvent, useRef } from 'react'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import type { CardRecord } from '../../services/cards'
import type { Answered } from '../../shared/useAnswer'
import { CategoryList } from './CategoryList'
import { hasProCard } from './hasProCard'
import { ProArt } from './ProArt'

type Props = {
  navigation: Pick<Navigation, 'navigate'>
  cards: Answered<CardRecord[] | null>
}

/** The offers for holders of a pro card. Others can view them, and read that they need the card. */
export function ProOffers({ navigation, cards: { data, isLoading, trouble } }: Props) {
  const { say } = useContext(MessageContext)
  // The server refuses the list of cards to holders who have none.
  const cards = trouble?.outcome === 'refused' ? null : data
  const isMessageShown = useRef(false)
  const tell = useEffectEvent(() => {
    if (isLoading || cards === undefined || isMessageShown.current) return
    isMessageShown.current = true
    if (!hasProCard(cards))
      say({ icon: 'Msg', title: t('Promotion.PopUpMsg'), text: t('Promotion.PopUpHint') })
  })
  useEffect(() => tell(), [isLoading])
  return <CategoryList navigation={navigation} isPro pictureOf={() => <ProArt />} />
}
