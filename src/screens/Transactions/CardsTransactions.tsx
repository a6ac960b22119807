import { t } from '../../i18n'
import { push } from '../../navigation/navigationRef'
import type { ScreenProps } from '../../navigation/routes'
import { GetSubCategoriesByCategory } from '../../services/spending'
import { useAnswer } from '../../shared/useAnswer'
import { Breakdown } from './Breakdown'
import { groupColor } from './palettes'

/** Card payments by group of merchants. */
export function CardsTransactions({ route }: ScreenProps<'CardsTransactions'>) {
  const { pageType, transactionDate, categoryId } = route.params
  const answer = useAnswer(GetSubCategoriesByCategory, {
    TransactionDate: transactionDate,
    TransactionType: pageType,
    CategoryId: categoryId,
  })
  return (
    <Breakdown
      title={t('Transactions.CardsTransactions')}
      answer={answer}
      label={t('Transactions.TotalExpenses')}
      period={transactionDate}
      colorOf={groupColor}
      onPick={({ id, name }) =>
        push('GeneralTransactions', {
          pageType,
          transactionDate,
          categoryId: id,
          TitelPage: name,
          FromPage: 1,
        })
      }
    />
  )
}
