import { useEffect, useState } from 'react'
import { CalculateRemittanceAmount, type RemittanceCalculation } from '../../services/remittances'
import { reasonOf } from '../../shared/messages'
import { useAnswer } from '../../shared/useAnswer'
import type { IRSettings } from '../../store/flowForms'
import { plainDinars, toFils, type Fils } from '../../utils/amounts'

/** The amount that the holder typed last; the other one follows from it. */
export type Typed = { side: 'amount' | 'recipientGets'; text: string }

/** So long after the last digit an amount counts as typed. */
const SETTLED_MS = 400

/** Cash is offered under one code and quoted under two others. */
const CASH = '000'
const quotedAs = ['400', '500']

export function quoteFor(product: string | undefined, quotes: RemittanceCalculation[] = []) {
  const own = quotes.find((quote) => quote.product === product)
  if (own || product !== CASH) return own
  return quotes.find((quote) => quotedAs.includes(quote.product))
}

/** What is sent, what arrives and what it costs, for exactly what stands in the fields now. */
export function useQuote(draft: IRSettings, typed: Typed, balance: Fils) {
  const [settled, setSettled] = useState(typed)
  const settle = () => setSettled(typed)
  useEffect(() => {
    const timer = setTimeout(() => setSettled(typed), SETTLED_MS)
    return () => clearTimeout(timer)
  }, [typed])

  const value = toFils(settled.text)
  const isSent = settled.side === 'amount'
  const isAsked = value > 0 && !(isSent && value > balance)
  const { Country, Currency, City, State, SpecialCaseData, DeliveryService } = draft
  const answer = useAnswer(
    CalculateRemittanceAmount,
    {
      CityCode: City?.CityCode,
      Des_Country_iso_code: Country?.Code,
      Des_currency_iso_code: Currency?.Code,
      Recieved_Amount: isSent ? '0' : plainDinars(value),
      Send_Amount: isSent ? plainDinars(value) : '0',
      StateCode: SpecialCaseData?.isMexico ? State?.StateCode : State?.Code,
    },
    { isReady: isAsked, onFocus: true },
  )

  const isCurrent = typed.side === settled.side && Object.is(toFils(typed.text), value)
  const latest = quoteFor(DeliveryService?.Code, answer.data)
  const isWaiting = toFils(typed.text) > 0 && (!isCurrent || (isAsked && answer.isLoading))
  const quote = isCurrent && isAsked && !answer.isLoading ? latest : undefined
  const [last, setLast] = useState(quote)
  if (quote && quote !== last) setLast(quote)
  return {
    quote,
    /** The last price stays while the next one is on its way, so that nothing jumps. */
    shown: isWaiting ? last : quote,
    isWaiting,
    /** Why the partner gave no price. */
    trouble: isCurrent && isAsked && !isWaiting && !latest ? reasonOf(answer.trouble) : undefined,
    /** Asks at once, or again. */
    calculate() {
      if (!isCurrent) settle()
      else if (isAsked) void answer.reload()
    },
  }
}
