import { loadScreens, type Flow, type Nested } from '../../navigation/flow'
import type { CategoryPageType, ReportPeriod, TransactionDetail } from '../../services/spending'
import type { TransactionRecord } from '../../services/transactions'
import type { Live } from '../../shared/live'
import type { Answered } from '../../shared/useAnswer'

/** The transactions that another page lists, and reads again when something has changed. */
export type ListedTransactions = Live<Answered<TransactionDetail[]>>

type Part = {
  pageType: CategoryPageType
  transactionDate: ReportPeriod
  categoryId: string
  TitelPage: string
}

export type ClassicRoutes = {
  HistoryTransactions: undefined
  TransactionDetails: { selectData: TransactionRecord }
  RequestStatement: undefined
  SplitInvoice: { selectData: TransactionRecord }
}

export type TransactionRoutes = {
  TransactionsHome: undefined
  Categories: { pageType: CategoryPageType; transactionDate: ReportPeriod }
  TransactionWithCategories: {
    transactionDate: ReportPeriod
    /** Newest first. */
    data: ListedTransactions
    /** `Key` is the category's name, `Value` its id. */
    categores: { Key: string; Value: string }[]
  }
  TransactionsDetails: {
    transactionID: string
    transactionDate: ReportPeriod
    data: TransactionDetail
    /** Where the transaction is listed. */
    list: ListedTransactions
  }
  /** 1 for a group of merchants, 2 for a category. */
  GeneralTransactions: Part & { FromPage: 1 | 2 }
  CardsTransactions: Part
  FilterStatementOfAccount: { onItemSelected: (fromDate: string, toDate: string) => void }
  RequestStatement: undefined
  DownloadStatment: { SOALink: string }
  TransactionHistory: undefined
  TransactionHistoryScreen: Nested<ClassicRoutes>
  ReportIssue: undefined
}

export const transactions: Flow<TransactionRoutes> = {
  load: loadScreens('Transactions'),
  routes: {
    TransactionsHome: {},
    Categories: {},
    TransactionWithCategories: {},
    TransactionsDetails: {},
    GeneralTransactions: {},
    CardsTransactions: {},
    FilterStatementOfAccount: {},
    RequestStatement: {},
    DownloadStatment: {},
    TransactionHistory: {},
    TransactionHistoryScreen: {},
    ReportIssue: {},
  },
}
