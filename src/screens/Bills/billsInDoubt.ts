import type { Payment } from '../../payments/descriptor'
import { paymentsUnderWay } from '../../payments/underWay'
import { holderNow } from '../../store/store'
import { sealedStore } from '../../store/sealedStore'
import { billKey } from './keptBills'

type Doubt = { holder: string; key: string }

const kept = sealedStore('billsInDoubt')

async function read(): Promise<Doubt[]> {
  try {
    const stored: unknown = JSON.parse((await kept.get()) ?? '[]')
    return Array.isArray(stored) ? stored.filter((one) => one?.key) : []
  } catch {
    return []
  }
}

// One after the other, so that none writes over what another has just kept.
let last: Promise<unknown> = Promise.resolve()
function change(next: (others: Doubt[], holder: string) => Doubt[], keys: string[]) {
  const holder = holderNow().walletId ?? ''
  const changed = last.then(async () => {
    const others = (await read()).filter((one) => one.holder !== holder || !keys.includes(one.key))
    await kept.set(JSON.stringify(next(others, holder)))
  })
  last = changed.catch(() => {})
  return last
}

function keyOf(payment: Payment) {
  if (payment.paymentType !== 'BillersPostPaid' && payment.paymentType !== 'BillersPrePaid')
    return []
  const isPrePaid = payment.paymentType === 'BillersPrePaid'
  const bill = isPrePaid ? payment.BillerPrePaid : payment.BillerPostPaid
  return billKey({
    billerId: bill.biller_code,
    billerNumber: bill.billingNo,
    serviceType: bill.service_type,
    servicesIdentity: isPrePaid ? payment.BillerPrePaid.prepaidCat : '',
  })
}

/**
 * The bills whose payment was sent without an answer, by `billKey`. Payments of several bills have no
 * message id that would keep the middleware from doing them twice, so the phone remembers them.
 */
export const billsInDoubt = {
  async ofHolder() {
    await last
    const holder = holderNow().walletId
    const together = (await read()).filter((one) => one.holder === holder).map(({ key }) => key)
    // One that was sent alone may have been paid just as well.
    const alone = (await paymentsUnderWay.ofHolder()).flatMap(({ payment }) => keyOf(payment))
    return [...new Set([...together, ...alone])]
  },
  keep: (keys: string[]) =>
    change((others, holder) => [...others, ...keys.map((key) => ({ holder, key }))], keys),
  drop: (key: string) => change((others) => others, [key]),
}
