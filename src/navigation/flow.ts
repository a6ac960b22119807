import type { RouteProp } from '@react-navigation/core'
import type { ReactNode } from 'react'
import { loadAllTexts } from '../i18n'
import type { ScreenOptions } from './stackOf'

type AnyRoutes = Record<string, object | undefined>

/** The route that a screen is drawn for: its name, and the parameters it was opened with. */
export type RouteOf<Own extends object, Name extends keyof Own> = RouteProp<
  Own & AnyRoutes,
  Name & string
>

/** A screen for each route. One that was made for another route, or for other parameters, is an error. */
export type Screens<Own extends object> = {
  // The handle differs with the stack; `ScreenProps` gives each screen its own.
  [Name in keyof Own]: (props: { navigation: never; route: RouteOf<Own, Name> }) => ReactNode
}

/** What the phone's back button does. */
export type Back = 'goBack' | 'disabled' | 'closeApp'

type ScreenIn<Stack> = Stack extends { screen: infer Name extends string } ? Name : never
type ParamsIn<Stack, Name> =
  Extract<Stack, { screen: Name }> extends { params?: infer Params } ? Params : never

/** How a route of the root stack comes up, and how the phone's back button leaves it. */
export type RouteOptions<Params = unknown> = ScreenOptions & {
  /** Holds for all screens of a stack. Without it the button goes back. */
  back?: Back
  /** For a stack that was opened at one of these screens. */
  backAt?: { [Name in ScreenIn<Params>]?: Back }
}

/**
 * A part of the client that has a folder of its own, and in the browser a file of its own, which loads
 * when the first of its screens is opened.
 */
export type Flow<
  Own extends object,
  Inner extends { [Name in keyof Own]?: readonly ScreenIn<Own[Name]>[] } = object,
> = {
  load(): Promise<{ default: Screens<Own> }>
  /** Its routes in the root stack. */
  routes: { [Name in keyof Own]: RouteOptions<Own[Name]> }
  /**
   * Screens inside its stacks that others open by their bare name: `navigate('BlockWallet')` works
   * from everywhere.
   */
  inner?: Inner
  /** Never set: it carries the types. */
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

/** Loads the screens that `src/screens/<name>/screens.ts` exports, after what all flows share. */
export const folder = (name: string) => async () => (await loadMain()).loadFolder(name)

/** What everything after the first page shares, with its texts. */
export async function loadMain() {
  const [main] = await Promise.all([import('./main'), loadAllTexts()])
  return main
}

/** A stack of screens behind one route; without `screen` its first one opens. */
export type Nested<Own> =
  | {
      [Name in keyof Own]: { screen: Name } & (undefined extends Own[Name]
        ? { params?: Own[Name] }
        : { params: Own[Name] })
    }[keyof Own]
  | undefined
