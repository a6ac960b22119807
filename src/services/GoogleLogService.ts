import type { Position } from '../platform/location/types'
import { secureStorage } from './core/deviceStorage'
import { CrudService } from './core/rest'
import type { PickedAddress } from './maps'

/** Reports one question to the maps service. The caller goes on at once, and a failure is not reported. */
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

/** Who looked for an address, as the log has it: the screen, the page that it was for, and the wallet. */
export type LookupSource = { screen?: string; action: string; walletID?: string }

/** Degrees that a map shows: of a page's own look-up, and of the map on which a place is picked. */
export const mapSpans = {
  page: { latitudeDelta: 0.0922, longitudeDelta: 0.0421 },
  map: { latitudeDelta: 0.09222, longitudeDelta: 0.0544 },
}

/** Reports an address that the maps service has given. */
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
