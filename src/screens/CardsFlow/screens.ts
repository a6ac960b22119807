import { Coming } from '../../navigation/Coming'
import type { Screens } from '../../navigation/flow'
import type { CardRoutes } from './routes'

export default {
  CardsStackScreen: Coming,
  EmptyCards: Coming,
} satisfies Screens<CardRoutes>
