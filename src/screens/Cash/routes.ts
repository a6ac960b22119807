import { loadScreens, type Flow, type Nested } from '../../navigation/flow'

/** `Data` is the one-time code, and `endsAt` when it expires. */
export type CashAnswer = { response: { Data: string }; endsAt: number }
export type CashResult = { Amount: string; Fees: string; AmountFees: string }

export type CashInRoutes = {
  CashInForm: undefined
  PaymentSummary: { results: CashResult }
  CashInOtp: CashAnswer
}
export type CashOutRoutes = {
  CashOutForm: undefined
  PaymentOutSummary: { results: CashResult }
  CashOutOtp: CashAnswer
}
export type CashRoutes = {
  CashInStackScreen: Nested<CashInRoutes>
  CashOutStackScreen: Nested<CashOutRoutes>
}

const inner = { CashInStackScreen: ['CashInOtp'], CashOutStackScreen: ['CashOutOtp'] } as const

export const cash: Flow<CashRoutes, typeof inner> = {
  load: loadScreens('Cash'),
  routes: { CashInStackScreen: {}, CashOutStackScreen: {} },
  inner,
}
