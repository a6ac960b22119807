import { useState } from 'react'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { CVV_LENGTH } from '../../services/cards'
import { CodeEntry } from '../../shared/components/fields/CodeEntry'
import { ChangeCardPin } from './ChangeCardPin'
import type { CardStackRoutes } from './routes'

/**
 * Changes a card's PIN: asks for the CVV, then for the new PIN. Both steps share one screen, so that the
 * CVV never becomes a route parameter.
 */
export default function CheckCVV({
  navigation,
  route,
}: ScreenProps<'CheckCVV' | 'CheckCVVCredit', CardStackRoutes>) {
  const [CVV2, setCVV] = useState('')
  const [isTyped, setTyped] = useState(false)
  const back = () => {
    setCVV('')
    setTyped(false)
  }
  return isTyped ? (
    <ChangeCardPin CVV2={CVV2} card={route.params} onBack={back} navigation={navigation} />
  ) : (
    <CodeEntry
      title={t('CreditCards.ChangePin')}
      heading={t('cards.AddcardCVV')}
      text={t('CreditCards.insertPin')}
      length={CVV_LENGTH}
      code={CVV2}
      onChange={(next) => {
        setCVV(next)
        if (next.length === CVV_LENGTH) setTyped(true)
      }}
    />
  )
}
