import { isValidElement, useEffect, useState, type ReactNode } from 'react'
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

type Announcement = {
  /** Interrupts what the screen reader says, such as for an error. */
  isUrgent?: boolean
}

type Props = Announcement &
  Omit<ViewProps, 'role' | 'aria-live'> & {
    /** What phones say, where it isn't all of the content. */
    text?: string
  }

/** Content that appears or changes by itself. Screen readers say it at once. */
export function Announced({ isUrgent, text, ...view }: Props) {
  useAnnouncement(text ?? wordsIn(view.children), isUrgent)
  return <View role={isUrgent ? 'alert' : 'status'} {...view} />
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
