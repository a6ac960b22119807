import { folder, type Flow, type Later } from '../../navigation/flow'

export type TransactionRoutes = {
  TransactionsHome: Later
  Categories: Later
  TransactionWithCategories: Later
  TransactionsDetails: Later
  GeneralTransactions: Later
  CardsTransactions: Later
  FilterStatementOfAccount: Later
  RequestStatement: Later
  DownloadStatment: Later
  TransactionHistory: Later
  TransactionHistoryScreen: Later
  ReportIssue: Later
}

export const transactions: Flow<TransactionRoutes> = {
  load: folder('Transactions'),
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
