import { t } from '../../i18n'
import { push } from '../../navigation/navigationRef'
import type { ScreenProps } from '../../navigation/routes'
import { CategoryPageType, GetCategoriesByType } from '../../services/spending'
import { useAnswer } from '../../shared/useAnswer'
import { Breakdown } from './Breakdown'
import { categoryColor } from './palettes'

const CARDS = '2'

/** The expenses or deposits of a period by category. */
export function Categories({ route }: ScreenProps<'Categories'>) {
  const { pageType, transactionDate } = route.params
  const isIn = pageType === CategoryPageType.Deposits
  const answer = useAnswer(GetCategoriesByType, {
    TransactionDate: transactionDate,
    TransactionType: pageType,
  })
  return (
    <Breakdown
      title={t(isIn ? 'Transactions.Deposits' : 'Transactions.Expenses')}
      answer={answer}
      label={t(isIn ? 'Transactions.TotalDeposits' : 'Transactions.TotalExpenses')}
      period={transactionDate}
      colorOf={categoryColor(pageType)}
      onPick={({ id, name }) => {
        const part = {
          pageType,
          transactionDate,
          categoryId: id,
          TitelPage: name,
        }
        if (id === CARDS) push('CardsTransactions', part)
        else push('GeneralTransactions', { ...part, FromPage: 2 })
      }}
    />
  )
}
