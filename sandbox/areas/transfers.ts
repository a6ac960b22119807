import { defineArea, refuse, service } from '../define'
import { pay } from '../ledger'
import { toFils } from '../money'
import { findWallet, type State } from '../state'
import { both } from '../texts'
import { banks, companyPurposes, OWN, purposes } from './participants'

/** Finds the receiver's wallet by number or alias. Undefined if it belongs to another participant. */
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
    // Receivers at other participants always count as people.
    VQ_CLIQAliasResolve: service(
      'TL',
      'Sender BParty RcvParticipantID',
      ({ state, params }) => {
        const receiver = findReceiver(state, params.BParty, params.RcvParticipantID)
        return { ReciverType: receiver?.isCompany ? '1' : '0' }
      },
      { success: 'one' },
    ),
    VQ_GetCorpOperationPurposes: service(
      'TL',
      'TransID=1 ReceiverWalletID ReceiverWalletType=C',
      () => companyPurposes,
      { success: 'data' },
    ),
    VQ_GetIndvOperationPurposes: service(
      'TL',
      'TransID=0 ReceiverWalletID ReceiverWalletType=M',
      () => purposes,
      { success: 'data' },
    ),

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

    VQ_IBANTransfer: service(
      'TL',
      'RecIBAN Amount rcvParticipantID PurposeID receiverCountry receiverCity receiverStateProvinceRegion receiverAddress receiverName PromoCode Note {PIN}',
      (call) => {
        const { RecIBAN, Amount, rcvParticipantID, receiverName, PromoCode, Note } = call.params
        const bank = banks.find(({ Value }) => Value === rcvParticipantID)
        if (!/^JO\d{2}[A-Z]{4}\d{4}[A-Z\d]{18}$/.test(RecIBAN) || !bank)
          refuse(both('There is no such account.', 'لا يوجد مثل هذا الحساب.'))
        const payment = { amount: toFils(Amount), promoCode: PromoCode, note: Note }
        const sent = pay(call, { code: '302', ...payment, party: RecIBAN, place: receiverName })
        return { TransactionReference: sent.reference }
      },
    ),
  },
})
