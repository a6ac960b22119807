import { useEffect, useEffectEvent, useState } from 'react'
import { location } from '../../platform/location'
import type { Position } from '../../platform/location/types'
import { dataOf } from '../../services/core/answer'
import { logAddress, mapSpans, type LookupSource } from '../../services/GoogleLogService'
import { addressAt, isInJordan, type PickedAddress } from '../../services/maps'
import { locationPermission } from '../../shared/permissions'
import { lookups } from '../../store/RegistrationLookupsAPI'
import { useAppDispatch } from '../../store/store'

/** The middle of Amman, for maps of somebody whose place isn't known. */
export const AMMAN: Position = { latitude: 31.9539, longitude: 35.9106 }

type FoundAddress = PickedAddress & {
  /** How the server knows the city. */
  cityID: string
}

type Options = {
  asker: LookupSource
  /** Whether there is no address yet. Whatever was typed or picked is better known than what is found. */
  isWanted: () => boolean
  /** Receives an address in Jordan; its city is one of the server's, or empty. */
  onFound: (position: Position, address: FoundAddress) => void
}

/** Looks for the address of the holder's place when a page opens, and takes what `MapPicker` gives. */
export function useFoundAddress({ asker, isWanted, onFound }: Options) {
  const dispatch = useAppDispatch()
  const [isFinding, setFinding] = useState(false)

  /** The maps service writes cities in its own way. */
  async function withKnownCity(address: PickedAddress) {
    const cities = dataOf(await dispatch(lookups.cities())) ?? []
    const found = address.city.toLowerCase()
    const city =
      cities.find(({ name, nameAr }) => [name.toLowerCase(), nameAr].includes(found)) ??
      cities.find(({ name }) => found && found.includes(name.toLowerCase()))
    return { ...address, city: city?.name ?? '', cityID: city?.id ?? '' }
  }

  async function findHere() {
    await locationPermission()
    const position = await location.current().catch(() => undefined)
    const address = position && dataOf(await addressAt(position))
    if (!address) return
    logAddress(asker, position, mapSpans.page, address)
    if (!isInJordan(address)) return
    const known = await withKnownCity(address)
    if (isWanted()) onFound(position, known)
  }
  const begin = useEffectEvent(async () => {
    if (!isWanted()) return
    setFinding(true)
    await findHere()
    setFinding(false)
  })
  useEffect(() => void begin(), [])

  return {
    isFinding,
    pick: async (position: Position, address: PickedAddress) =>
      onFound(position, await withKnownCity(address)),
  }
}
