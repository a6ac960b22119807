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
export function ProOffers({ navigation, cards }: Props) {
  const { say } = useContext(MessageContext)
  const isPro = hasProCard(cards)
  const isChecked = useRef(false)
  const tell = useEffectEvent(() => {
    if (isPro === undefined || isChecked.current) return
    isChecked.current = true
    if (!isPro) say({ icon: 'Msg', title: t('Promotion.PopUpMsg'), text: t('Promotion.PopUpHint') })
  })
  useEffect(() => tell(), [isPro])
  return <CategoryList navigation={navigation} isPro pictureOf={() => <ProArt />} />
}
