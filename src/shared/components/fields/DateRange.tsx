import { View } from 'react-native'
import { t } from '../../../i18n'
import { dayText, jordanNow } from '../../../utils/dates'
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
  /** Allows future days. */
  hasFuture?: boolean
}

/** The first and last day of a period. The first can't be after the last. */
export function DateRange({ from, to, minimum, hasFuture }: Props) {
  const last = hasFuture ? undefined : dayText(jordanNow())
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
