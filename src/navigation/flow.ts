import type { RouteProp } from '@react-navigation/core'
import type { ReactNode } from 'react'
import { loadAllTexts } from '../i18n'
import type { ScreenOptions } from './stackOf'

type AnyRoutes = Record<string, object | undefined>

/** The `route` prop of a screen: its name and its parameters. */
export type RouteOf<Own extends object, Name extends keyof Own> = RouteProp<
  Own & AnyRoutes,
  Name & string
>

/** One screen for each route. A screen whose props are typed for another route is a type error. */
export type Screens<Own extends object> = {
  // `never`, since the type of `navigation` depends on the stack. `ScreenProps` has the right one.
  [Name in keyof Own]: (props: { navigation: never; route: RouteOf<Own, Name> }) => ReactNode
}

/** What the phone's back button does. */
export type Back = 'goBack' | 'disabled' | 'closeApp'

type ScreenIn<Stack> = Stack extends { screen: infer Name extends string } ? Name : never
type ParamsIn<Stack, Name> =
  Extract<Stack, { screen: Name }> extends { params?: infer Params } ? Params : never

/** How a route of the root stack is drawn and opened, and what the phone's back button does there. */
export type RouteOptions<Params = unknown> = ScreenOptions & {
  /** Applies to all screens of the route's stack. The default is 'goBack'. */
  back?: Back
  /** Overrides `back` when the stack was opened with one of these screens. */
  backAt?: { [Name in ScreenIn<Params>]?: Back }
}

/**
 * A part of the client with its own folder. In the browser build it is a separate file, which loads when
 * one of its screens is first opened.
 */
export type Flow<
  Own extends object,
  Inner extends { [Name in keyof Own]?: readonly ScreenIn<Own[Name]>[] } = object,
> = {
  load(): Promise<{ default: Screens<Own> }>
  /** The flow's routes in the root stack. */
  routes: { [Name in keyof Own]: RouteOptions<Own[Name]> }
  /**
   * Nested screens that any screen can open by their own name, without that of their stack, such as
   * `navigate('BlockWallet')`.
   */
  inner?: Inner
  /** Never set. It only holds the types. */
  types?: {
    own: Own
    inner: {
      [Name in Extract<Inner[keyof Inner], readonly unknown[]>[number] & string]: ParamsIn<
        Own[keyof Inner & keyof Own],
        Name
      >
    }
  }
}

/** Loads `src/screens/<name>/screens.ts`, and before it the code and the texts that all flows share. */
export const loadScreens = (name: string) => async () => (await loadMain()).loadFolder(name)

/** Loads the code that all flows share, and the texts of the whole client. */
export async function loadMain() {
  const [main] = await Promise.all([import('./main'), loadAllTexts()])
  return main
}

/** The parameters of a route that holds a stack. Without `screen` the stack's first screen opens. */
export type Nested<Own> =
  | {
      [Name in keyof Own]: { screen: Name } & (undefined extends Own[Name]
        ? { params?: Own[Name] }
        : { params: Own[Name] })
    }[keyof Own]
  | undefined
