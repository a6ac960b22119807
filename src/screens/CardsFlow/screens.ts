import type { Screens } from '../../navigation/flow'
import { CardsStackScreen } from './cardsStack'
import EmptyCards from './EmptyCards'
import type { CardRoutes } from './routes'

export default { CardsStackScreen, EmptyCards } satisfies Screens<CardRoutes>
