import { useState } from 'react'
import { DisableView } from '../../shared/components/pages/DisableView'
import { holderNow } from '../../store/store'

/** Wraps actions that need an active wallet. For a wallet under review they show a notice instead. */
export function useActiveOnly() {
  const [isNoticeShown, setNoticeShown] = useState(false)
  return {
    whenActive: (action: () => void) => () =>
      holderNow().IsActive ? action() : setNoticeShown(true),
    notice: (
      <DisableView
        visible={isNoticeShown}
        onClose={() => setNoticeShown(false)}
        type="eVoucher"
        textTitle="cards"
      />
    ),
  }
}
