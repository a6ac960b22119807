import { useEffect, useRef, useState } from 'react'
import { localized } from '../../i18n'
import { location } from '../../platform/location'
import type { Position } from '../../platform/location/types'
import { getLocationByType, type NearbyLocation } from '../../services/locations'
import { contains } from '../../utils/search'
import { citiesLocation } from './cities'
import { filterLocations, type NearbyFilterChoice } from './filterLocations'
import { placeOf } from './places'

const start: Position = citiesLocation[0].location

/** The locations, what is left of them after a filter, and what the map looks at. */
export function useNearby() {
  const [all, setAll] = useState<NearbyLocation[]>([])
  const [shown, setShown] = useState<NearbyLocation[]>([])
  const [focus, setFocus] = useState(start)
  const [position, setPosition] = useState<Position>()
  const [selected, setSelected] = useState<NearbyLocation>()
  const latest = useRef(0)

  const loadAll = async () => {
    const own = ++latest.current
    const rows = await getLocationByType()
    if (!rows) return
    setAll(rows)
    if (own === latest.current) setShown(rows)
  }
  useEffect(() => void loadAll(), [])

  return {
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
      const own = ++latest.current
      const rows = await filterLocations(choice)
      // Of two choices the later one counts, whichever answer comes last.
      if (own !== latest.current) return
      if (choice.city) setFocus(choice.city.location)
      // A choice that fits nothing leaves the map as it was.
      if (!rows[0]) return
      setShown(rows)
      setFocus(placeOf(rows[0]))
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
