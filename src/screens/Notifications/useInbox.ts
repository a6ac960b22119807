import { useRef, useState } from 'react'
import { isRTL } from '../../i18n'
import {
  GetNotifications,
  type NotificationFilter,
  type NotificationItem,
} from '../../services/notifications'
import { contains } from '../../utils/search'

/** What the filter sheet chooses. */
export type Choice = Omit<NotificationFilter, 'NotificationType' | 'language'>

const everything: Choice = {
  Sort: 'Descedning',
  startDate: null,
  endDate: null,
  FilterofOptions: 0,
}

/** The holder's notifications: `rows` as they were last received, `shown` after the search. */
export function useInbox() {
  const [language] = useState<1 | 2>(isRTL() ? 2 : 1)
  const [rows, setRows] = useState<NotificationItem[]>()
  const [shown, setShown] = useState<NotificationItem[]>([])
  const [isLoading, setLoading] = useState(true)
  const [question, setQuestion] = useState(0)
  const kind = useRef('')
  const latest = useRef(0)

  /** A choice of the filter sheet serves one load; the next one is of everything again. */
  const load = async (choice?: Choice) => {
    const own = ++latest.current
    setLoading(true)
    const filter = { ...(choice ?? everything), NotificationType: kind.current, language }
    const received = await GetNotifications(filter)
    // Chips can be pressed faster than the server answers: the last one counts.
    if (own !== latest.current) return
    setLoading(false)
    if (!received || JSON.stringify(received) === JSON.stringify(rows)) return
    setRows(received)
    setShown(received)
    if (choice) setQuestion(own)
  }

  return {
    rows,
    shown,
    isLoading,
    /** Another number for each choice that `rows` answer; the same one when they were only read again. */
    question,
    load,
    loadKind(code: number) {
      kind.current = code ? String(code) : ''
      return load(everything)
    },
    search: (text: string) =>
      setShown((rows ?? []).filter((row) => !text || contains(Object.values(row), text))),
  }
}
