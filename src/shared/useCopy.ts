import { useEffect, useState } from 'react'
import { clipboard } from '../platform/clipboard'

const TOLD_MS = 2000

/** Copies a text, and says for a moment that it did. */
export function useCopy(text: string) {
  const [isCopied, setCopied] = useState(false)
  useEffect(() => {
    if (!isCopied) return
    const timer = setTimeout(() => setCopied(false), TOLD_MS)
    return () => clearTimeout(timer)
  }, [isCopied])
  return { isCopied, copy: () => void clipboard.copy(text).then(() => setCopied(true)) }
}
