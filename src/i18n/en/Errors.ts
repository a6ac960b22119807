import { settings } from '../../settings'

export default {
  InvalidVozaTokenValue: 'Your session has expired, please login again.',
  RejectedBasicWallet: `Your Rudaza registration was not completed successfully refer to the nearest Voza shop to register your wallet correctly. For more info please call ${settings.CustomerCareShortNumber} for Voza customers or ${settings.CustomerCareNumber} for other networks`,
  ServiceAvailableOnlyForPrepaid: 'This service is only available for prepaid lines',
  OperationFailed: 'Rejected Operation',
}
