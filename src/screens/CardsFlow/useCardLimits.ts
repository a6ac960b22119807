import { useState } from 'react'
import {
  keyOf,
  limitServices,
  saveLimits,
  type CardKind,
  type CardRecord,
} from '../../services/cards'
import { mapAnswered, useAnswer } from '../../shared/useAnswer'
import { useStep } from '../../shared/useStep'
import { contactlessLimitOf, limitOf, recordsOf, writtenAmounts } from './limits'
import type { Channel, Limit, LimitPeriod } from './limits'

/** Limits of one card. A change is shown while it is saved, then the server's values replace it. */
export function useCardLimits(card: CardRecord, kind: CardKind) {
  const key = keyOf(card)
  const services = limitServices[kind]
  const risks = useAnswer(services.read, key)
  const contactless = useAnswer(services.readContactless, key)
  const [changed, setChanged] = useState<{ channel: Channel; limit: Limit }>()
  const { run } = useStep()

  function write(channel: Channel, limit: Limit, period?: LimitPeriod) {
    if (channel !== '4')
      return recordsOf(channel, limit, period, kind).map((record) =>
        services.write({ ...key, ...record }),
      )
    const amounts = writtenAmounts(limit, kind)
    return [
      services.writeContactless({
        ...key,
        AmountCumulativePerDay: amounts[1],
        MaxAmount: amounts[3],
        RecoredCode: limit.records.day,
      }),
    ]
  }

  const changing = (read: (channel: Channel) => Limit) => (channel: Channel) =>
    changed?.channel === channel ? changed.limit : read(channel)

  return {
    /** The limits, by channel. Those of contactless payments come from a service of their own. */
    risks: mapAnswered(risks, (records) => changing((channel) => limitOf(channel, records, kind))),
    contactless: mapAnswered(contactless, (records) => changing(() => contactlessLimitOf(records))),
    /** Saves the limit of one period, or all limits of the channel if no period is given. */
    save: (channel: Channel, limit: Limit, period?: LimitPeriod) =>
      run(async ({ ask }) => {
        setChanged({ channel, limit })
        await ask(saveLimits(...write(channel, limit, period))).finally(() => setChanged(undefined))
      }),
  }
}
