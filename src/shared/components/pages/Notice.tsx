import { useId, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { ink, space } from '../../theme'
import { AnnouncedText } from '../content/Announced'
import { AppText } from '../content/AppText'
import { useIsKeyboardOpen } from './AboveKeyboard'
import { ScrollView } from './ScrollView'

type Props = {
  /** The picture, such as `<IconArt of={Bell} size={140} />`. */
  art?: ReactNode
  heading?: string
  /** The message, in a sentence or two. */
  text?: ReactNode
  /** The buttons, and whatever else follows. */
  children?: ReactNode
  /** Fills the available space, centres the content and scrolls it if the window is too low. */
  fills?: boolean
  /** For pop-ups, which have their own padding. */
  isCard?: boolean
  /** Has screen readers say the message at once, such as why a list didn't load. */
  isNews?: boolean
}

/** A message with a picture and buttons, such as for an empty list or a failed request. */
export function Notice({ art: picture, heading, text, children, fills, isCard, isNews }: Props) {
  // The keyboard of a search leaves too little space for the picture.
  const art = useIsKeyboardOpen() && fills ? undefined : picture
  const message = {
    // Pop-ups are described by the element with such an id.
    id: `message${useId()}`,
    size: isCard && heading ? 'text' : 'body',
    textAlign: 'center',
    color: heading ? ink.soft : ink.strong,
    mt: heading ? (isCard ? space.s : space.m) : art ? (isCard ? space.l : 24) : 0,
    children: text,
  } as const
  const content = (
    <>
      {art}
      {!!heading && (
        <AppText
          bold
          size={isCard ? 'heading' : 'subtitle'}
          textAlign="center"
          color={ink.strong}
          role="heading"
          mt={art ? (isCard ? space.l : 24) : 0}
        >
          {heading}
        </AppText>
      )}
      {!!text && (isNews ? <AnnouncedText isUrgent {...message} /> : <AppText {...message} />)}
      {!!children && <View style={styles.actions}>{children}</View>}
    </>
  )
  const style = [styles.notice, !isCard && styles.beside]
  if (!fills) return <View style={style}>{content}</View>
  return (
    // Inside a page that scrolls, a drag must reach that page.
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={[style, styles.fills]}>
      {content}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center' },
  beside: { paddingVertical: 24, paddingHorizontal: space.xxl },
  fills: { flexGrow: 1, justifyContent: 'center' },
  actions: { alignSelf: 'stretch', gap: space.m, marginTop: 24 },
})
