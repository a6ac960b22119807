import type { Position } from '../platform/location/types'
import { secureStorage } from './core/deviceStorage'
import { CrudService } from './core/rest'
import type { PickedAddress } from './maps'

/** Logs a request to the maps service. It returns without waiting, and failures are ignored. */
export async function GoogleLogService(
  request: string,
  response: string,
  screen: string,
  action: string,
  walletID = '',
) {
  const ip = await secureStorage.get('ip')
  void CrudService.Create('GoogleServiceHits/Create', {
    ip,
    screen,
    action,
    request,
    response,
    walletID,
  })
}

/** What the log says about a look-up: the screen, the purpose, and the wallet. */
export type LookupSource = { screen?: string; action: string; walletID?: string }

/**
 * The visible range of the map in degrees, which the log contains: for look-ups by a form and for
 * those on the map picker.
 */
export const mapSpans = {
  page: { latitudeDelta: 0.0922, longitudeDelta: 0.0421 },
  map: { latitudeDelta: 0.09222, longitudeDelta: 0.0544 },
}

/** Logs an address that the maps service has returned. */
export const logAddress = (
  { screen = 'MapSelection', action, walletID }: LookupSource,
  { latitude, longitude }: Position,
  span: (typeof mapSpans)[keyof typeof mapSpans],
  { country, city, street }: PickedAddress,
) =>
  void GoogleLogService(
    JSON.stringify({ latitude, longitude, ...span }),
    JSON.stringify({ country, city, street }),
    screen,
    action,
    walletID,
  )
