import { privateService } from './core/defineService'
import { filled, record, rows, word, type ReadBy } from './core/read'

export const walletAlias = record({
  /** "Alias" for a text; anything else is the mobile number. */
  AliasType: word,
  Alias: filled,
  /** "Yes" or "No" */
  IsDefault: word,
})
export type WalletAlias = ReadBy<typeof walletAlias>

export const getWalletAliases = privateService('VQ_GetWalletAliases', 'TL', [], rows(walletAlias))
