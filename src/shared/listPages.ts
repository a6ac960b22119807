import {
  NavigationRouteContext,
  type NavigationState,
  type PartialState,
} from '@react-navigation/core'
import { useContext, useEffect, useEffectEvent } from 'react'
import { navigationRef } from '../navigation/navigationRef'
import type { Topic } from '../services/core/changes'

type Topics = () => readonly Topic[]
type State = NavigationState | PartialState<NavigationState>

/** What the open pages show, by the keys of their routes. */
const showing = new Map<string, Set<Topics>>()

/** These are figures: no page lists them. */
const figures: readonly Topic[] = ['balance', 'walletRecord']

/** Says what the page around it shows, so that changes of it can lead there. */
export function useShowing(topics: Topics) {
  const key = useContext(NavigationRouteContext)?.key
  const read = useEffectEvent(topics)
  useEffect(() => {
    if (!key) return
    const own = () => read()
    const all = showing.get(key) ?? new Set()
    showing.set(key, all.add(own))
    return () => {
      all.delete(own)
      if (!all.size) showing.delete(key)
    }
  }, [key])
}

/** The keys of the page in sight and of those that Back leads to, the nearest first. */
function wayBack({ type, index, routes }: State): string[] {
  const current = index ?? routes.length - 1
  // Back doesn't lead to the other tabs.
  const open = type === 'tab' ? [routes[current]!] : routes.slice(0, current + 1).reverse()
  return open.flatMap(({ key = '', state }) => [...(state ? wayBack(state) : []), key])
}
function keysBack() {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined
  return state ? wayBack(state) : []
}

/** The nearest page, on the way back, that lists what a change has touched. */
export function listPageOf(topics: readonly Topic[]) {
  const listed = topics.filter((topic) => !figures.includes(topic))
  const lists = (key: string) =>
    [...(showing.get(key) ?? [])].some((shown) => shown().some((topic) => listed.includes(topic)))
  const keys = keysBack()
  const page = keys.find(lists)
  return page === undefined ? undefined : { isInSight: page === keys[0], open: () => backTo(page) }
}

function backTo(page: string) {
  while (keysBack().indexOf(page) > 0 && navigationRef.canGoBack()) navigationRef.goBack()
}
