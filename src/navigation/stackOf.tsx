import type { ComponentType } from 'react'
import { screenLayout } from './ScreenLayout'
import { stackRules } from './router'
import { createStack } from './stack'

export type ScreenOptions = { animation?: 'fade' | 'slide_from_bottom'; animationDuration?: number }

type Options<Screens> = {
  /** The first route of the table, unless another is named here. */
  initial?: keyof Screens & string
  options?: { [Name in keyof Screens]?: ScreenOptions }
  rules?: typeof stackRules
}

/**
 * A stack of screens: `export default stackOf<BillRoutes>({ Billers, BillDetails })`. It has no
 * header and no swipe back, and new screens come up from the bottom.
 */
export function stackOf<Screens extends object>(
  // Each screen types its own properties with `ScreenProps`.
  screens: { [Name in keyof Screens]: ComponentType<never> },
  { initial, options = {}, rules = stackRules }: Options<Screens> = {},
) {
  const { Navigator, Screen } = createStack()
  const children = Object.entries(screens as Record<string, ComponentType>).map(
    ([name, component]) => (
      <Screen
        key={name}
        name={name}
        component={component}
        options={(options as Record<string, ScreenOptions>)[name]}
      />
    ),
  )
  return function Stack() {
    return (
      <Navigator
        initialRouteName={initial}
        screenOptions={{
          headerShown: false,
          gestureEnabled: false,
          animation: 'slide_from_bottom',
        }}
        screenLayout={screenLayout}
        UNSTABLE_router={rules as never}
      >
        {children}
      </Navigator>
    )
  }
}
