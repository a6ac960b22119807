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

/** The offers for holders of a pro card. Others may look, and hear what they miss. */
export function ProOffers({ navigation, cards: { data, isLoading, trouble } }: Props) {
  const { say } = useContext(MessageContext)
  // Who has no cards is refused their list.
  const cards = trouble?.outcome === 'refused' ? null : data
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
