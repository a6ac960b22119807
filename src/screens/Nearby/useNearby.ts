import { useEffect, useEffectEvent, useMemo, useState } from 'react'
import { localized } from '../../i18n'
import { location } from '../../platform/location'
import type { Position } from '../../platform/location/types'
import { done, type Answer } from '../../services/core/answer'
import {
  getLocationByType,
  type LocationTypeItem,
  type NearbyLocation,
} from '../../services/locations'
import { useAnswer } from '../../shared/useAnswer'
import { useKept } from '../../shared/useKept'
import { contains } from '../../utils/search'
import { citiesLocation } from './cities'
import { filterLocations, type NearbyFilterChoice } from './filterLocations'
import { hasPlace, sortByDistance } from './places'

const start: Position = citiesLocation[0].location
const nothing: NearbyLocation[] = []

/** The locations of several types in one answer; of a refusal or a loss the first one counts. */
async function locationsOf({
  types,
}: {
  types: LocationTypeItem[]
  number: number
}): Promise<Answer<NearbyLocation[]>> {
  const answers = await Promise.all(types.map(({ requestId }) => getLocationByType(requestId)))
  return (
    answers.find(({ outcome }) => outcome !== 'done') ??
    done(answers.flatMap((answer) => (answer.outcome === 'done' ? answer.data : [])))
  )
}

/** The locations, what is left of them after a filter, and what the map looks at. */
export function useNearby() {
  const [{ choice, number }, setFilter] = useState<{
    choice: NearbyFilterChoice | null
    /** Each press of "Save" asks anew. */
    number: number
  }>({ choice: null, number: 0 })
  const [focus, setFocus] = useState(start)
  const [position, setPosition] = useState<Position>()
  const [selected, setSelected] = useState<NearbyLocation>()

  const all = useAnswer(getLocationByType)
  const types = choice?.type ?? []
  const ofTypes = useAnswer(locationsOf, { types, number }, { isReady: types.length > 0 })
  const answer = types.length ? ofTypes : all

  const found = useMemo(() => {
    const rows = answer.data ?? nothing
    if (!choice) return rows
    // Whoever chose a city alone filters nothing: the map only moves there.
    return choice.type.length || choice.service.length ? filterLocations(choice, rows) : nothing
  }, [choice, answer.data])
  // A choice that fits nothing leaves the map as it was.
  const shown = useKept(found)

  const lookAtFound = useEffectEvent(() => {
    if (!choice || !found.length) return
    setSelected((current) =>
      found.some(({ requestId }) => requestId === current?.requestId) ? current : undefined,
    )
    const [nearest] = sortByDistance(
      found.filter(hasPlace),
      choice.city?.location ?? position ?? focus,
    )
    if (nearest) setFocus({ latitude: nearest.latitude, longitude: nearest.longitude })
  })
  useEffect(() => lookAtFound(), [found])

  return {
    answer,
    shown,
    focus,
    position,
    selected,
    setSelected,

    /** Asks the phone where it is, and looks there unless the holder already looks elsewhere. */
    async findPosition() {
      const here = await location.current().catch(() => undefined)
      if (!here) return
      setPosition(here)
      setFocus((current) => (current === start ? here : current))
    },
    showPosition: () => position && setFocus({ ...position }),

    filter(choice: NearbyFilterChoice | null) {
      setFilter({ choice, number: number + 1 })
      if (choice?.city) setFocus(choice.city.location)
      if (!choice) void all.reload()
    },

    /** Selects the first location of that name or address, filtered out or not. */
    find(text: string) {
      // The page itself says that they are still on their way, or lost.
      if (!all.data) return true
      const found = all.data.find(({ title, address }) =>
        contains([localized(title), localized(address)], text),
      )
      if (found) setSelected(found)
      return !!found
    },
  }
}
