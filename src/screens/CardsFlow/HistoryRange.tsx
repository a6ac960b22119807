import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import { AppText } from '../../shared/components/content/AppText'
import { DateField } from '../../shared/components/fields/DateField'
import { ink, space } from '../../shared/theme'
import { dayText, jordanNow } from '../../utils/dates'

export type Range = { from: string; to: string }

/** The range before another one is chosen. Not kept in a state: a page may stay open for days. */
export const lastMonth = (): Range => ({
  from: dayText(jordanNow().subtract(1, 'month')),
  to: dayText(jordanNow()),
})

/** Fields for the first and last day of a card's history. */
export const HistoryRange = ({
  range: { from, to },
  onChange,
}: {
  range: Range
  onChange: (range: Range) => void
}) => (
  <>
    <AppText size="body" color={ink.strong} style={styles.inset}>
      {t('cards.filter')}
    </AppText>
    <View style={styles.range}>
      <View style={styles.day}>
        <DateField
          title={t('cards.from')}
          value={from}
          maximum={to}
          buttonTitle={t('General.confirm')}
          onChange={(day) => onChange({ from: day || from, to })}
        />
      </View>
      <View style={styles.day}>
        <DateField
          title={t('cards.to')}
          value={to}
          minimum={from}
          buttonTitle={t('General.confirm')}
          onChange={(day) => onChange({ from, to: day || to })}
        />
      </View>
    </View>
  </>
)

const styles = StyleSheet.create({
  inset: { marginBottom: space.s },
  range: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.xl },
  // The least width that shows a whole date. On narrow phones the fields stand one below the other.
  day: { flexGrow: 1, flexBasis: 165 },
})
