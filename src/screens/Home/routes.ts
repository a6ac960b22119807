import { loadScreens, type Flow, type Nested } from '../../navigation/flow'

type HomeTabRoutes = {
  MainPage: undefined
  transactions: undefined
  PlaceholderScreen: undefined
  offers: undefined
  location: undefined
}

/** Screens that replace features until the wallet is active. */
export type TempBasicRoutes = {
  TempBasicScreen: undefined
  TempBasicScreenQR: undefined
  TempBasicScreenOffers: undefined
}

export type HomeRoutes = {
  HomeScreen: Nested<HomeTabRoutes>
  AllServices: undefined
  Promotions: undefined
  TempBasicStackScreen: Nested<TempBasicRoutes>
  TempBasicScreenQR: undefined
}

const inner = { HomeScreen: ['MainPage', 'offers', 'location'] } as const

export const home: Flow<HomeRoutes, typeof inner> = {
  load: loadScreens('Home'),
  routes: {
    HomeScreen: { back: 'closeApp' },
    AllServices: {},
    Promotions: {},
    TempBasicStackScreen: {},
    TempBasicScreenQR: {},
  },
  inner,
}
