import { useEffect, useEffectEvent, useState } from 'react'
import { location } from '../../platform/location'
import type { Position } from '../../platform/location/types'
import { dataOf } from '../../services/core/answer'
import { logAddress, mapSpans, type LookupSource } from '../../services/GoogleLogService'
import { addressAt, isInJordan, type PickedAddress } from '../../services/maps'
import { permissionOnce } from '../../shared/permissions'
import { lookups } from '../../store/RegistrationLookupsAPI'
import { useAppDispatch } from '../../store/store'

/** The centre of Amman, where maps open while the position is unknown. */
export const AMMAN: Position = { latitude: 31.9539, longitude: 35.9106 }

type FoundAddress = PickedAddress & {
  /** The server's id of the city. */
  cityID: string
}

type Options = {
  asker: LookupSource
  /** The address on the page by now. What was typed meanwhile is never replaced. */
  now: () => { city: string; street: string }
  /** Receives an address in Jordan. Its city is one of the server's list, or empty. */
  onFound: (position: Position, address: FoundAddress) => void
}

/** Finds the address at the phone's position when a page opens, and handles places from `MapPicker`. */
export function useFoundAddress({ asker, now, onFound }: Options) {
  const dispatch = useAppDispatch()
  const [isFinding, setFinding] = useState(false)
  const isEmpty = () => !now().city && !now().street

  /** Finds the server's name of a city, which the maps service may spell differently. */
  async function withKnownCity(address: PickedAddress) {
    const cities = dataOf(await dispatch(lookups.cities()))
    const found = address.city.toLowerCase()
    const city =
      cities?.find(({ name, nameAr }) => [name.toLowerCase(), nameAr].includes(found)) ??
      cities?.find(({ name }) => found && found.includes(name.toLowerCase()))
    return { ...address, city: city?.name ?? '', cityID: city?.id ?? '' }
  }

  async function findHere() {
    await permissionOnce('location')
    const position = await location.current().catch(() => undefined)
    const address = position && dataOf(await addressAt(position))
    if (!address) return
    logAddress(asker, position, mapSpans.page, address)
    if (!isInJordan(address)) return
    const known = await withKnownCity(address)
    if (isEmpty()) onFound(position, known)
  }
  const begin = useEffectEvent(async () => {
    if (!isEmpty()) return
    setFinding(true)
    await findHere()
    setFinding(false)
  })
  useEffect(() => void begin(), [])

  return {
    isFinding,
    async pick(position: Position, address: PickedAddress) {
      // The street shows at once, since the list of cities may come late.
      onFound(position, { ...address, city: '', cityID: '' })
      const known = await withKnownCity(address)
      if (!now().city && now().street === address.street) onFound(position, known)
    },
  }
}
