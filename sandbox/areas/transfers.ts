import { defineArea, refuse, service } from '../define'
import { pay } from '../ledger'
import { toFils } from '../money'
import { findWallet, type State } from '../state'
import { both } from '../texts'
import { OWN } from './participants'

/**
 * The wallet that a transfer reaches, by its number or its alias. Those of other houses are not
 * known here.
 */
export function findReceiver(state: State, name: string, participant: string) {
  if (participant !== OWN) return undefined
  const alias = name.toUpperCase()
  const isCalled = ({ textAlias }: { textAlias: string }) => textAlias && textAlias === alias
  return (
    findWallet(state, name) ??
    Object.values(state.wallets).find(isCalled) ??
    refuse(both('There is no wallet for this number.', 'لا توجد محفظة لهذا الرقم.'))
  )
}

export default defineArea({
  private: {
    RudazaGenericTransfer: service(
      'T',
      'Amount BParty Notes TrxPurpose isNickname=0|1 rcvParticipantID MSGGUID LanguageID {Password}',
      (call) => {
        const { Amount, BParty, Notes, rcvParticipantID } = call.params
        const receiver = findReceiver(call.state, BParty, rcvParticipantID)
        const amount = toFils(Amount)
        const sent = pay(call, { code: '205', amount, party: BParty, note: Notes }, receiver)
        return { TransactionReference: sent.reference }
      },
    ),
  },
})
