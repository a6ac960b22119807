import { EncryptData } from './encryption'
import { httpClient } from './httpClient'

/** Links this phone's push subscription to a wallet. Either may not be known yet. */
export const UpdateUserPlayerId = ({
  userName = '',
  playerID = '',
}: {
  userName?: string
  playerID?: string
}) =>
  httpClient.post('ApplicationUser/UpdatePlayerID', {
    requestObj: { userName: EncryptData(userName), playerID: EncryptData(playerID) },
  })
