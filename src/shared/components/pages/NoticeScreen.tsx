import X from 'lucide/dist/esm/icons/x.mjs'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { AppColors } from '../../colors'
import { space } from '../../theme'
import { AppStatusBar } from './AppStatusBar'
import { Announced } from '../content/Announced'
import { AppText } from '../content/AppText'
import { BaseScreen } from './BaseScreen'
import { Footer } from './Footer'
import { IconButton } from '../buttons/IconButton'
import { Notice } from './Notice'
import { VQButton } from '../buttons/VQButton'

type Props = {
  art: ReactNode
  heading?: string
  /** The message, in a sentence or two. */
  children: ReactNode
  button: string
  onPress?: () => void
  isBusy?: boolean
  /** The error after a press of the button. */
  error?: string
  /** A second button below the first. */
  second?: ReactNode
  /** Shows a close button at the top. */
  onClose?: () => void
}

/** A page with one message and its buttons. */
export const NoticeScreen = ({
  art,
  heading,
  children,
  button,
  onPress,
  isBusy,
  error,
  second,
  onClose,
}: Props) => (
  <BaseScreen>
    <AppStatusBar backgroundColor={AppColors.white} />
    <View style={styles.top}>
      {onClose && <IconButton of={X} label={t('General.Close')} onPress={onClose} />}
    </View>
    <Notice art={art} heading={heading} text={children} fills />
    <Footer style={styles.bottom}>
      <Announced isUrgent style={styles.error}>
        <AppText textAlign="center" color={AppColors.errorRed}>
          {error}
        </AppText>
      </Announced>
      <VQButton type="solid" title={button} onPress={onPress} loading={isBusy} />
      {second}
    </Footer>
  </BaseScreen>
)

const styles = StyleSheet.create({
  top: { height: 56, paddingHorizontal: space.m, justifyContent: 'center' },
  bottom: { marginBottom: space.xxl },
  // The space is always reserved, so that nothing moves when the error appears.
  error: { minHeight: 20 },
})
