import { randomInt } from 'node:crypto'
import { defineArea, service } from '../define'
import { HttpError } from '../http'
import { book, checkPayment, priceNow } from '../ledger'
import { toFils } from '../money'
import { findWallet, type State } from '../state'
import { checkLimits, type TransactionCode } from '../tariff'
import { both } from '../texts'

type CashCode = {
  wallet: string
  /** The transaction code, which determines the fee and the name in the history. */
  code: TransactionCode
  /** In fils, negative for a withdrawal. */
  amount: number
  fee: number
  endsAt: string
}

declare module '../state' {
  interface State {
    /** The one-time codes that are not used yet. */
    cashCodes: Record<string, CashCode>
  }
}

const LIFETIME = 5 * 60_000

const places = {
  machine: both('Cash machine Abdali', 'صراف آلي العبدلي'),
  agent: both('Khalda Mobile Centre', 'مركز خلدا للهواتف'),
}

/** Simulates a cash machine or an agent where the holder enters the code. */
export function useCashCode(state: State, given: string) {
  const found = Object.hasOwn(state.cashCodes, given) ? state.cashCodes[given] : undefined
  const wallet = findWallet(state, found?.wallet)
  if (!found || !wallet || Date.parse(found.endsAt) < Date.now())
    throw new HttpError(400, 'There is no such code, or its time is over')
  if (found.amount < 0 && wallet.balance < found.fee - found.amount)
    throw new HttpError(400, 'The balance is not enough any more')
  delete state.cashCodes[given]
  const { code, amount, fee } = found
  const place = code === '204' ? places.agent : places.machine
  return book(state, wallet, { kind: state.tariff[code].kind, amount, fee, place })
}

/** Draws a code that no other unused code equals. */
function newCode({ cashCodes }: State) {
  for (;;) {
    const code = String(randomInt(100_000, 1_000_000))
    if (!Object.hasOwn(cashCodes, code)) return code
  }
}

/** Codes for depositing and withdrawing cash. */
export default defineArea({
  seed: () => ({ cashCodes: {} }),

  private: {
    VQ_InitiateCashOPTPOST: service(
      'TL',
      'Operation=200|201 Operationsource=100|101 Amount MSGGUID {Password}',
      (call) => {
        const { state, wallet, params } = call
        const isIn = params.Operation === '200'
        const code = isIn ? '202' : params.Operationsource === '100' ? '203' : '204'
        const amount = toFils(params.Amount)
        if (isIn) checkLimits(state, wallet, code, amount)
        const { fee } = isIn
          ? priceNow(call, { code, amount })
          : checkPayment(call, { code, amount })
        const digits = newCode(state)
        const endsAt = new Date(Date.now() + LIFETIME).toISOString()
        const signed = isIn ? amount : -amount
        state.cashCodes[digits] = { wallet: wallet.number, code, amount: signed, fee, endsAt }
        return digits
      },
    ),
  },
})
