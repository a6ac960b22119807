import { useEffect, useEffectEvent, useMemo, useState } from 'react'
import { localized } from '../../i18n'
import { location } from '../../platform/location'
import type { Position } from '../../platform/location/types'
import { joinAnswers } from '../../services/core/answer'
import {
  getLocationByType,
  type LocationTypeItem,
  type NearbyLocation,
} from '../../services/locations'
import { useAnswer } from '../../shared/useAnswer'
import { contains } from '../../utils/search'
import { citiesLocation } from './cities'
import { filterLocations, type NearbyFilterChoice } from './filterLocations'
import { hasPlace, sortByDistance } from './places'

const start: Position = citiesLocation[0].location
const noLocations: NearbyLocation[] = []

/** Loads the locations of several types. */
const locationsOf = async ({ types }: { types: LocationTypeItem[]; number: number }) =>
  joinAnswers(await Promise.all(types.map(({ requestId }) => getLocationByType(requestId))))

/** State of the screen: the locations, the filter, the selection and the centre of the map. */
export function useNearby() {
  const [{ choice, number }, setFilter] = useState<{
    choice: NearbyFilterChoice | null
    /** Increased by each press of "Save", which reloads the locations. */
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
    const rows = answer.data ?? noLocations
    if (!choice) return rows
    // If only a city was chosen, keep all locations and just move the map there.
    return choice.type.length || choice.service.length ? filterLocations(choice, rows) : noLocations
  }, [choice, answer.data])
  // If the filter matches no location, keep the ones from before on the map.
  const [shown, setShown] = useState(found)
  if (found.length && found !== shown) setShown(found)

  const centreOnMatches = useEffectEvent(() => {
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
  useEffect(() => centreOnMatches(), [found])

  return {
    answer,
    isFiltered: !!(choice?.type.length || choice?.service.length),
    city: choice?.city,
    shown,
    focus,
    position,
    selected,
    setSelected,

    /** Reads the phone's position, and centres the map there unless the holder has moved it already. */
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

    /** Selects the first location whose name or address matches. Ignores the filter. */
    find(text: string) {
      const found = (all.data ?? answer.data)?.find(({ title, address }) =>
        contains([localized(title), localized(address)], text),
      )
      if (found) setSelected(found)
      // Until all locations are loaded, nobody knows that there is none.
      return !!found || !all.data
    },
  }
}
