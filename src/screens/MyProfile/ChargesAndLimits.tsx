import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { isRTL, localized, t } from '../../i18n'
import { ChangeAndLimits, type ChargeLimitItem } from '../../services/chargeLimits'
import { mapAnswer } from '../../services/core/answer'
import { AppColors } from '../../shared/colors'
import { FilterButtons } from '../../shared/components/choices/FilterButtons'
import { AppText } from '../../shared/components/content/AppText'
import { Panel } from '../../shared/components/content/Panel'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { ink, space } from '../../shared/theme'
import { useAnswer } from '../../shared/useAnswer'
import { useAppSelector } from '../../store/store'

const levels = { '1': 'first', '2': 'second', '3': 'third', '4': 'fourth' } as const
const periods = ['Per Transaction', 'Per Day', 'Per Month'] as const
const periodNames = {
  'Per Transaction': 'profile.PerTransaction',
  'Per Day': 'profile.PerDay',
  'Per Month': 'profile.PerMonth',
} as const

type List = 'localTransaction' | 'internationalTransaction' | 'charges'

/** Loads the rows of one list for the holder's limit profile. */
const rowsOf = async ({ list, level }: { list: List; level: string }) =>
  mapAnswer(await ChangeAndLimits(), (table) => {
    const member = levels[level as keyof typeof levels]
    return member ? table[member][list].filter(({ isDeleted }) => !isDeleted) : []
  })

/** Formats an amount as "JOD 250". Other texts are returned unchanged. */
function amountText(amount: string) {
  if (!(Number(amount) > 0)) return amount
  return (isRTL() ? amount + t('currency') : t('currency') + amount).trim()
}

const page = (list: List, title: () => string) =>
  function ChargesAndLimits() {
    const level = useAppSelector((state) => state.userSettings.UserSettings.ProfileLevel) ?? ''
    const answer = useAnswer(rowsOf, { list, level })
    const [period, setPeriod] = useState<(typeof periods)[number]>(periods[0])
    const isCharges = list === 'charges'
    const rows = answer.data?.filter((row) =>
      isCharges ? row.type === 'Charges' : row.limits === period,
    )
    // The server sends these rows in reverse order.
    if (list === 'localTransaction' && period === 'Per Transaction') rows?.reverse()
    return (
      <BaseScreen>
        <TobNavBar title={title()} />
        {!isCharges && (
          <View style={styles.periods}>
            <FilterButtons
              buttons={periods.map((id) => ({ id, text: t(periodNames[id]) }))}
              picked={period}
              onPick={setPeriod}
            />
          </View>
        )}
        <AnswerList
          answer={{ ...answer, data: rows }}
          keyOf={(row, index) => `${index} ${row.title.english}`}
          renderRow={(row) => <Row row={row} hasAmount={!isCharges} />}
          empty={{ icon: ReceiptText, title: title() }}
        />
      </BaseScreen>
    )
  }

const Row = ({ row, hasAmount }: { row: ChargeLimitItem; hasAmount: boolean }) => (
  <Panel style={styles.card}>
    <AppText bold color={ink.strong}>
      {localized(row.title)}
    </AppText>
    <View style={styles.line}>
      <AppText size="label" color={ink.soft} style={{ flex: 1 }}>
        {localized(row.desc)}
      </AppText>
      {hasAmount && <AppText bold>{amountText(row.amount)}</AppText>}
    </View>
    {!!localized(row.hint) && (
      <AppText size="note" color={AppColors.errorRed}>
        {localized(row.hint)}
      </AppText>
    )}
  </Panel>
)

const styles = StyleSheet.create({
  periods: { paddingTop: space.l },
  card: { marginHorizontal: space.xl, marginTop: space.m, gap: space.xs },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.m },
})

export const ChargeAndLimitsLocal = page('localTransaction', () => t('profile.localTransaction'))
export const ChargeAndLimitsInternational = page('internationalTransaction', () =>
  t('profile.InternationalTransactoin'),
)
export const ChargeAndLimitsCharges = page('charges', () => t('profile.Charges'))
