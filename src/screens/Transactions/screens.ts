import type { Screens } from '../../navigation/flow'
import { stackOf } from '../../navigation/stackOf'
import { CardsTransactions } from './CardsTransactions'
import { Categories } from './Categories'
import { DownloadStatment } from './DownloadStatment'
import { FilterStatementOfAccount } from './FilterStatementOfAccount'
import { GeneralTransactions } from './GeneralTransactions'
import { RequestStatement } from './RequestStatement'
import { HistoryTransactions } from './HistoryTransactions'
import { ReportIssue } from './ReportIssue'
import { SplitInvoice } from './SplitInvoice'
import { TransactionDetails } from './TransactionDetails'
import { TransactionHistory } from './TransactionHistory'
import type { ClassicRoutes, TransactionRoutes } from './routes'
import { TransactionWithCategories } from './TransactionWithCategories'
import { TransactionsDetails } from './TransactionsDetails'
import { TransactionsHome } from './TransactionsHome'

export default {
  TransactionsHome,
  Categories,
  TransactionWithCategories,
  TransactionsDetails,
  GeneralTransactions,
  CardsTransactions,
  FilterStatementOfAccount,
  RequestStatement,
  DownloadStatment,
  TransactionHistory,
  TransactionHistoryScreen: stackOf<ClassicRoutes>({
    HistoryTransactions,
    TransactionDetails,
    RequestStatement,
    SplitInvoice,
  }),
  ReportIssue,
} satisfies Screens<TransactionRoutes>
