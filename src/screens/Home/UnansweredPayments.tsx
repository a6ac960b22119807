import { useIsFocused } from '@react-navigation/core'
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { t } from '../../i18n'
import { navigate } from '../../navigation/navigationRef'
import { outcomeOf } from '../../payments/outcomeOf'
import { sentPayments, type SentPayment } from '../../payments/sentPayments'
import { Announced } from '../../shared/components/content/Announced'
import { AppText } from '../../shared/components/content/AppText'
import { Panel } from '../../shared/components/content/Panel'
import { TextLink } from '../../shared/components/buttons/TextLink'
import { ink, space } from '../../shared/theme'

/** Lists sent payments whose outcome the holder hasn't seen yet. */
export function UnansweredPayments() {
  const [payments, setPayments] = useState<SentPayment[]>([])
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused) return
    const read = () => void sentPayments.ofHolder().then(setPayments)
    read()
    return sentPayments.onChange(read)
  }, [isFocused])
  return payments.map((sent) => (
    <Announced key={sent.messageId} isUrgent>
      <Panel isUrgent style={styles.panel}>
        <AppText size="label" color={ink.strong}>
          {outcomeOf(sent)}{' '}
          <TextLink onPress={() => navigate('PaymentScreen', { dataToProcess: sent.payment })}>
            {t('PaymentFlow.SeePayment')}
          </TextLink>
        </AppText>
      </Panel>
    </Announced>
  ))
}

const styles = StyleSheet.create({ panel: { marginHorizontal: space.xl } })
