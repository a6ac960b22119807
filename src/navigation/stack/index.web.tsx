import {
  createNavigatorFactory,
  StackRouter,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type EventMapBase,
  type NavigationProp,
  type ParamListBase,
  type StackNavigationState,
  type StackRouterOptions,
} from '@react-navigation/core'
import { Card, type CardOptions } from './Card'

// The container without linking: route names and parameters must not appear in the address or the history.
export { BaseNavigationContainer as NavigationContainer } from '@react-navigation/core'

type State = StackNavigationState<ParamListBase>
type Props = StackRouterOptions &
  DefaultNavigatorOptions<
    ParamListBase,
    undefined,
    State,
    CardOptions,
    EventMapBase,
    NavigationProp<ParamListBase>
  >

/** Replaces the library's stack in browsers, which would take up a third of the first page's size. */
function Stack(props: Props) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder<
    State,
    StackRouterOptions,
    Record<string, never>,
    CardOptions,
    EventMapBase
  >(StackRouter, props)
  return (
    <NavigationContent>
      {state.routes.map((route, index) => {
        const { options, render } = descriptors[route.key]!
        return (
          <Card
            key={route.key}
            isFirst={index === 0}
            isOnTop={index === state.index}
            options={options}
          >
            {render()}
          </Card>
        )
      })}
    </NavigationContent>
  )
}

export const createStack = createNavigatorFactory(Stack)
