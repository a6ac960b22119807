import { useMemo, useState } from 'react'
import { isRTL } from '../../i18n'
import { GetNotifications, type NotificationFilter } from '../../services/notifications'
import { useAnswer } from '../../shared/useAnswer'
import { contains } from '../../utils/search'

/** Choice in the filter sheet. */
export type Choice = Omit<NotificationFilter, 'NotificationType' | 'language'>

const noFilter: Choice = {
  Sort: 'Descedning',
  startDate: null,
  endDate: null,
  FilterofOptions: 0,
}

/** Loads the notifications, and filters them by the search text. */
export function useInbox(searchText: string) {
  const [kind, setKind] = useState('')
  const [choice, setChoice] = useState(noFilter)
  const answer = useAnswer(GetNotifications, {
    ...choice,
    NotificationType: kind,
    language: isRTL() ? 2 : 1,
  })
  const shown = useMemo(
    () => answer.data?.filter((row) => !searchText || contains(Object.values(row), searchText)),
    [answer.data, searchText],
  )

  /** Loads the notifications. The filter applies to this call only: without one, all are loaded. */
  const load = async (next = noFilter, nextKind = kind) => {
    const isSameRequest = nextKind === kind && JSON.stringify(next) === JSON.stringify(choice)
    setKind(nextKind)
    setChoice(next)
    if (isSameRequest && !answer.isLoading) await answer.reload()
  }

  return {
    answer,
    shown,
    kind: Number(kind),
    isFiltered: choice.FilterofOptions !== noFilter.FilterofOptions,
    load,
    /** Shows all notifications of this kind again: the filter sheet no longer shows its choice. */
    dropFilter: () => setChoice(noFilter),
    loadKind: (code: number) => load(noFilter, code ? String(code) : ''),
  }
}
