import Ellipsis from 'lucide/dist/esm/icons/ellipsis.mjs'
import { memo } from 'react'
import { Platform, StyleSheet, View } from 'react-native'
import { t, useLanguage } from '../../i18n'
import type { NotificationItem } from '../../services/notifications'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { CheckBox } from '../../shared/components/choices/CheckBox'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { ink, smooth, space } from '../../shared/theme'

type Props = {
  item: NotificationItem
  /** Undefined if the inbox isn't in selection mode. */
  isSelected?: boolean
  onToggle: (id: string) => void
  onLongPress: () => void
  onMenu: (item: NotificationItem) => void
}

/** One notification. Memoised, since the inbox may have thousands. */
export const NotificationCard = memo(function NotificationCard({
  item,
  isSelected,
  onToggle,
  onLongPress,
  onMenu,
}: Props) {
  useLanguage()
  const { reqId, title, date, description, isRead } = item
  const isSelecting = isSelected !== undefined
  const toggle = () => onToggle(reqId)
  return (
    <View style={styles.row}>
      {isSelecting && (
        <CheckBox value={isSelected} label={title} onChange={toggle} containerStyle={styles.tick} />
      )}
      <Touchable
        // A new control for `platform/doubleTaps`: the second tap would undo the first.
        key={String(!!isSelected)}
        role="none"
        focusable={false}
        pressedOpacity={isSelecting ? undefined : 1}
        onPress={isSelecting ? toggle : undefined}
        onLongPress={onLongPress}
        style={[styles.card, isRead ? styles.read : styles.unread]}
      >
        <View style={[styles.line, styles.top]}>
          {!isRead && (
            <View
              accessible={Platform.OS !== 'web' || undefined}
              role="img"
              aria-label={t('Notification.Unread')}
              style={styles.dot}
            />
          )}
          <AppText bold={!isRead} size="label" style={styles.title}>
            {title}
          </AppText>
          <AppText size="small" color={ink.soft} mr={space.s}>
            {date}
          </AppText>
        </View>
        <View style={styles.line}>
          <AppText color={ink.soft} style={styles.text}>
            {description}
          </AppText>
          <IconButton
            of={Ellipsis}
            size={20}
            color={ink.soft}
            label={`${t('profile.title')}, ${title}`}
            disabled={isSelecting}
            onPress={() => onMenu(item)}
            style={styles.menu}
          />
        </View>
      </Touchable>
    </View>
  )
})

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: space.xl,
    paddingVertical: space.xs + 2,
  },
  tick: { marginBottom: 5, marginEnd: space.m },
  card: {
    flex: 1,
    paddingStart: space.l,
    paddingEnd: space.s,
    paddingTop: space.m,
    paddingBottom: space.xs,
    ...smooth(14),
  },
  read: { backgroundColor: AppColors.white, boxShadow: '0px 1px 6px rgba(8, 30, 66, 0.12)' },
  unread: { backgroundColor: AppColors.borderLightGray },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: space.s },
  dot: {
    width: 8,
    height: 8,
    marginTop: 6,
    borderRadius: 4,
    backgroundColor: AppColors.appBlue,
  },
  // A date that leaves too little room for the title stands in a line of its own.
  top: { flexWrap: 'wrap' },
  title: { flexGrow: 1, flexShrink: 1, flexBasis: 110, color: ink.strong },
  text: { flex: 1, paddingVertical: space.xs, paddingBottom: space.s },
  menu: { width: 36, height: 36, alignSelf: 'flex-end' },
})
