import { t, type TextKey } from '../i18n'

/** The translated name of a transaction's kind. The server sends kinds in English only. */
export function kindText(kind: string) {
  const key = `TransactionHistory.Types.${kind}`
  const text = t(key as TextKey)
  return text === key ? kind : text
}
