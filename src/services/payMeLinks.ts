import { changes, shows } from './core/changes'
import { privateService } from './core/defineService'
import { EncryptData } from './core/encryption'
import { nonEmptyText, record, rows, optionalText, type ReadBy } from './core/read'
import { CrudService } from './core/rest'

/** A payment link that the holder has sent. */
export const payMeLink = record({
  ReceiverNumber: nonEmptyText,
  Amount: nonEmptyText,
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

const sentLink = record({ refNum: optionalText, sendURL: optionalText })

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
