import { useState } from 'react'
import {
  keyOf,
  limitServices,
  saveLimits,
  type CardKind,
  type CardRecord,
} from '../../services/cards'
import { useAnswer, type Answered } from '../../shared/useAnswer'
import { useStep } from '../../shared/useStep'
import { contactlessLimitOf, limitOf, recordsOf } from './limits'
import type { Channel, Limit, LimitPeriod } from './limits'

/** Limits of one card. A change is shown while it is saved, then the server's values replace it. */
export function useCardLimits(card: CardRecord, kind: CardKind) {
  const key = keyOf(card)
  const services = limitServices[kind]
  const risks = useAnswer(services.read, key)
  const contactless = useAnswer(services.readContactless, key)
  const [changed, setChanged] = useState<{ channel: Channel; limit: Limit }>()
  const { run } = useStep()

  const write = (channel: Channel, limit: Limit, period?: LimitPeriod) =>
    channel === '4'
      ? [
          services.writeContactless({
            ...key,
            AmountCumulativePerDay: limit.amounts[1],
            MaxAmount: limit.amounts[3],
            RecoredCode: limit.records.day,
          }),
        ]
      : recordsOf(channel, limit, period, kind).map((record) =>
          services.write({ ...key, ...record }),
        )

  const limitOfChannel = (channel: Channel): Limit | undefined => {
    if (changed?.channel === channel) return changed.limit
    if (channel === '4') return contactless.data && contactlessLimitOf(contactless.data)
    return risks.data && limitOf(channel, risks.data, kind)
  }
  const isLost = [risks, contactless].some(({ data, isLoading }) => !data && !isLoading)
  const answer: Answered<typeof limitOfChannel> = {
    // Returns undefined for channels that are still loading.
    data: isLost ? undefined : limitOfChannel,
    isLoading: false,
    trouble: risks.trouble || contactless.trouble,
    reload: async () => void (await Promise.all([risks.reload(), contactless.reload()])),
  }

  return {
    answer,
    /** Saves the limit of one period, or all limits of the channel if no period is given. */
    save: (channel: Channel, limit: Limit, period?: LimitPeriod) =>
      run(async ({ ask }) => {
        setChanged({ channel, limit })
        await ask(saveLimits(...write(channel, limit, period))).finally(() => setChanged(undefined))
      }),
  }
}
