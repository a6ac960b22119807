import { secureStorage } from './core/deviceStorage'
import { CrudService } from './core/rest'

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
