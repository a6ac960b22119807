import { privateService } from '../core/defineService'
import { nonEmptyText } from '../core/read'

/** Gives the code that a cash machine or an agent asks for. */
export const CashInOut = privateService(
  'VQ_InitiateCashOPTPOST',
  'TLP',
  ['Operation', 'Operationsource', 'Amount', 'MSGGUID'],
  nonEmptyText,
)
