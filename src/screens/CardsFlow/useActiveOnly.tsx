import { useState } from 'react'
import { DisableView } from '../../shared/components/pages/DisableView'
import { holderNow } from '../../store/store'

/** Keeps what a wallet under review can't do yet: it is told so in place of the action. */
export function useActiveOnly() {
  const [isTold, setTold] = useState(false)
  return {
    whenActive: (action: () => void) => () => (holderNow().IsActive ? action() : setTold(true)),
    notice: (
      <DisableView
        isModalVisible={isTold}
        toggleModal={() => setTold(false)}
        type="eVoucher"
        textTitle="cards"
      />
    ),
  }
}
