import { getIsNickname } from '../../utils/mobileNumbers'
import { privateService } from '../core/defineService'

const transfer = privateService('RudazaGenericTransfer', 'TP', [
  'Amount',
  'BParty',
  'Notes',
  'TrxPurpose',
  'isNickname',
  'rcvParticipantID',
  'MSGGUID',
  'LanguageID',
])
/** Transfers money to a wallet, by its number or an alias. */
export const RudazaTransfer = (given: Omit<Parameters<typeof transfer>[0], 'isNickname'>) =>
  transfer({ ...given, isNickname: getIsNickname(String(given.BParty)) })

const transferForRequester = privateService(
  'RudazaTransferForRequesterPOST',
  'TLP',
  ['Amount', 'BParty', 'Notes', 'RecieverRecordID', 'RequestID', 'isNickname', 'MSGGUID'],
  undefined,
  { extras: { isPassword: true } },
)
/** Transfers money to the wallet that has requested it. */
export const RudazaTransferForRequester = (
  given: Omit<Parameters<typeof transferForRequester>[0], 'isNickname'>,
) => transferForRequester({ ...given, isNickname: getIsNickname(String(given.BParty)) })

/** Transfers money to a Jordanian bank account. */
export const IBANTransfer = privateService('VQ_IBANTransfer', 'TLN', [
  'RecIBAN',
  'Amount',
  'rcvParticipantID',
  'PurposeID',
  'receiverCountry?',
  'receiverCity?',
  'receiverStateProvinceRegion?',
  'receiverAddress',
  'receiverName',
  'PromoCode',
  'Note',
])
