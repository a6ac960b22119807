import { Coming } from '../../navigation/Coming'
import type { Screens } from '../../navigation/flow'
import type { TransactionRoutes } from './routes'
import { TransactionsHome } from './TransactionsHome'

export default {
  TransactionsHome,
  Categories: Coming,
  TransactionWithCategories: Coming,
  TransactionsDetails: Coming,
  GeneralTransactions: Coming,
  CardsTransactions: Coming,
  FilterStatementOfAccount: Coming,
  RequestStatement: Coming,
  DownloadStatment: Coming,
  TransactionHistory: Coming,
  TransactionHistoryScreen: Coming,
  ReportIssue: Coming,
} satisfies Screens<TransactionRoutes>
