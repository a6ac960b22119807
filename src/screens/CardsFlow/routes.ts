import type { Flow, Later } from '../../navigation/flow'

export type CardRoutes = {
  CardsStackScreen: Later
  EmptyCards: Later
}

export const cards: Flow<CardRoutes> = {
  load: () => import('./screens'),
  routes: {
    CardsStackScreen: {},
    EmptyCards: {},
  },
}
