import { Fragment, isValidElement, useEffect, useState, type ReactNode } from 'react'
import { AccessibilityInfo, Platform, StyleSheet, View, type ViewProps } from 'react-native'
import { AppText, type AppTextProps } from './AppText'

/** The words in some content. */
function wordsIn(node: ReactNode): string {
  if (Array.isArray(node)) return node.map(wordsIn).filter(Boolean).join(' ')
  if (isValidElement<{ children?: ReactNode }>(node)) return wordsIn(node.props.children)
  return typeof node === 'string' || typeof node === 'number' ? String(node).trim() : ''
}

/**
 * Has a phone's screen reader say a text whenever it changes. Phones ignore the roles that do this in browsers, and
 * iPhones `aria-live` too.
 */
function useAnnouncement(text: string, isUrgent = false) {
  useEffect(() => {
    if (Platform.OS === 'web' || !text) return
    AccessibilityInfo.announceForAccessibilityWithOptions(
      text,
      isUrgent ? { priority: 'high' } : { queue: true },
    )
  }, [text, isUrgent])
}

const TYPING_PAUSE = 800

/** Whether the holder has typed this text just now. */
function useIsTyping(typed?: string) {
  const [settled, setSettled] = useState<string>()
  useEffect(() => {
    const timer = setTimeout(() => setSettled(typed), TYPING_PAUSE)
    return () => {
      clearTimeout(timer)
      // Further typing may pass through the same text again.
      setSettled(undefined)
    }
  }, [typed])
  return settled !== typed
}

type Announcement = {
  /** Interrupts what the screen reader says, such as for an error. */
  isUrgent?: boolean
}

type Props = Announcement &
  Omit<ViewProps, 'role' | 'aria-live'> & {
    /** What phones say, where it isn't all of the content. */
    text?: string
    /** What the holder types, if the content follows from it. It is then said after a pause, not at every letter. */
    typed?: string
  }

/** Content that appears or changes by itself. Screen readers say it at once. */
export function Announced({ isUrgent, text, typed, children, ...view }: Props) {
  const isTyping = useIsTyping(typed)
  useAnnouncement(isTyping ? '' : (text ?? wordsIn(children)), isUrgent)
  return (
    <View
      role={isUrgent ? 'alert' : 'status'}
      {...(isTyping && Platform.OS === 'web' && { 'aria-live': 'off' })}
      {...view}
    >
      {/* Browsers say what is new in the element, so the content is put there again after the pause. */}
      <Fragment key={String(isTyping)}>{children}</Fragment>
    </View>
  )
}

/** A text that appears or changes by itself. */
export function AnnouncedText({ isUrgent, ...text }: Announcement & Omit<AppTextProps, 'role'>) {
  useAnnouncement(wordsIn(text.children), isUrgent)
  return <AppText role={isUrgent ? 'alert' : 'status'} {...text} />
}

// Long enough to be noticed. Later the text would only be in the way of whoever reads the page.
const SPOKEN_TIME = 1000

/** Tells screen readers what others see, such as that a list has loaded. Leave it mounted, with an empty text. */
export function Spoken({ children: text }: { children: string }) {
  const [shown, setShown] = useState('')
  useEffect(() => {
    // Browsers say nothing of a text that appears together with its element.
    const timers = [setTimeout(() => setShown(text)), setTimeout(() => setShown(''), SPOKEN_TIME)]
    return () => timers.forEach(clearTimeout)
  }, [text])
  return <AnnouncedText style={styles.unseen}>{shown}</AnnouncedText>
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', opacity: 0 },
})
