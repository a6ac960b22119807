import { View } from 'react-native'
import { t } from '../../i18n'
import { dayText } from '../../utils/dates'
import { DateField } from './DateField'

type Field = Pick<
  Parameters<typeof DateField>[0],
  'name' | 'value' | 'onChange' | 'error' | 'description' | 'ref'
>
type Props = {
  from: Field
  to: Field
  /** The earliest day to choose. */
  minimum?: string
}

/** The first and the last day of a time gone by. Neither can pass the other. */
export function DateRange({ from, to, minimum }: Props) {
  const today = dayText(new Date())
  return (
    <View>
      <DateField
        title={t('cards.from')}
        minimum={minimum}
        maximum={to.value || today}
        buttonTitle={t('General.confirm')}
        {...from}
      />
      <DateField
        title={t('cards.to')}
        minimum={from.value || minimum}
        maximum={today}
        buttonTitle={t('General.confirm')}
        {...to}
      />
    </View>
  )
}
