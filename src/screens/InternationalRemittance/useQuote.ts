import { useEffect, useState } from 'react'
import { t } from '../../i18n'
import { CalculateRemittanceAmount, type RemittanceCalculation } from '../../services/remittances'
import { reasonOf } from '../../shared/messages'
import { useAnswer } from '../../shared/useAnswer'
import type { IRSettings } from '../../store/flowForms'
import { plainDinars, toFils, type Fils } from '../../utils/amounts'

/** The amount that the holder typed last. The other one is calculated from it. */
export type Typed = { side: 'amount' | 'recipientGets'; text: string }

const DEBOUNCE_MS = 400

/** The delivery options list cash under one code, the quotes under two others. */
const CASH = '000'
const CASH_QUOTES = ['400', '500']

export function quoteFor(product: string | undefined, quotes: RemittanceCalculation[] = []) {
  const own = quotes.find((quote) => quote.product === product)
  if (own || product !== CASH) return own
  return quotes.find((quote) => CASH_QUOTES.includes(quote.product))
}

/** Calculates the other amount and the price. Never returns a quote for an outdated input. */
export function useQuote(draft: IRSettings, typed: Typed, balance: Fils) {
  const [debounced, setDebounced] = useState(typed)
  const skipDebounce = () => setDebounced(typed)
  useEffect(() => {
    const timer = setTimeout(() => setDebounced(typed), DEBOUNCE_MS)
    return () => clearTimeout(timer)
  }, [typed])

  const value = toFils(debounced.text)
  const isSent = debounced.side === 'amount'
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

  const isCurrent = typed.side === debounced.side && Object.is(toFils(typed.text), value)
  const latest = quoteFor(DeliveryService?.Code, answer.data)
  const isWaiting = toFils(typed.text) > 0 && (!isCurrent || (isAsked && answer.isLoading))
  const quote = isCurrent && isAsked && !answer.isLoading ? latest : undefined
  const [last, setLast] = useState(quote)
  if (quote && quote !== last) setLast(quote)
  return {
    quote,
    /** Keeps the last quote while the next one loads, so that the layout doesn't jump. */
    shown: isWaiting ? last : quote,
    isWaiting,
    /** Why there is no quote. */
    trouble:
      isCurrent && value === 0
        ? t('IRFlow.NotZero')
        : isCurrent && isAsked && !isWaiting && !latest
          ? reasonOf(answer.trouble)
          : undefined,
    /** Loads the quote without waiting for the debounce, or retries. */
    calculate() {
      if (!isCurrent) skipDebounce()
      else if (isAsked) void answer.reload()
    },
  }
}
