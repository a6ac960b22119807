import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  type Router,
} from '@react-navigation/core'
import { asData } from './routeParams'
import { parents, type Routes } from './routes'

type AnyRouter = Router<NavigationState, NavigationAction>
type Overrides = Pick<AnyRouter, 'getStateForAction'>
type Target = { name: string; params?: object; pop?: boolean }

const targetOf = (action: NavigationAction) =>
  action.type === 'NAVIGATE' ? (action.payload as Target) : undefined

/** Going to a screen that is open below goes back to it, instead of putting a second one on top. */
export const stackRules = (original: AnyRouter): Overrides => ({
  getStateForAction(state, action, options) {
    const target = targetOf(action)?.name
    // `pop` is set only for open screens: with others the router drops the preloaded screens. Set it
    // always once react-navigation keeps them.
    const isOpen = state.routes.some(({ name }) => name === target)
    const payload = action.payload && {
      ...action.payload,
      ...('params' in action.payload && { params: asData(action.payload.params as object) }),
      ...(isOpen && { pop: true }),
    }
    return original.getStateForAction(state, { ...action, payload }, options)
  },
})

/** These close the signed-in screens: the next holder must not come back to them. */
const exits: (keyof Routes)[] = ['LoginStackScreen', 'RegistrationStackScreen']

/** Where a finished sign-in leads. It closes the login, with all that was typed there. */
const signInEnds: (keyof Routes)[] = [
  'HomeScreen',
  'ResubmissionStackScreen',
  'UpdateOnTerm',
  'WallerUnderReview',
]

/** The first screen that goes when one opens, or -1. */
function firstToGo(opened: keyof Routes, routes: { name: string }[]) {
  if (signInEnds.includes(opened)) return 0
  const placeOf = (screen: keyof Routes) => routes.findIndex(({ name }) => name === screen)
  // Whoever gives up a registration leaves none of its pictures behind.
  if (opened === 'OnBoarding') return placeOf('RegistrationFlow')
  return exits.includes(opened) ? placeOf('HomeScreen') : -1
}

/** The root stack also opens screens inside its stacks by their bare name. */
export function rootRules(original: AnyRouter): Overrides {
  const { getStateForAction } = stackRules(original)
  return {
    getStateForAction(state, action, options) {
      const { name = '', params } = (action.payload ?? {}) as Partial<Target>
      const parent = ['NAVIGATE', 'PUSH'].includes(action.type) ? parents[name] : undefined
      const known = parent ? CommonActions.navigate(parent, { screen: name, params }) : action
      const next = getStateForAction(state, known, options)
      const opened = targetOf(known)?.name as keyof Routes
      const first = next ? firstToGo(opened, next.routes) : -1
      if (!next || first < 0) return next

      const routes = [...next.routes.slice(0, first), ...next.routes.slice(-1)]
      return { ...next, routes, index: routes.length - 1 } as typeof next
    },
  }
}
