import { changes, shows } from './core/changes'
import { privateService } from './core/defineService'
import { EncryptData } from './core/encryption'
import { filled, record, rows, word, type ReadBy } from './core/read'
import { CrudService } from './core/rest'

/** One sent link. */
export const payMeLink = record({
  ReceiverNumber: filled,
  Amount: filled,
  ENTRY_DATE: word,
  /** "0" pending, "1" paid, "2" declined, "3" expired */
  Status: word,
  Code_ref: word,
  STATUS_DATE: word,
})
export type RuzOvErivRecord = ReadBy<typeof payMeLink>

export const GetRuzOvErivHistory = shows(
  ['payMeLinks'],
  privateService('RudazaRuzOvErivHistory', 'TL', [], rows(payMeLink)),
)

const sentLink = record({ refNum: word, sendURL: word })

/** Asks somebody to pay through a link. */
export const sendRuzOvErivRequest = changes(
  ['payMeLinks'],
  (receiverNumber: string, amount: string) =>
    CrudService.Create(
      'PayMe/RuzOvErivSendURL',
      { receiverNumber: EncryptData(receiverNumber), amount },
      sentLink,
    ),
)
