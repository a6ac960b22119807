import { useContext, useEffect, useState } from 'react'
import { t } from '../i18n'
import { clipboard } from '../platform/clipboard'
import { MessageContext } from './components/popups/MessageProvider'

/** Copies a text; `isCopied` is true for `toldFor` milliseconds. A browser may refuse. */
export function useCopy(text: string, toldFor = 2000) {
  const { say } = useContext(MessageContext)
  const [count, setCount] = useState(0)
  useEffect(() => {
    if (!count || toldFor === Infinity) return
    const timer = setTimeout(() => setCount(0), toldFor)
    return () => clearTimeout(timer)
  }, [count, toldFor])
  const copied = () => setCount((before) => before + 1)
  const refused = () => say({ icon: 'error', text: t('General.NotCopied') })
  return { isCopied: count > 0, copy: () => void clipboard.copy(text).then(copied, refused) }
}
