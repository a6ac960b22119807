import Bell from 'lucide/dist/esm/icons/bell.mjs'
import Ellipsis from 'lucide/dist/esm/icons/ellipsis.mjs'
import { startTransition, useCallback, useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import {
  DeleteNotifications,
  NotificationKind,
  UpdateNotifications,
  type NotificationItem,
} from '../../services/notifications'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/AppText'
import { BaseScreen } from '../../shared/components/BaseScreen'
import { Icon } from '../../shared/components/Icon'
import { SearchFieldWithFilter } from '../../shared/components/SearchFieldWithFilter'
import { Skeleton } from '../../shared/components/Skeleton'
import { TobNavBar } from '../../shared/components/TobNavBar'
import { VQButton } from '../../shared/components/VQButton'
import { space } from '../../shared/theme'
import { ActionsSheet } from './ActionsSheet'
import { FilterButtonsScrollableV2 } from './FilterButtonsScrollableV2'
import { FilterSheet } from './FilterSheet'
import { NotificationCard } from './NotificationCard'
import { useInbox } from './useInbox'

const nothing = { isSelecting: false, ids: [] as string[], isRead: false }

/** The holder's inbox. */
export default function Notification() {
  const { rows, shown, isLoading, question, load, loadKind, search } = useInbox()
  const [searchText, setSearchText] = useState('')
  const [selection, setSelection] = useState(nothing)
  const [open, setOpen] = useState<'filter' | 'actions'>()
  const { isSelecting, ids, isRead } = selection

  const close = () => {
    setOpen(undefined)
    setSelection(nothing)
  }
  const toggle = useCallback(
    (id: string) =>
      setSelection(({ ids, ...rest }) => ({
        ...rest,
        ids: ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id],
      })),
    [],
  )
  const select = useCallback(() => setSelection({ ...nothing, isSelecting: true }), [])
  const openMenu = useCallback(({ reqId, isRead }: NotificationItem) => {
    setSelection({ isSelecting: false, ids: [reqId], isRead })
    setOpen('actions')
  }, [])

  const mark = async () => {
    if (!ids.length) return
    await UpdateNotifications(ids)
    await load()
  }
  const remove = async () => {
    if (await DeleteNotifications(ids)) await load()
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
        <FilterButtonsScrollableV2
          buttons={[
            { id: NotificationKind.All, text: t('Notification.All') },
            { id: NotificationKind.Transactions, text: t('Notification.Transactions') },
            { id: NotificationKind.Offer, text: t('Notification.Offers') },
            { id: NotificationKind.Foryou, text: t('Notification.Foryou') },
          ]}
          onButtonPress={loadKind}
        />
        <SearchFieldWithFilter
          setSearchText={(text) =>
            // The letters must not wait for the rows.
            startTransition(() => {
              setSearchText(text)
              search(text)
            })
          }
          onFilterPress={() => setOpen('filter')}
        />
      </View>
      {rows?.length ? (
        <FlatList
          // What is looked for anew begins at its top.
          key={`${question} ${searchText}`}
          data={shown}
          extraData={selection}
          keyExtractor={({ reqId }) => reqId}
          initialNumToRender={12}
          windowSize={7}
          role="list"
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          style={[styles.fill, isLoading && styles.old]}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <NotificationCard
              item={item}
              isSelected={isSelecting ? ids.includes(item.reqId) : undefined}
              onToggle={toggle}
              onLongPress={select}
              onMenu={openMenu}
            />
          )}
        />
      ) : isLoading ? (
        <View aria-busy style={styles.list}>
          {Array.from({ length: 7 }, (_, index) => (
            <Skeleton key={index} style={styles.skeleton} />
          ))}
        </View>
      ) : (
        <Empty isLost={!rows} onRetry={() => void load()} />
      )}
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
        onMark={isRead ? undefined : mark}
        onDelete={remove}
      />
    </BaseScreen>
  )
}

/** In place of the list. A list that never came is not an empty one. */
const Empty = ({ isLost, onRetry }: { isLost: boolean; onRetry: () => void }) => (
  <View style={styles.empty}>
    <IconArt of={Bell} size={140} tone={isLost ? 'red' : 'blue'} />
    <AppText bold fontSize={18} textAlign="center" color={AppColors.lightBlue} mt={space.xl}>
      {t(isLost ? 'General.PleaseTryAgain' : 'Notification.Notificationsareempty')}
    </AppText>
    {isLost ? (
      <VQButton type="outline" title={t('General.Retry')} onPress={onRetry} />
    ) : (
      <AppText textAlign="center" lineHeight={22} color={AppColors.textColor}>
        {t('Notification.Youwillreceivenotificationwhenyouraccountisactive!')}
      </AppText>
    )}
  </View>
)

const styles = StyleSheet.create({
  fill: { flex: 1 },
  top: { gap: space.m, paddingVertical: space.m },
  list: { paddingBottom: space.xxl },
  // What an earlier choice left, until the new rows are there.
  old: { opacity: 0.5 },
  skeleton: { height: 84, marginHorizontal: space.xl, marginVertical: space.xs + 2 },
  empty: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.m,
    paddingHorizontal: space.xxl,
    paddingBottom: 80,
  },
})
