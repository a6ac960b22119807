import type { ComponentType } from 'react'
import { screens } from '../../navigation/screens'
import { tabsOf } from '../../navigation/tabsOf'
import { useAppSelector } from '../../store/store'
import { HomeScreen } from './HomeScreen'
import { TabBar } from './TabBar'
import { TempBasicScreenQR } from './TempBasic'

/** The place of the button in the middle. */
function PlaceholderScreen(props: object) {
  const isActive = useAppSelector(({ userSettings }) => userSettings.UserSettings.IsActive)
  const Screen = (isActive ? screens.TransactionsHome : TempBasicScreenQR) as ComponentType
  return <Screen {...props} />
}

/** What a signed-in holder sees. */
export default tabsOf(
  {
    MainPage: HomeScreen,
    transactions: screens.TransactionsHome,
    PlaceholderScreen,
    offers: screens.PromotionsScreen,
    location: screens.EmptyCards,
  },
  TabBar,
)
