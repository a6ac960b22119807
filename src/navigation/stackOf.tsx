import { NavigationContext } from '@react-navigation/core'
import { useContext, useEffect } from 'react'
import { doubleTaps } from '../platform/doubleTaps'
import { beginDraft } from '../shared/useDraft'
import type { Look } from '../shared/look'
import type { BegunSlice } from '../store/slices'
import type { Screens } from './flow'
import { screenLayout, screenOf, type AnyScreen } from './ScreenLayout'
import { stackRules } from './router'
import { createStack } from './stack'

export type ScreenOptions = {
  animation?: 'fade' | 'slide_from_bottom'
  animationDuration?: number
  /** How fields, buttons and pickers are drawn in the screen, and in all screens of its stack. */
  look?: Look
}

type Options<Own> = {
  options?: { [Name in keyof Own]?: ScreenOptions }
  rules?: typeof stackRules
  /** The draft that the stack's screens fill. It is emptied when the holder leaves the stack. */
  draft?: BegunSlice<object>
}

/**
 * Creates a stack navigator: `export default stackOf<BillRoutes>({ Billers, BillDetails })`. It has no
 * header and no swipe-back gesture, and new screens slide in from the bottom.
 */
export function stackOf<Own extends object>(
  screens: Screens<Own>,
  { options = {}, rules = stackRules, draft }: Options<Own> = {},
) {
  const { Navigator, Screen } = createStack()
  const children = Object.entries(screens as unknown as Record<string, AnyScreen>).map(
    ([name, component]) => (
      <Screen
        key={name}
        name={name}
        component={screenOf(component)}
        options={(options as Record<string, ScreenOptions>)[name]}
      />
    ),
  )
  return function Stack() {
    const place = useContext(NavigationContext)
    useEffect(() => draft && place?.addListener('beforeRemove', () => beginDraft(draft)), [place])
    return (
      <Navigator
        screenOptions={{
          headerShown: false,
          gestureEnabled: false,
          // Screens with a dark top override it with `useLightStatusBar`.
          statusBarStyle: 'dark',
          animation: 'slide_from_bottom',
        }}
        screenLayout={screenLayout}
        // Fires for new parameters too, by which some screens show another page.
        screenListeners={{ state: doubleTaps.block }}
        UNSTABLE_router={rules as never}
      >
        {children}
      </Navigator>
    )
  }
}
