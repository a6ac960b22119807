import { NavigationContext } from '@react-navigation/core'
import { useCallback, useContext, useEffect, useState } from 'react'
import { nfc } from '../../platform/nfc'
import type { CardRecord } from '../../services/cards'

async function isDefault(card: string) {
  if (!nfc.isOffered) return false
  if (await nfc.countCards()) return nfc.isDefault(card)
  await nfc.clearDefault()
  return false
}

/** Whether the phone pays with this card when none is chosen. Other screens may change that. */
export function useDefaultCard({ CardNumber }: CardRecord) {
  const [found, setFound] = useState<{ card: string; is: boolean }>()
  const check = useCallback(
    () =>
      isDefault(CardNumber).then(
        (is) => setFound({ card: CardNumber, is }),
        () => setFound(undefined),
      ),
    [CardNumber],
  )
  useEffect(() => void check(), [check])
  const screen = useContext(NavigationContext)
  useEffect(() => screen?.addListener('focus', () => void check()), [screen, check])
  return { isShown: found?.card === CardNumber && found.is, check }
}
