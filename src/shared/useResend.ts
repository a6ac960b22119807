import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { isAccepted, type MWResponse } from '../services/bridge'
import { decreeingInterval } from '../utils/countdown'
import { ANSWER_TIME, inTime } from '../utils/inTime'

const PAUSE = 61

export type SendCode = () => Promise<MWResponse | null>

/** Has the server send a code by SMS, and another one on request after a pause. */
export function useResend(send: SendCode, sendsOnOpen = false) {
  const [secondsLeft, setSecondsLeft] = useState<number>()
  const [isLost, setLost] = useState(false)
  const latest = useRef(0)
  const stop = useRef<() => void>(undefined)

  async function ask() {
    const own = ++latest.current
    setLost(false)
    const reply = await inTime(ANSWER_TIME, send()).catch(() => null)
    if (own === latest.current) setLost(!isAccepted(reply))
  }
  const begin = useEffectEvent(() => {
    if (sendsOnOpen) void ask()
  })
  useEffect(() => {
    begin()
    return () => stop.current?.()
  }, [])

  const resend = () => {
    if (stop.current) return
    setSecondsLeft(PAUSE)
    stop.current = decreeingInterval(PAUSE, (seconds) => {
      const isOver = seconds === PAUSE
      if (isOver) stop.current = undefined
      setSecondsLeft(isOver ? undefined : seconds)
    })
    void ask()
  }
  return {
    resend,
    isReady: secondsLeft === undefined,
    /** Of the pause, once it can be shown. */
    secondsLeft: secondsLeft === PAUSE ? undefined : secondsLeft,
    /** The last code is not on its way. */
    isLost,
  }
}
