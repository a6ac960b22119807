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

/** The topics that the open pages show, by route key. */
const shownTopics = new Map<string, Set<Topics>>()

/** Topics that are single values: no page lists them. */
const singleValues: readonly Topic[] = ['balance', 'walletRecord']

/** Registers the topics that the current page shows, so that `listPageOf` can find the page. */
export function useShowing(topics: Topics) {
  const key = useContext(NavigationRouteContext)?.key
  const read = useEffectEvent(topics)
  useEffect(() => {
    if (!key) return
    const own = () => read()
    const all = shownTopics.get(key) ?? new Set()
    shownTopics.set(key, all.add(own))
    return () => {
      all.delete(own)
      if (!all.size) shownTopics.delete(key)
    }
  }, [key])
}

/** The route keys of the visible page and the pages behind it, the nearest first. */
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

/** The nearest open page that lists one of the topics that a change affected. */
export function listPageOf(topics: readonly Topic[]) {
  const listed = topics.filter((topic) => !singleValues.includes(topic))
  const lists = (key: string) =>
    [...(shownTopics.get(key) ?? [])].some((shown) =>
      shown().some((topic) => listed.includes(topic)),
    )
  const keys = keysBack()
  const page = keys.find(lists)
  return page === undefined ? undefined : { isInSight: page === keys[0], open: () => backTo(page) }
}

function backTo(page: string) {
  while (keysBack().indexOf(page) > 0 && navigationRef.canGoBack()) navigationRef.goBack()
}
