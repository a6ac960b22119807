import KeyRound from 'lucide/dist/esm/icons/key-round.mjs'
import { useState } from 'react'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { keyOf, type CardRecord } from '../../services/cards'
import { GetCreditCardDetails, unknownFigures } from '../../services/heldCreditCards'
import { Panel } from '../../shared/components/content/Panel'
import { ListItem } from '../../shared/components/lists/ListItem'
import { LostPart } from '../../shared/components/lists/LostPart'
import { lostOf, useAnswer } from '../../shared/useAnswer'
import { cardId } from '../../store/cardId'
import { CardLimits } from './CardLimits'
import { creditLimitMaxima, type Channel, type LimitPeriod } from './limits'
import { ManagePinCode } from './ManagePinCode'
import { CheckProgramID } from './programs'
import { useCardLimits } from './useCardLimits'
import type { CardStackRoutes } from './routes'

type Props = { card: CardRecord; navigation: Navigation<CardStackRoutes> }

/** PIN and spending limits of a credit card. */
export function ManageCreditCard({ card, navigation }: Props) {
  const figures = useAnswer(GetCreditCardDetails, keyOf(card))
  const [isPinShown, setPinShown] = useState(false)
  const [period, setPeriod] = useState<LimitPeriod>('1')
  const limits = useCardLimits(card, 'CreditCard')
  const lost = lostOf(figures, limits.risks, limits.contactless)
  const isWithoutMaxima = !figures.data && !!limits.risks.data
  const isAllowance = card.Program === CheckProgramID()
  const { creditLimit } = figures.data ?? unknownFigures
  const maximaOf = (channel: Channel) =>
    // The annual allowance can't be withdrawn at cash machines.
    creditLimitMaxima(isAllowance && channel === '3' ? 0 : creditLimit, channel)
  return (
    <>
      <Panel style={{ paddingVertical: 0 }}>
        <ListItem
          icon={KeyRound}
          title={t('CreditCards.ManagePIN')}
          onPress={() => setPinShown(true)}
        />
      </Panel>
      {lost && (
        <Panel>
          <LostPart answer={lost}>
            {t(isWithoutMaxima ? 'cards.MaximaUnknown' : 'General.MayBeIncomplete')}
          </LostPart>
        </Panel>
      )}
      <CardLimits
        limits={limits}
        kind="CreditCard"
        maximaOf={maximaOf}
        isUsable
        period={period}
        onPeriod={setPeriod}
      />
      <ManagePinCode
        visible={isPinShown}
        onClose={() => setPinShown(false)}
        card={{ kind: 'CreditCard', id: cardId(card) }}
        navigation={navigation}
      />
    </>
  )
}
