import {
  combineSlices,
  configureStore,
  createDynamicMiddleware,
  type Middleware,
  type Reducer,
  type UnknownAction,
} from '@reduxjs/toolkit'
import { useDispatch, useSelector } from 'react-redux'
import { app } from '../platform/app'
import { otherPages } from '../platform/otherPages'
import { plainStore } from '../platform/plainStore'
import { setHolderOfPage } from '../services/core/holderOfPage'
import * as accountSlices from './accountSlices'
import * as cardSlices from './cardSlices'
import * as contentSlices from './contentSlices'
import * as creditCardLookups from './creditCardLookups'
import * as flowForms from './flowForms'
import * as paymentSlices from './paymentSlices'
import { createPersistor, restoreSlices } from './persistor'
import * as registrationForms from './registrationForms'
import * as registrationLookups from './registrationLookups'
import * as remittanceSlices from './remittanceSlices'
import { sealedStore } from './sealedStore'

/** Every export of these modules is a slice. */
export const parts = [
  ...Object.values(accountSlices),
  ...Object.values(cardSlices),
  ...Object.values(contentSlices),
  ...Object.values(creditCardLookups),
  ...Object.values(flowForms),
  ...Object.values(paymentSlices),
  ...Object.values(registrationForms),
  ...Object.values(registrationLookups),
  ...Object.values(remittanceSlices),
]
const slices = combineSlices(...parts)

export type RootState = ReturnType<typeof slices>

const rootReducer = (state: RootState | undefined, action: UnknownAction): RootState =>
  restoreSlices.match(action)
    ? ({ ...state, ...action.payload } as RootState)
    : slices(state, action)

const laterMiddleware = createDynamicMiddleware()

export const store = configureStore({
  reducer: rootReducer,
  middleware: (getDefaultMiddleware) =>
    getDefaultMiddleware({
      serializableCheck: false,
      immutableCheck: false,
      actionCreatorCheck: false,
    }).concat(laterMiddleware.middleware),
  devTools: false,
})

export type AppDispatch = typeof store.dispatch
export const useAppDispatch = useDispatch.withTypes<AppDispatch>()
export const useAppSelector = useSelector.withTypes<RootState>()

/** The signed-in holder as the store knows them now. What is drawn selects its fields instead. */
export const holderNow = () => store.getState().userSettings.UserSettings

/** Mounts a part of the store that loads with the first screen that needs it. */
export function mountLater(part: {
  reducerPath: string
  reducer: Reducer
  middleware: Middleware
}) {
  slices.inject(part)
  laterMiddleware.addMiddleware(part.middleware)
  store.dispatch({ type: 'root/mounted' })
}

/** The lists and settings that survive a restart, beside the holder's own. */
export const persistWhitelist = [
  'appSettings',
  'allAreas',
  'allCountries',
  'billersCategories',
  'cities',
  'getOccasions',
  'nationalities',
  'nationality',
  'operationPurposes',
  'participants',
  'pep',
  'placeOfResidency',
  'residencyReason',
  'topups',
  'voucherPromotions',
  'digitalVoucherCategories',
  'digitalVoucherProviders',
  'digitalVoucherRegions',
  'WalletPurpose',
  'workNature',
  'CardTypes',
  'ContractTypes',
  'DeliveryMethods',
  'EducationalLevel',
  'EmploymentLevel',
  'CompaniesList',
  'MaritalStatus',
  'MonthlyPayment',
  'WorkSectors',
  'VozaShops',
  'destCountry',
  'mexicoCityStates',
  'irReasons',
  'recipientRelationship',
  'usaStates',
] as const satisfies (keyof RootState)[]

export const persistor = createPersistor(
  store,
  [
    {
      keys: persistWhitelist,
      get: () => plainStore.get('root'),
      set: (text) => plainStore.set('root', text),
    },
    // It has what resets a password: the ID, the wallet's number and the e-mail address.
    { keys: ['userSettings'], ...sealedStore('holder') },
  ],
  Object.fromEntries(parts.map((part) => [part.reducerPath, 'reads' in part ? part.reads : {}])),
)

setHolderOfPage(() => holderNow().walletId)

// All pages of a browser are one phone: a page that shows another holder starts again.
otherPages.onHolder((walletID = '') => {
  if (walletID === (holderNow().walletId ?? '')) return
  persistor.end()
  app.restart()
})
