import FileDown from 'lucide/dist/esm/icons/file-down.mjs'
import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { t } from '../../i18n'
import { navigate } from '../../navigation/navigationRef'
import { GetTransactionHistory, ReportPeriod } from '../../services/spending'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { AppText } from '../../shared/components/content/AppText'
import { FilterButtons } from '../../shared/components/choices/FilterButtons'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { Footer } from '../../shared/components/pages/Footer'
import { ink, space } from '../../shared/theme'
import { useLive } from '../../shared/live'
import { answered, mapAnswered, useAnswer } from '../../shared/useAnswer'
import { DetailRow } from './DetailRow'
import { daysOf, rangeLabel } from './periods'
import { useStatement } from './useStatement'

/** The transactions of a period, with a button that creates a statement file. */
export function StatementOfAccount() {
  const [period, setPeriod] = useState<ReportPeriod>(ReportPeriod.Today)
  const [custom, setCustom] = useState<[string, string]>()
  const [isEmptyStatement, setEmptyStatement] = useState(false)
  const isCustom = period === ReportPeriod.Custom
  const { request, isBusy } = useStatement()
  const report = useAnswer(GetTransactionHistory, period, { isReady: !isCustom })
  const answer = isCustom ? answered([]) : mapAnswered(report, ({ all }) => all)
  const list = useLive(answer)

  // Statements from this page are always in English.
  const download = ([fromDate, toDate]: [string, string]) =>
    request({ fromDate, toDate, languageID: '1' }, () => setEmptyStatement(true))
  const chooseDays = () =>
    navigate('FilterStatementOfAccount', {
      onItemSelected(...days) {
        setCustom(days)
        setEmptyStatement(false)
        void download(days)
      },
    })
  function pick(next: ReportPeriod) {
    setCustom(undefined)
    setEmptyStatement(false)
    if (next === ReportPeriod.Custom) chooseDays()
    else if (next === period) void answer.reload()
    setPeriod(next)
  }

  const otherDays = (
    <VQButton type="outline" title={t('Transactions.SelectDate')} onPress={chooseDays} />
  )
  const days = isCustom ? custom : daysOf(period)
  return (
    <>
      <FilterButtons
        buttons={[
          { id: ReportPeriod.Today, text: t('Transactions.Today') },
          { id: ReportPeriod.ThisWeek, text: t('Transactions.ThisWeek') },
          { id: ReportPeriod.ThisMonth, text: t('Transactions.ThisMonth') },
          { id: ReportPeriod.Custom, text: t('Transactions.Custom') },
        ]}
        picked={period}
        onPick={pick}
      />
      <AppText bold color={ink.strong} style={styles.range}>
        {days && rangeLabel(days)}
      </AppText>
      <AnswerList
        key={period}
        answer={answer}
        isRefusalEmpty
        rowHeight={48}
        keyOf={({ ID }, index) => `${ID} ${index}`}
        renderRow={(row) => <DetailRow row={row} period={period} list={list} />}
        empty={
          isCustom && !isEmptyStatement
            ? { icon: FileDown, title: t('Transactions.SelectStatementDate'), action: otherDays }
            : {
                icon: ReceiptText,
                title: t('Transactions.NoTransactions'),
                text: t('Transactions.ListTransactionsHere'),
                action: isCustom ? otherDays : undefined,
              }
        }
      />
      {(!!answer.data?.length || (custom && !isEmptyStatement)) && (
        <Footer style={styles.footer}>
          <VQButton
            type="solid"
            title={t('Transactions.DownloadStatement')}
            loading={isBusy}
            onPress={() => days && void download(days)}
          />
        </Footer>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  range: { marginHorizontal: space.xl, marginVertical: space.m },
  footer: {
    borderTopWidth: 1,
    borderTopColor: ink.hairline,
  },
})
