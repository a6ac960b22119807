import type { ComponentType } from 'react'
import { screens } from '../../navigation/screens'
import { tabsOf } from '../../navigation/tabsOf'
import { useAppSelector } from '../../store/store'
import { HomeScreen } from './HomeScreen'
import { TabBar } from './TabBar'
import { TempBasicScreenQR } from './TempBasic'

/** Screen behind the middle button of the tab bar. */
function PlaceholderScreen(props: object) {
  const isActive = useAppSelector(({ userSettings }) => userSettings.UserSettings.IsActive)
  const Screen = (isActive ? screens.TransactionsHome : TempBasicScreenQR) as ComponentType
  return <Screen {...props} />
}

/** Tabs of a signed-in holder. */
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
