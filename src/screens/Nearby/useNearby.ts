import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { localized } from '../../i18n'
import { location } from '../../platform/location'
import type { Position } from '../../platform/location/types'
import { getLocationByType, type NearbyLocation } from '../../services/locations'
import { contains } from '../../utils/search'
import { citiesLocation } from './cities'
import { filterLocations, type NearbyFilterChoice } from './filterLocations'
import { hasPlace, placeOf, sortByDistance } from './places'

const start: Position = citiesLocation[0].location

/** The locations, what is left of them after a filter, and what the map looks at. */
export function useNearby() {
  const [all, setAll] = useState<NearbyLocation[]>([])
  const [shown, setShown] = useState<NearbyLocation[]>([])
  const [focus, setFocus] = useState(start)
  const [position, setPosition] = useState<Position>()
  const [selected, setSelected] = useState<NearbyLocation>()
  const [isLoading, setLoading] = useState(true)
  const latest = useRef(0)

  /** Of several questions the last one counts, whichever answer comes last. */
  const ask = async <Answer>(question: Promise<Answer>) => {
    const own = ++latest.current
    setLoading(true)
    const answer = await question
    const isLatest = own === latest.current
    if (isLatest) setLoading(false)
    return { answer, isLatest }
  }
  const loadAll = async () => {
    const { answer: rows, isLatest } = await ask(getLocationByType())
    if (!rows) return
    setAll(rows)
    if (isLatest) setShown(rows)
  }
  const open = useEffectEvent(() => void loadAll())
  useEffect(() => open(), [])

  return {
    isLoading,
    shown,
    focus,
    position,
    selected,
    setSelected,

    /** Asks the phone where it is, and looks there unless the holder already looks elsewhere. */
    async findPosition() {
      const found = await location.current().catch(() => undefined)
      if (!found) return
      setPosition(found)
      setFocus((current) => (current === start ? found : current))
    },
    showPosition: () => position && setFocus({ ...position }),

    async filter(choice: NearbyFilterChoice | null) {
      if (!choice) return loadAll()
      const { answer: rows, isLatest } = await ask(filterLocations(choice, all))
      if (!isLatest) return
      const from = choice.city?.location ?? position
      if (choice.city) setFocus(choice.city.location)
      // A choice that fits nothing leaves the map as it was.
      if (!rows.length) return
      setShown(rows)
      setFocus((current) => {
        const [nearest] = sortByDistance(rows.filter(hasPlace), from ?? current)
        return nearest ? placeOf(nearest) : current
      })
    },

    /** Selects the first location of that name or address, filtered out or not. */
    find(text: string) {
      const found = all.find(({ title, address }) =>
        contains([localized(title), localized(address)], text),
      )
      if (found) setSelected(found)
      return !!found
    },
  }
}
