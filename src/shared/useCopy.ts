import { useEffect, useState } from 'react'
import { clipboard } from '../platform/clipboard'

const TOLD_MS = 2000

/** Copies a text, and says for a moment that it did, or for good. */
export function useCopy(text: string, isForGood = false) {
  const [isCopied, setCopied] = useState(false)
  useEffect(() => {
    if (!isCopied || isForGood) return
    const timer = setTimeout(() => setCopied(false), TOLD_MS)
    return () => clearTimeout(timer)
  }, [isCopied, isForGood])
  const copied = () => setCopied(true)
  // A browser may refuse: then nothing says that it was copied.
  return { isCopied, copy: () => void clipboard.copy(text).then(copied, () => {}) }
}
