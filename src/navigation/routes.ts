import type { NavigationProp, StackActionHelpers } from '@react-navigation/core'
import type { RouteOf, RouteOptions } from './flow'
import * as flows from './flows'

type AnyFlow = (typeof flows)[keyof typeof flows]
type IntersectionOf<Union> = (Union extends unknown ? (one: Union) => void : never) extends (
  all: infer All,
) => void
  ? All
  : never
type TypesOf<One> = One extends { types?: infer Types } ? NonNullable<Types> : never

/** The routes of the root stack with their parameters. Each flow declares its own in `routes.ts`. */
export type Routes = { SplashScreen: undefined } & IntersectionOf<TypesOf<AnyFlow>['own']>

type InnerRoutes = IntersectionOf<TypesOf<AnyFlow>['inner']>

/** The routes that any screen can open: those of the root stack, and the `inner` ones of the flows. */
export type OpenRoutes = Routes & InnerRoutes

/** For each `inner` route the root route whose stack contains it. */
export const parentStacks = Object.fromEntries(
  Object.values<{ inner?: object }>(flows).flatMap(({ inner = {} }) =>
    Object.entries<string[]>(inner as never).flatMap(([stack, names]) =>
      names.map((name) => [name, stack]),
    ),
  ),
) as Partial<Record<string, keyof Routes>>

/** The options that the flows give their routes. */
export const routeOptions: { [Name in keyof Routes]?: RouteOptions } = Object.assign(
  {},
  ...Object.values<{ routes: object }>(flows).map(({ routes }) => routes),
)

/** The `navigation` prop of a screen. `Own` are the routes of the stack that contains it. */
export type Navigation<Own extends object = Routes> = NavigationProp<Own & OpenRoutes> &
  StackActionHelpers<Own & OpenRoutes>

/** The props of a screen: `ScreenProps<'Merchant'>`, or `ScreenProps<'ReceiveOTP', LoginRoutes>`. */
export type ScreenProps<Name extends keyof Own, Own extends object = Routes> = {
  navigation: Navigation<Own>
  route: RouteOf<Own, Name>
}
