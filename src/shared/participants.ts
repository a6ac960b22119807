import type { ParticipantsQuery } from '../services/participants'

/**
 * The participants of the payment network, as `fetchParticipants` is asked for them:
 * `useAnswer(fetchParticipants, participants.banks)`.
 */
export const participants = {
  wallets: {
    ReceiverWalletType: 'M',
    TransactionType: '205=>TransferMoneyIndividual',
    isBank: '0',
  },
  banks: {
    ReceiverWalletType: 'M',
    TransactionType: '205=>TransferMoneyIndividual',
    isBank: '1',
  },
  /** Through them merchants and charities are paid. The first one is the usual one. */
  companies: { ReceiverWalletType: 'C', TransactionType: '206=>MerchantPayment', isBank: '0' },
} satisfies Record<string, ParticipantsQuery>
