import X from 'lucide/dist/esm/icons/x.mjs'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { useSafeAreaInsets } from '../../../platform/safeArea'
import { AppColors } from '../../colors'
import { useIsLow } from '../../screen'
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
  /** Shows a close button instead of the top bar. */
  onClose?: () => void
  /** Replaces the top bar, such as with one that has icons. */
  bar?: ReactNode
  /** For a page inside a screen that has a top bar already. */
  isPart?: boolean
  heading?: string
  text?: string
  /** For a field that the text describes. */
  textId?: string
  /** Shown under the heading, such as the balance. */
  under?: ReactNode
  /** Enables pull to refresh. */
  onRefresh?: () => void
  children: ReactNode
  /** Shown at the end of the page, or with `isFooterPinned` fixed below it, except in low windows. */
  footer?: ReactNode
  isFooterPinned?: boolean
}

/** A page with a form. A tap outside of its controls hides the keyboard. */
export function FormScreen({
  title,
  onBack,
  onClose,
  bar,
  isPart,
  heading,
  text,
  textId,
  under,
  onRefresh,
  children,
  footer,
  isFooterPinned: canPin,
}: FormScreenProps) {
  const { bottom } = useSafeAreaInsets()
  // Less than what a phone's keyboard leaves: above that, the button stays in sight.
  const isFooterPinned = !useIsLow(300) && canPin
  return (
    <AboveKeyboard
      // Padding of `AboveKeyboard` itself, since the keyboard covers the system's navigation bar too.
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
            <AppText id={textId} size="body" color={ink.soft} mt={space.s}>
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
