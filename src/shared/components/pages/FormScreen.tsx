import X from 'lucide/dist/esm/icons/x.mjs'
import type { ReactNode } from 'react'
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { AppColors } from '../../colors'
import { ink, space } from '../../theme'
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
  /** Stands at the bottom, above the keyboard. */
  footer?: ReactNode
}

/** A page that asks for one thing. A tap beside its controls puts the keyboard away. */
export const FormScreen = ({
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
}: FormScreenProps) => (
  <KeyboardAvoidingView behavior="padding" style={styles.page}>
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
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
    >
      <View
        style={[styles.words, !(heading || text || under) && styles.noWords, isPart && styles.part]}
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
      <View style={styles.footer}>{footer}</View>
    </PulledPage>
  </KeyboardAvoidingView>
)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white },
  top: { height: 56, paddingHorizontal: space.m, justifyContent: 'center' },
  content: { flexGrow: 1, paddingHorizontal: space.xl, paddingBottom: space.xxl },
  words: { paddingTop: space.xl, paddingBottom: 24 },
  part: { paddingTop: 0 },
  noWords: { paddingBottom: 0 },
  footer: { marginTop: 'auto', paddingTop: 24 },
})
