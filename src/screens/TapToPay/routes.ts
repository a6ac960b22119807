import { loadScreens, type Flow } from '../../navigation/flow'
import type { CardParams } from '../../store/cardId'

export type TapToPayRoutes = {
  TapToPay: { type: 'success' | 'timeout'; title: string; description: string }
  TapToPayMaskGroup: CardParams
  AddCardTapToPay: CardParams
  SelectCartTapToPay: undefined
}

export const tapToPay: Flow<TapToPayRoutes> = {
  load: loadScreens('TapToPay'),
  routes: {
    TapToPay: {},
    TapToPayMaskGroup: {},
    AddCardTapToPay: {},
    SelectCartTapToPay: {},
  },
}
