import { useIsFocused } from '@react-navigation/core'
import { useEffect, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { t } from '../../i18n'
import { push } from '../../navigation/navigationRef'
import type { Payment } from '../../payments/descriptor'
import { outcomeOf } from '../../payments/outcomeOf'
import { sentPayments, type SentPayment } from '../../payments/sentPayments'
import { Announced } from '../../shared/components/content/Announced'
import { AppText } from '../../shared/components/content/AppText'
import { Panel } from '../../shared/components/content/Panel'
import { TextLink } from '../../shared/components/buttons/TextLink'
import { returns } from '../../shared/returns'
import { ink } from '../../shared/theme'

type Props = {
  /** The payment that the page itself shows. */
  isShown?: (payment: Payment) => boolean
  style?: StyleProp<ViewStyle>
}

/** Lists sent payments whose outcome the holder hasn't seen yet. */
export function UnansweredPayments({ isShown = () => false, style }: Props) {
  const [payments, setPayments] = useState<SentPayment[]>([])
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused) return
    const read = () => void sentPayments.unread().then(setPayments)
    read()
    // Other tabs send payments too.
    const stops = [sentPayments.onChange(read), returns.add(read)]
    return () => stops.forEach((stop) => stop())
  }, [isFocused])
  return payments
    .filter(({ payment }) => !isShown(payment))
    .map((sent) => (
      <Announced key={sent.messageId} isUrgent>
        <Panel isUrgent style={style}>
          <AppText size="label" color={ink.strong}>
            {outcomeOf(sent)}{' '}
            <TextLink onPress={() => push('PaymentScreen', { dataToProcess: sent.payment })}>
              {t('PaymentFlow.SeePayment')}
            </TextLink>
          </AppText>
        </Panel>
      </Announced>
    ))
}
