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
import { setShownWalletSource } from '../services/core/shownWalletID'
import * as accountSlices from './accountSlices'
import * as flowForms from './flowForms'
import { createPersistor, restoreSlices } from './persistor'
import { fillUpdateKycFlowForm } from './kycUpdate'
import { fillRegistrationFlowForm } from './registration'
import * as classicForms from './classicForms'
import { sealedStore } from './sealedStore'
import { mountLists } from './slices'

/**
 * The slices that exist from the start; every export of these modules is a slice. Fetched lists are
 * added when the first flow that uses them loads, so pages read them through `useAnswer` or through
 * their `known`.
 */
const slices = combineSlices(
  ...Object.values(accountSlices),
  ...Object.values(flowForms),
  fillRegistrationFlowForm,
  fillUpdateKycFlowForm,
  ...Object.values(classicForms),
)

type RootState = ReturnType<typeof slices>

const rootReducer = (state: RootState | undefined, action: UnknownAction): RootState =>
  slices(
    restoreSlices.match(action) ? ({ ...state, ...action.payload } as RootState) : state,
    action,
  )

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

/**
 * The current settings of the signed-in holder, for code outside of components. Components select
 * the fields that they show.
 */
export const holderNow = () => store.getState().userSettings.UserSettings

/** Changes some of the signed-in holder's settings. Does nothing after a sign-out. */
export function changeHolder(changes: accountSlices.UserSettings) {
  const holder = holderNow()
  if (holder.isLoggedIn) store.dispatch(accountSlices.fillUserSettings({ ...holder, ...changes }))
}

/** Adds a reducer and its middleware that load with the first screen that needs them. */
export function mountLater(part: {
  reducerPath: string
  reducer: Reducer
  middleware: Middleware
}) {
  slices.inject(part)
  laterMiddleware.addMiddleware(part.middleware)
  store.dispatch({ type: 'root/mounted' })
}

/** The lists and settings that are stored across restarts, besides the holder's own. */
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
]

export const persistor = createPersistor(store, [
  {
    keys: persistWhitelist,
    get: () => plainStore.get('root'),
    set: (text) => plainStore.set('root', text),
  },
  // Encrypted, since these settings contain what a password reset asks for: the ID, the wallet
  // number and the e-mail address.
  { keys: ['userSettings'], ...sealedStore('holder') },
])

mountLists((part) => {
  slices.inject(part as never)
  persistor.mount(part)
})

setShownWalletSource(() => holderNow().walletId)

// All tabs of a browser share one session. When another tab signs a different holder in, this one
// restarts.
otherPages.onHolder((walletID = '') => {
  if (walletID === (holderNow().walletId ?? '')) return
  persistor.end()
  app.restart()
})
