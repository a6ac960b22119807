import { t, type TextKey } from '../i18n'

/** What a transaction of the history is called. The server names its kinds in English alone. */
export function kindText(kind: string) {
  const key = `TransactionHistory.Types.${kind}`
  const text = t(key as TextKey)
  return text === key ? kind : text
}
