import { privateService } from '../core/defineService'
import { nonEmptyText } from '../core/read'

/** Returns the code that the holder enters at a cash machine or tells an agent. */
export const CashInOut = privateService(
  'VQ_InitiateCashOPTPOST',
  'TLP',
  ['Operation', 'Operationsource', 'Amount', 'MSGGUID'],
  nonEmptyText,
)
