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

// The container without links: no screen and no parameter reaches the address or the history.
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

/** The phone's stack as the browser draws it. The library's own costs a third of the first page. */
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
      {state.routes.map(({ key }, index) => (
        <Card
          key={key}
          isFirst={index === 0}
          isOnTop={index === state.index}
          options={descriptors[key]!.options}
        >
          {descriptors[key]!.render()}
        </Card>
      ))}
    </NavigationContent>
  )
}

export const createStack = createNavigatorFactory(Stack)
