import type { ParticipantsQuery } from '../services/participants'

/**
 * The parameters of `fetchParticipants` for each kind of participant of the payment network:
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
  /** The participants through which merchants and charities are paid. The first one is the default. */
  companies: { ReceiverWalletType: 'C', TransactionType: '206=>MerchantPayment', isBank: '0' },
} satisfies Record<string, ParticipantsQuery>
