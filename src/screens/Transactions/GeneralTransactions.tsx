import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import {
  GetTransactionHistoryByCategory,
  GetTransactionHistoryBySubCategory,
  newestFirst,
} from '../../services/spending'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { AppText } from '../../shared/components/content/AppText'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { ink, space } from '../../shared/theme'
import { useLive } from '../../shared/live'
import { mapAnswered, useAnswer } from '../../shared/useAnswer'
import { DetailRow } from './DetailRow'
import { daysOf, rangeLabel } from './periods'

/** The transactions of a category, or the card payments to a group of merchants. */
export function GeneralTransactions({ route }: ScreenProps<'GeneralTransactions'>) {
  const { pageType, transactionDate, categoryId, TitelPage, FromPage } = route.params
  const side = { TransactionDate: transactionDate, TransactionType: pageType }
  const isCards = FromPage === 1
  const ofCards = useAnswer(
    GetTransactionHistoryBySubCategory,
    { ...side, MccSubCategoryId: categoryId },
    { isReady: isCards },
  )
  const ofAll = useAnswer(
    GetTransactionHistoryByCategory,
    { ...side, CategoryId: categoryId },
    { isReady: !isCards },
  )
  const answer = mapAnswered(isCards ? ofCards : ofAll, ({ Credit, Debit }) =>
    // The server was asked for one side only.
    newestFirst(
      Credit.TransactionDetails.length ? Credit.TransactionDetails : Debit.TransactionDetails,
    ),
  )
  const list = useLive(answer)
  return (
    <BaseScreen>
      <TobNavBar title={TitelPage} />
      <AnswerList
        answer={answer}
        isRefusalEmpty
        rowHeight={48}
        keyOf={({ ID }, index) => `${ID} ${index}`}
        empty={{ icon: ReceiptText, title: t('Transactions.NoTransactions') }}
        header={
          <AppText bold color={ink.strong} mh={space.xl} mv={space.l}>
            {rangeLabel(daysOf(transactionDate))}
          </AppText>
        }
        renderRow={(row) => <DetailRow row={row} period={transactionDate} list={list} />}
      />
    </BaseScreen>
  )
}
