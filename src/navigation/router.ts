import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  type Router,
} from '@react-navigation/core'
import { parentStacks, type Routes } from './routes'

type AnyRouter = Router<NavigationState, NavigationAction>
type Overrides = Pick<AnyRouter, 'getStateForAction'>
type Target = { name: string; params?: object }

const targetOf = (action: NavigationAction) =>
  action.type === 'NAVIGATE' ? (action.payload as Target) : undefined

/** Navigating to a screen that is already in the stack goes back to it, instead of opening a second one. */
export const stackRules = (original: AnyRouter): Overrides => ({
  getStateForAction(state, action, options) {
    const target = targetOf(action)
    const known = target ? { ...action, payload: { ...target, pop: true } } : action
    return original.getStateForAction(state, known, options)
  },
})

/** Opening one of these closes all signed-in screens, so that the next holder can't go back to them. */
const firstScreensAfterSignOut: (keyof Routes)[] = ['LoginStackScreen', 'RegistrationStackScreen']

/** Opening one of these after a sign-in closes the login screens, with everything typed there. */
const firstScreensAfterSignIn: (keyof Routes)[] = [
  'HomeScreen',
  'ResubmissionStackScreen',
  'UpdateOnTerm',
  'WallerUnderReview',
]

/** Index of the first route to close when a screen opens, or -1. All routes above it close too. */
function firstToClose(opened: keyof Routes, routes: { name: string }[]) {
  if (firstScreensAfterSignIn.includes(opened)) return 0
  const indexOf = (screen: keyof Routes) => routes.findIndex(({ name }) => name === screen)
  // Cancelling a registration closes it, which also deletes its photos.
  if (opened === 'OnBoarding') return indexOf('RegistrationFlow')
  return firstScreensAfterSignOut.includes(opened) ? indexOf('HomeScreen') : -1
}

/** The rules of the root stack. It also opens nested screens by their own name, without that of their stack. */
export function rootRules(original: AnyRouter): Overrides {
  const { getStateForAction } = stackRules(original)
  return {
    getStateForAction(state, action, options) {
      const { name = '', params } = (action.payload ?? {}) as Partial<Target>
      const parent = ['NAVIGATE', 'PUSH'].includes(action.type) ? parentStacks[name] : undefined
      const resolved = parent ? CommonActions.navigate(parent, { screen: name, params }) : action
      const next = getStateForAction(state, resolved, options)
      const opened = targetOf(resolved)?.name as keyof Routes
      const first = next ? firstToClose(opened, next.routes) : -1
      if (!next || first < 0) return next

      const routes = [...next.routes.slice(0, first), ...next.routes.slice(-1)]
      return { ...next, routes, index: routes.length - 1 } as typeof next
    },
  }
}
