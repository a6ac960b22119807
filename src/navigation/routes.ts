import type { NavigationProp, StackActionHelpers } from '@react-navigation/core'
import type { RouteOf, RouteOptions } from './flow'
import * as flows from './flows'

type AnyFlow = (typeof flows)[keyof typeof flows]
type Joined<Union> = (Union extends unknown ? (one: Union) => void : never) extends (
  all: infer All,
) => void
  ? All
  : never
type TypesOf<One> = One extends { types?: infer Types } ? NonNullable<Types> : never

/** Every route of the root stack with what it is opened with. Each flow types its own. */
export type Routes = { SplashScreen: undefined } & Joined<TypesOf<AnyFlow>['own']>

type InnerRoutes = Joined<TypesOf<AnyFlow>['inner']>

/** What can be opened from everywhere. */
export type OpenRoutes = Routes & InnerRoutes

/** The stacks of the screens inside them that have bare names. */
export const parents = Object.fromEntries(
  Object.values<{ inner?: object }>(flows).flatMap(({ inner = {} }) =>
    Object.entries<string[]>(inner as never).flatMap(([stack, names]) =>
      names.map((name) => [name, stack]),
    ),
  ),
) as Partial<Record<string, keyof Routes>>

/** What the flows say of their routes. */
export const routeOptions: { [Name in keyof Routes]?: RouteOptions } = Object.assign(
  {},
  ...Object.values<{ routes: object }>(flows).map(({ routes }) => routes),
)

/** The navigation handle of a screen; `Own` are the routes of the stack that it stands in. */
export type Navigation<Own extends object = Routes> = NavigationProp<Own & OpenRoutes> &
  StackActionHelpers<Own & OpenRoutes>

/** What a screen receives: `ScreenProps<'Merchant'>`, or `ScreenProps<'ReceiveOTP', LoginRoutes>`. */
export type ScreenProps<Name extends keyof Own, Own extends object = Routes> = {
  navigation: Navigation<Own>
  route: RouteOf<Own, Name>
}
