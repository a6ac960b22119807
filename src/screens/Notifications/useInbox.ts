import { useMemo, useState } from 'react'
import { isRTL } from '../../i18n'
import { GetNotifications, type NotificationFilter } from '../../services/notifications'
import { useAnswer } from '../../shared/useAnswer'
import { contains } from '../../utils/search'

/** What the filter sheet chooses. */
export type Choice = Omit<NotificationFilter, 'NotificationType' | 'language'>

const everything: Choice = {
  Sort: 'Descedning',
  startDate: null,
  endDate: null,
  FilterofOptions: 0,
}

/** The holder's notifications as the server has them, and those that the search has left. */
export function useInbox(searchText: string) {
  const [kind, setKind] = useState('')
  const [choice, setChoice] = useState(everything)
  const answer = useAnswer(GetNotifications, {
    ...choice,
    NotificationType: kind,
    language: isRTL() ? 2 : 1,
  })
  const shown = useMemo(
    () => answer.data?.filter((row) => !searchText || contains(Object.values(row), searchText)),
    [answer.data, searchText],
  )

  /** A choice of the filter sheet serves one load; the next one is of everything again. */
  const load = async (next = everything, nextKind = kind) => {
    const isAsked = nextKind === kind && JSON.stringify(next) === JSON.stringify(choice)
    setKind(nextKind)
    setChoice(next)
    if (isAsked && !answer.isLoading) await answer.reload()
  }

  return {
    answer,
    shown,
    kind: Number(kind),
    load,
    loadKind: (code: number) => load(everything, code ? String(code) : ''),
  }
}
