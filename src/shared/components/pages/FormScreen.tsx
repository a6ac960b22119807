import X from 'lucide/dist/esm/icons/x.mjs'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { useSafeAreaInsets } from '../../../platform/safeArea'
import { AppColors } from '../../colors'
import { ink, space } from '../../theme'
import { AboveKeyboard } from './AboveKeyboard'
import { AppStatusBar } from './AppStatusBar'
import { AppText } from '../content/AppText'
import { Heading } from '../content/Heading'
import { IconButton } from '../buttons/IconButton'
import { PulledPage } from './PulledPage'
import { TobNavBar } from './TobNavBar'

export type FormScreenProps = {
  /** The title of the top bar. Its arrow goes back unless `onBack` is given. */
  title?: string
  onBack?: () => void
  /** Puts a cross in the place of the bar. */
  onClose?: () => void
  /** In place of the plain bar, for one with icons. */
  bar?: ReactNode
  /** It is part of a screen that has a bar already. */
  isPart?: boolean
  heading?: string
  text?: string
  /** What stands under the heading, such as the balance. */
  under?: ReactNode
  /** Lets a pull at the top bring the page up to date. */
  onRefresh?: () => void
  children: ReactNode
  /** Stands at the end of the page, or with `isFooterPinned` always in sight below it. */
  footer?: ReactNode
  isFooterPinned?: boolean
}

/** A page that asks for one thing. A tap beside its controls puts the keyboard away. */
export function FormScreen({
  title,
  onBack,
  onClose,
  bar,
  isPart,
  heading,
  text,
  under,
  onRefresh,
  children,
  footer,
  isFooterPinned,
}: FormScreenProps) {
  const { bottom } = useSafeAreaInsets()
  return (
    <AboveKeyboard
      // Outside of what the keyboard shortens, since it covers the system's bar too.
      style={[styles.page, isFooterPinned && { paddingBottom: Math.max(bottom - space.xs, 0) }]}
    >
      {onClose ? (
        <>
          <AppStatusBar backgroundColor={AppColors.white} />
          <View style={styles.top}>
            <IconButton of={X} label={t('General.Close')} onPress={onClose} />
          </View>
        </>
      ) : (
        !isPart && (bar ?? <TobNavBar title={title} onBack={onBack} />)
      )}
      <PulledPage
        onRefresh={onRefresh}
        style={styles.scrolls}
        contentContainerStyle={[
          styles.content,
          !isFooterPinned && { paddingBottom: Math.max(bottom + space.m, space.xxl) },
        ]}
        keyboardShouldPersistTaps="handled"
      >
        <View
          style={[
            styles.words,
            !(heading || text || under) && styles.noWords,
            isPart && styles.part,
          ]}
        >
          {!!heading && <Heading isPage>{heading}</Heading>}
          {!!text && (
            <AppText size="body" color={ink.soft} mt={space.s}>
              {text.trim()}
            </AppText>
          )}
          {under}
        </View>
        {children}
        {!isFooterPinned && <View style={styles.footer}>{footer}</View>}
      </PulledPage>
      {isFooterPinned && <View style={styles.pinned}>{footer}</View>}
    </AboveKeyboard>
  )
}

const styles = StyleSheet.create({
  page: { backgroundColor: AppColors.white },
  top: { height: 56, paddingHorizontal: space.m, justifyContent: 'center' },
  scrolls: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: space.xl },
  words: { paddingTop: space.xl, paddingBottom: 24 },
  part: { paddingTop: 0 },
  noWords: { paddingBottom: 0 },
  footer: { marginTop: 'auto', paddingTop: 24 },
  pinned: {
    paddingHorizontal: space.xl,
    paddingVertical: space.m,
    borderTopWidth: 1,
    borderTopColor: ink.hairline,
  },
})
