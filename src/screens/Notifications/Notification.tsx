import Bell from 'lucide/dist/esm/icons/bell.mjs'
import Ellipsis from 'lucide/dist/esm/icons/ellipsis.mjs'
import { startTransition, useCallback, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { Answer } from '../../services/core/answer'
import {
  DeleteNotifications,
  NotificationKind,
  UpdateNotifications,
  type NotificationItem,
} from '../../services/notifications'
import { AppColors } from '../../shared/colors'
import { AnswerList } from '../../shared/components/lists/AnswerList'
import { BaseScreen } from '../../shared/components/pages/BaseScreen'
import { FilterButtons } from '../../shared/components/choices/FilterButtons'
import { Icon } from '../../shared/components/content/Icon'
import { SearchFieldWithFilter } from '../../shared/components/fields/SearchFieldWithFilter'
import { TobNavBar } from '../../shared/components/pages/TobNavBar'
import { space } from '../../shared/theme'
import { useStep } from '../../shared/useStep'
import { ActionsSheet } from './ActionsSheet'
import { FilterSheet } from './FilterSheet'
import { NotificationCard } from './NotificationCard'
import { useInbox } from './useInbox'

const noSelection = { isSelecting: false, ids: [] as string[], isRead: false }

/** The holder's inbox. */
export default function Notification() {
  const [searchText, setSearchText] = useState('')
  const { answer, shown, kind, isFiltered, load, loadKind, dropFilter } = useInbox(searchText)
  const { run } = useStep()
  const [selection, setSelection] = useState(noSelection)
  const [open, setOpen] = useState<'filter' | 'actions'>()
  const { isSelecting, isRead } = selection
  // After a lost answer the list may come back without some of the selected ones.
  const ids = selection.ids.filter((id) => answer.data?.some(({ reqId }) => reqId === id))

  const close = () => {
    setOpen(undefined)
    setSelection(noSelection)
  }
  const toggle = useCallback(
    (id: string) =>
      setSelection(({ ids, ...rest }) => ({
        ...rest,
        ids: ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id],
      })),
    [],
  )
  const select = useCallback(() => setSelection({ ...noSelection, isSelecting: true }), [])
  const openMenu = useCallback(({ reqId, isRead }: NotificationItem) => {
    setSelection({ isSelecting: false, ids: [reqId], isRead })
    setOpen('actions')
  }, [])

  /** Keeps the selection for another try if the server refuses. */
  const change = (service: (ids: string[]) => Promise<Answer>) => () => {
    setOpen(undefined)
    void run(async ({ ask }) => {
      await ask(service(ids), { title: t('General.PleaseTryAgain') })
      setSelection(noSelection)
      dropFilter()
    })
  }

  return (
    <BaseScreen>
      <TobNavBar
        title={t('Notification.Notification')}
        icon={isSelecting && <Icon of={Ellipsis} color={AppColors.black} />}
        iconLabel={t('profile.title')}
        onRightPress={() => setOpen('actions')}
      />
      <View style={styles.top}>
        <FilterButtons
          buttons={[
            { id: NotificationKind.All, text: t('Notification.All') },
            { id: NotificationKind.Transactions, text: t('Notification.Transactions') },
            { id: NotificationKind.Offer, text: t('Notification.Offers') },
            { id: NotificationKind.Foryou, text: t('Notification.Foryou') },
          ]}
          picked={kind}
          onPick={loadKind}
        />
        <SearchFieldWithFilter
          setSearchText={(text) =>
            // A transition, so that typing doesn't wait for the list to render.
            startTransition(() => setSearchText(text))
          }
          onFilterPress={() => setOpen('filter')}
          isFiltered={isFiltered}
        />
      </View>
      <AnswerList
        part={searchText}
        answer={answer}
        rows={shown}
        search={searchText}
        isPart={isFiltered || !!kind}
        keyOf={({ reqId }) => reqId}
        empty={{
          icon: Bell,
          title: t('Notification.Notificationsareempty'),
          text: t('Notification.Youwillreceivenotificationwhenyouraccountisactive!'),
        }}
        renderRow={(item) => (
          <NotificationCard
            item={item}
            isSelected={isSelecting ? ids.includes(item.reqId) : undefined}
            onToggle={toggle}
            onLongPress={select}
            onMenu={openMenu}
          />
        )}
      />
      <FilterSheet
        visible={open === 'filter'}
        onClose={close}
        onApply={(choice) => void load(choice)}
      />
      <ActionsSheet
        visible={open === 'actions'}
        onClose={close}
        isSelecting={isSelecting}
        hasSelected={!!ids.length}
        onMark={isRead ? undefined : change(UpdateNotifications)}
        onDelete={change(DeleteNotifications)}
      />
    </BaseScreen>
  )
}

const styles = StyleSheet.create({
  top: { gap: space.m, paddingVertical: space.m },
})
