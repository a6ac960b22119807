import { useRef, useState } from 'react'
import {
  keyOf,
  limitServices,
  saveLimits,
  type CardKind,
  type CardRecord,
} from '../../services/cards'
import { SYNC_TIME } from '../../services/core/changes'
import { mapAnswered, useAnswer } from '../../shared/useAnswer'
import { useStep } from '../../shared/useStep'
import { contactlessLimitOf, limitOf, recordsOf, writtenAmounts } from './limits'
import type { Channel, Limit, LimitChange, LimitPeriod } from './limits'

/** Limits of one card. A change is shown while it is saved, then the server's values replace it. */
export function useCardLimits(card: CardRecord, kind: CardKind) {
  const key = keyOf(card)
  const services = limitServices[kind]
  const risks = useAnswer(services.read, key)
  const contactless = useAnswer(services.readContactless, key)
  const [saved, setSaved] = useState<{ channel: Channel; change: LimitChange }>()
  /** The latest limits that were saved here. The server may still answer with those before. */
  const own = useRef<{ [Name in Channel]?: { limit: Limit; at: number } }>({})
  const { run, isBusy } = useStep()

  function write(channel: Channel, limit: Limit, period?: LimitPeriod) {
    if (channel !== '4')
      return recordsOf(channel, limit, period, kind).map((record) =>
        services.write({ ...key, ...record }),
      )
    const amounts = writtenAmounts(limit, kind)
    return limit.records.day.map((RecoredCode) =>
      services.writeContactless({
        ...key,
        AmountCumulativePerDay: amounts[1],
        MaxAmount: amounts[3],
        RecoredCode,
      }),
    )
  }

  const changing = (read: (channel: Channel) => Limit) => (channel: Channel) =>
    isBusy && saved?.channel === channel ? saved.change(read(channel)) : read(channel)

  return {
    /** The limits, by channel. Those of contactless payments come from a service of their own. */
    risks: mapAnswered(risks, (records) => changing((channel) => limitOf(channel, records, kind))),
    contactless: mapAnswered(contactless, (records) => changing(() => contactlessLimitOf(records))),
    /** Changes the limit of one period, or all limits of the channel if no period is given. */
    save: (channel: Channel, change: LimitChange, period?: LimitPeriod) =>
      run(async ({ ask }) => {
        setSaved({ channel, change })
        // A record has several limits, and another device may have changed one since this page read them.
        const read =
          channel === '4'
            ? contactlessLimitOf(await ask(services.readContactless(key)))
            : limitOf(channel, await ask(services.read(key)), kind)
        const latest = own.current[channel]
        const isLate = !!latest && Date.now() - latest.at < SYNC_TIME
        const limit = change(isLate ? { ...latest.limit, records: read.records } : read)
        await ask(saveLimits(...write(channel, limit, period)))
        own.current[channel] = { limit: { ...limit, slid: undefined }, at: Date.now() }
      }),
  }
}
