import {
  createNavigatorFactory,
  TabRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type NavigationHelpers,
  type NavigationProp,
  type ParamListBase,
  type TabNavigationState,
  type TabRouterOptions,
} from '@react-navigation/core'
import { useState, type ComponentType, type ReactNode } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { useIsLow } from '../shared/screen'
import { screenLayout, screenOf, type AnyScreen } from './ScreenLayout'

type State = TabNavigationState<ParamListBase>
type TabEvents = { tabPress: { data: undefined; canPreventDefault: true } }

export type TabBarProps = {
  state: State
  navigation: NavigationHelpers<ParamListBase, TabEvents>
}

type Props = TabRouterOptions &
  DefaultNavigatorOptions<
    ParamListBase,
    undefined,
    State,
    object,
    EventMapBase,
    NavigationProp<ParamListBase>
  > & { TabBar: ComponentType<TabBarProps> }

function Tabs({ TabBar, ...props }: Props) {
  const { state, navigation, descriptors, NavigationContent } = useNavigationBuilder<
    State,
    TabRouterOptions,
    Record<string, never>,
    object,
    TabEvents
  >(TabRouter, props)
  const { key } = state.routes[state.index]!
  const isLow = useIsLow()
  const [opened, setOpened] = useState([key])
  if (!opened.includes(key)) setOpened([...opened, key])
  return (
    <NavigationContent>
      <View style={[styles.fill, isLow && styles.scrolls]}>
        {state.routes
          .filter((route) => opened.includes(route.key))
          .map((route) => (
            <View
              key={route.key}
              style={[StyleSheet.absoluteFill, styles.page, route.key !== key && styles.hidden]}
            >
              {descriptors[route.key]!.render()}
            </View>
          ))}
        <TabBar state={state} navigation={navigation} />
      </View>
    </NavigationContent>
  )
}

const createTabs = createNavigatorFactory(Tabs)

/** A tab navigator. Each screen is mounted when its tab is first selected, and stays mounted. */
export function tabsOf(
  screens: Record<string, (props: never) => ReactNode>,
  TabBar: Props['TabBar'],
) {
  const { Navigator, Screen } = createTabs()
  const children = Object.entries(screens as unknown as Record<string, AnyScreen>).map(
    ([name, component]) => <Screen key={name} name={name} component={screenOf(component)} />,
  )
  return function TabScreens() {
    return (
      <Navigator TabBar={TabBar} screenLayout={screenLayout}>
        {children}
      </Navigator>
    )
  }
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { overflow: 'hidden' },
  // In a low window the tab bar lies below the page.
  scrolls: { overflow: 'auto', scrollbarWidth: 'none' } as object,
  // Browsers report a scroll offset of 0 for what isn't displayed. A page that covers the tabs would then reset
  // the tabs out of sight when it closes.
  hidden: Platform.OS === 'web' ? ({ visibility: 'hidden' } as object) : { display: 'none' },
})
