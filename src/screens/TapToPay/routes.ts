import { folder, type Flow, type Later } from '../../navigation/flow'

export type TapToPayRoutes = {
  TapToPay: Later
  TapToPayMaskGroup: Later
  AddCardTapToPay: Later
  SelectCartTapToPay: Later
}

export const tapToPay: Flow<TapToPayRoutes> = {
  load: folder('TapToPay'),
  routes: {
    TapToPay: {},
    TapToPayMaskGroup: {},
    AddCardTapToPay: {},
    SelectCartTapToPay: {},
  },
}
