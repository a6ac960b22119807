import { folder, type Flow, type Later } from '../../navigation/flow'

export type CardRoutes = {
  CardsStackScreen: Later
  EmptyCards: Later
}

export const cards: Flow<CardRoutes> = {
  load: folder('CardsFlow'),
  routes: {
    CardsStackScreen: {},
    EmptyCards: {},
  },
}
