import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { Answer, NoData } from '../services/core/answer'
import { decreeingInterval } from '../utils/countdown'

const PAUSE = 61

export type SendCode = () => Promise<Answer>

/** Sends a code by SMS, and another one on request after a pause. */
export function useResend(send: SendCode, { sendsOnOpen = false, isSent = false } = {}) {
  const [secondsLeft, setSecondsLeft] = useState<number>()
  const [trouble, setTrouble] = useState<NoData>()
  const latest = useRef(0)
  const stop = useRef<() => void>(undefined)

  async function ask() {
    const own = ++latest.current
    setTrouble(undefined)
    const answer = await send()
    if (own === latest.current && answer.outcome !== 'done') setTrouble(answer)
  }
  const begin = useEffectEvent(() => {
    if (sendsOnOpen) void ask()
    if (isSent) wait()
  })
  useEffect(() => {
    begin()
    return () => stop.current?.()
  }, [])

  const wait = () => {
    setSecondsLeft(PAUSE)
    stop.current = decreeingInterval(PAUSE, (seconds) => {
      const isOver = seconds === PAUSE
      if (isOver) stop.current = undefined
      setSecondsLeft(isOver ? undefined : seconds)
    })
  }
  const resend = () => {
    if (stop.current) return
    wait()
    void ask()
  }
  return {
    resend,
    isReady: secondsLeft === undefined,
    /** The seconds until another code can be sent; undefined until the countdown starts. */
    secondsLeft: secondsLeft === PAUSE ? undefined : secondsLeft,
    /** Why the last code may not have been sent. */
    trouble,
  }
}
