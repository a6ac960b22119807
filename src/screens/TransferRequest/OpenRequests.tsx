import { useState } from 'react'
import type { SwipeAction } from '../../shared/components/lists/SwipeRow'
import { SwipeRow } from '../../shared/components/lists/SwipeRow'
import { t } from '../../i18n'
import type { MoneyRequestItem } from '../../services/moneyRequests'
import type { Answered } from '../../shared/useAnswer'
import { RequestLine } from './RequestLine'
import { RequestList } from './RequestList'
import { filterOpen, isGroup } from './requests'

type Props = {
  answer: Answered<MoneyRequestItem[]>
  actionsOf: (request: MoneyRequestItem) => SwipeAction[]
  onOpen: (request: MoneyRequestItem) => void
}

const byEntry = ({ EntryDate }: MoneyRequestItem) => EntryDate

/** The open requests. Rows have their actions behind a swipe. */
export function OpenRequests({ answer, actionsOf, onOpen }: Props) {
  const [openRow, setOpenRow] = useState('')
  return (
    <RequestList
      answer={answer}
      dateOf={byEntry}
      filter={filterOpen}
      emptyText={t('RequestMoney.emptyDesc')}
      ticks={[
        {
          isExclusive: true,
          options: [
            { value: 'Individual Request', text: t('RequestMoney.IndividualRequest') },
            { value: 'Group Request', text: t('RequestMoney.GroupRequest') },
          ],
        },
        {
          isExclusive: true,
          options: [
            { value: 'oldToNew', text: t('RequestMoney.OldToNew') },
            { value: 'newToOld', text: t('RequestMoney.NewToOld') },
          ],
        },
      ]}
      renderRow={({ request, title }) => (
        <SwipeRow
          label={isGroup(request) ? request.RequestName : title}
          actions={actionsOf(request)}
          isOpen={openRow === request.RequestID}
          onToggle={(isOpen) => setOpenRow(isOpen ? request.RequestID : '')}
          onPress={() => onOpen(request)}
        >
          <RequestLine request={request} title={title} />
        </SwipeRow>
      )}
    />
  )
}
