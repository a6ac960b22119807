import { defineArea, refuse } from '../define'
import { pay } from '../ledger'
import { toFils } from '../money'
import { findWallet } from '../state'
import { both } from '../texts'
import { OWN } from './participants'

export default defineArea({
  private: {
    RudazaGenericTransfer: (call) => {
      const { Amount, BParty = '', Notes = '', rcvParticipantID = OWN } = call.params
      const receiver = findWallet(call.state, BParty)
      if (!receiver && rcvParticipantID === OWN)
        refuse(both('There is no wallet for this number.', 'لا توجد محفظة لهذا الرقم.'))
      const payment = { kind: 'Money Transfer', amount: toFils(Amount), party: BParty, note: Notes }
      return { TransactionReference: pay(call, payment, receiver).reference }
    },
  },
})
