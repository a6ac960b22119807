import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import { push } from '../../navigation/navigationRef'
import { CategoryPageType, GetTransactionHistory, ReportPeriod } from '../../services/spending'
import { ScrollView } from '../../shared/components/pages/ScrollView'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { AppText } from '../../shared/components/content/AppText'
import { FilterButtons } from '../../shared/components/choices/FilterButtons'
import { Heading } from '../../shared/components/content/Heading'
import { AnswerView } from '../../shared/components/lists/AnswerView'
import { LostPart } from '../../shared/components/lists/LostPart'
import { Notice } from '../../shared/components/pages/Notice'
import { Skeleton } from '../../shared/components/lists/Skeleton'
import { TextLink } from '../../shared/components/buttons/TextLink'
import { ink, space } from '../../shared/theme'
import { useLive } from '../../shared/live'
import { useAnswer } from '../../shared/useAnswer'
import { CurrentBalance } from './CurrentBalance'
import { DetailRow } from './DetailRow'
import { PeriodChart } from './PeriodChart'
import { barsOf } from './chartBars'
import { daysOf, rangeLabel } from './periods'
import { SideBox } from './SideBox'

const LATEST = 4

/** The report of a period: a chart, the totals of deposits and expenses, and the latest transactions. */
export function Reports() {
  const [period, setPeriod] = useState<ReportPeriod>(ReportPeriod.Today)
  const answer = useAnswer(GetTransactionHistory, period)
  // The server also refuses when there is nothing to report.
  const refusal = answer.trouble?.outcome === 'refused' ? answer.trouble : undefined
  const report = refusal ? undefined : answer.data
  const rows = report?.all ?? []
  const listed = { ...answer, data: refusal ? [] : report?.all }
  const list = useLive(listed)

  const pick = (next: ReportPeriod) => (next === period ? void answer.reload() : setPeriod(next))
  const openSide = (pageType: CategoryPageType) =>
    push('Categories', { pageType, transactionDate: period })
  const openAll = () =>
    push('TransactionWithCategories', {
      transactionDate: period,
      data: list,
      categores: [...report!.Credit.Categories, ...report!.Debit.Categories],
    })

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <FilterButtons
        buttons={[
          { id: ReportPeriod.Today, text: t('Transactions.Today') },
          { id: ReportPeriod.ThisWeek, text: t('Transactions.ThisWeek') },
          { id: ReportPeriod.ThisMonth, text: t('Transactions.ThisMonth') },
          { id: ReportPeriod.ThreeMonths, text: t('Transactions.ThreeMonths') },
        ]}
        picked={period}
        onPick={pick}
      />
      <View style={styles.part}>
        {report && answer.trouble && <LostPart answer={answer} mt={space.l} />}
        <CurrentBalance />
        <PeriodChart
          key={period}
          bars={barsOf(period, report)}
          isKnown={!!report}
          isLoading={answer.isLoading}
        />
        <AppText bold textAlign="center" color={ink.strong} mt={space.m}>
          {rangeLabel(daysOf(period))}
        </AppText>
        <View style={styles.sides}>
          <SideBox
            direction="in"
            side={report?.Credit}
            onPress={() => openSide(CategoryPageType.Deposits)}
          />
          <SideBox
            direction="out"
            side={report?.Debit}
            onPress={() => openSide(CategoryPageType.Expenses)}
          />
        </View>
      </View>
      <View style={styles.heading}>
        <Heading>{t('Transactions.Home')}</Heading>
        {rows.length > 0 && (
          <TextLink onPress={openAll} style={styles.link}>
            {t('Transactions.ViewAll')}
          </TextLink>
        )}
      </View>
      <AnswerView
        answer={listed}
        isEmpty={!rows.length}
        waiting={
          <>
            {Array.from({ length: LATEST }, (_, index) => (
              <Skeleton key={index} style={styles.coming} />
            ))}
          </>
        }
      >
        {() =>
          rows.length ? (
            <View role="list">
              {rows.slice(0, LATEST).map((row, index) => (
                <View key={`${row.ID} ${index}`} role="listitem">
                  <DetailRow row={row} period={period} list={list} />
                </View>
              ))}
            </View>
          ) : (
            <Notice
              isNews={!!refusal}
              art={<IconArt of={ReceiptText} size={110} />}
              heading={refusal?.message ? undefined : t('Transactions.NoTransactions')}
              text={refusal?.message || t('Transactions.ListTransactionsHere')}
            >
              {refusal && (
                <VQButton
                  type="outline"
                  title={t('General.Retry')}
                  onPress={() => void answer.reload()}
                />
              )}
            </Notice>
          )
        }
      </AnswerView>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  // High enough for a finger.
  link: { lineHeight: 44 },
  page: { paddingBottom: space.xxl },
  part: { paddingHorizontal: space.xl },
  sides: { flexDirection: 'row', flexWrap: 'wrap', gap: space.m, marginTop: space.l },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.xl,
    marginTop: space.xxl,
    marginBottom: space.xs,
  },
  coming: { height: 48, marginHorizontal: space.xl, marginVertical: 6 },
})
