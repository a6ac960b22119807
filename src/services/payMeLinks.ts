import { changes, shows } from './core/changes'
import { privateService } from './core/defineService'
import { EncryptData } from './core/encryption'
import { or, record, rows, optionalText, type ReadBy } from './core/read'
import { CrudService } from './core/rest'

/** A payment link that the holder has sent. */
export const payMeLink = record({
  ReceiverNumber: optionalText,
  Amount: optionalText,
  ENTRY_DATE: optionalText,
  /** "0" pending, "1" paid, "2" declined, "3" expired */
  Status: optionalText,
  Code_ref: optionalText,
  STATUS_DATE: optionalText,
})
export type RuzOvErivRecord = ReadBy<typeof payMeLink>

export const GetRuzOvErivHistory = shows(
  ['payMeLinks'],
  privateService('RudazaRuzOvErivHistory', 'TL', [], rows(payMeLink)),
)

/** The link was sent even if its address and its number can't be read. */
const sentLink = or(record({ refNum: optionalText, sendURL: optionalText }), {
  refNum: '',
  sendURL: '',
})

/** Sends a payment link to a mobile number. */
export const sendRuzOvErivRequest = changes(
  ['payMeLinks'],
  (receiverNumber: string, amount: string) =>
    CrudService.Create(
      'PayMe/RuzOvErivSendURL',
      { receiverNumber: EncryptData(receiverNumber), amount },
      sentLink,
    ),
)
