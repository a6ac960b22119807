import { useState } from 'react'
import {
  keyOf,
  limitServices,
  saveLimits,
  type CardKind,
  type CardRecord,
} from '../../services/cards'
import { changePart } from '../../shared/changePart'
import { mapAnswered, useAnswer } from '../../shared/useAnswer'
import { useStep } from '../../shared/useStep'
import { contactlessLimitOf, limitOf, recordsOf, withEarlier, writtenAmount } from './limits'
import type { Channel, Limit, LimitChange, SavedPart } from './limits'

/** Limits of one card. A change is shown while it is saved, then the server's values replace it. */
export function useCardLimits(card: CardRecord, kind: CardKind) {
  const key = keyOf(card)
  const services = limitServices[kind]
  const risks = useAnswer(services.read, key)
  const contactless = useAnswer(services.readContactless, key)
  const [saved, setSaved] = useState<{ channel: Channel; change: LimitChange }>()
  const { run, isBusy } = useStep()

  function write(channel: Channel, limit: Limit, part?: SavedPart) {
    if (channel !== '4')
      return recordsOf(channel, limit, kind, part).map((record) =>
        services.write({ ...key, ...record }),
      )
    const written = writtenAmount(limit, kind, part)
    return limit.records.day.map((RecoredCode) =>
      services.writeContactless({
        ...key,
        AmountCumulativePerDay: written('1'),
        MaxAmount: written('3'),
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
    save: (channel: Channel, change: LimitChange, part?: SavedPart) =>
      run(async ({ ask }) => {
        setSaved({ channel, change })
        const read =
          channel === '4'
            ? contactlessLimitOf(
                withEarlier(await ask(services.readContactless(key)), contactless.data),
              )
            : limitOf(channel, withEarlier(await ask(services.read(key)), risks.data), kind)
        const isSaved = await changePart(`${channel} ${card.CardNumber}`, read, change, (limit) =>
          ask(saveLimits(...write(channel, limit, part))),
        )
        // Another device has made the same change.
        if (!isSaved) await (channel === '4' ? contactless : risks).reload()
      }),
  }
}
