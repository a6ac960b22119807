import { View } from 'react-native'
import { t } from '../../../i18n'
import { dayText } from '../../../utils/dates'
import { DateField } from './DateField'

type Field = Pick<
  Parameters<typeof DateField>[0],
  'value' | 'onChange' | 'error' | 'description' | 'ref'
>
type Props = {
  from: Field
  to: Field
  /** The earliest day to choose. */
  minimum?: string
  /** Days to come can be chosen too. */
  hasFuture?: boolean
}

/** The first and the last day of a time. Neither can pass the other. */
export function DateRange({ from, to, minimum, hasFuture }: Props) {
  const last = hasFuture ? undefined : dayText(new Date())
  return (
    <View>
      <DateField
        title={t('cards.from')}
        minimum={minimum}
        maximum={to.value || last}
        buttonTitle={t('General.confirm')}
        {...from}
      />
      <DateField
        title={t('cards.to')}
        minimum={from.value || minimum}
        maximum={last}
        buttonTitle={t('General.confirm')}
        {...to}
      />
    </View>
  )
}
