import { privateService } from './defineService'
import { EncryptData } from './core/encryption'
import { httpClient, type RestEnvelope } from './httpClient'

/** One sent link. */
export type RuzOvErivRecord = {
  ReceiverNumber: string
  Amount: string
  ENTRY_DATE: string
  Status: string
  Code_ref: string
  STATUS_DATE: string
}

export const GetRuzOvErivHistory = privateService<Record<never, never>, RuzOvErivRecord[]>(
  'RudazaRuzOvErivHistory',
  'TL',
)

/** Asks somebody to pay through a link. */
export const sendRuzOvErivRequest = (receiverNumber: string, amount: string) =>
  httpClient.post<RestEnvelope<{ refNum: string; sendURL: string }>>('PayMe/RuzOvErivSendURL', {
    requestObj: { receiverNumber: EncryptData(receiverNumber), amount },
  })
