import type { Flow, Later } from '../../navigation/flow'

export type TapToPayRoutes = {
  TapToPay: Later
  TapToPayMaskGroup: Later
  AddCardTapToPay: Later
  SelectCartTapToPay: Later
}

export const tapToPay: Flow<TapToPayRoutes> = {
  load: () => import('./screens'),
  routes: {
    TapToPay: {},
    TapToPayMaskGroup: {},
    AddCardTapToPay: {},
    SelectCartTapToPay: {},
  },
}
