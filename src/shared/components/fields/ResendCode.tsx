import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { AppColors } from '../../colors'
import { noAnswerText } from '../../messages'
import { ink, space } from '../../theme'
import { useResend, type SendCode } from '../../useResend'
import { AnnouncedText } from '../content/Announced'
import { AppText } from '../content/AppText'
import { Touchable } from '../buttons/Touchable'

export type ResendCodeProps = {
  send: SendCode
  /** Sends the first code when the page opens. */
  sendsOnOpen?: boolean
  /** A code was just sent, so the countdown for the next one starts at once. */
  isSent?: boolean
  /** Called on each press that sends a code. */
  onResend?: () => void
  prompt?: string
  link?: string
  /** Replaces the line until another code can be sent. */
  countdown?: (seconds: number) => string
}

/** The button that sends another code, with a countdown until it can be pressed. */
export function ResendCode({
  send,
  sendsOnOpen,
  isSent,
  onResend,
  prompt = t('Login.DidNotReceiveOTP'),
  link = t('Login.ResendCode'),
  countdown,
}: ResendCodeProps) {
  const { resend, isReady, secondsLeft, trouble } = useResend(send, { sendsOnOpen, isSent })
  const press = () => {
    resend()
    onResend?.()
  }
  return (
    <View style={styles.resend}>
      {countdown && !isReady ? (
        <AppText color={ink.soft} style={styles.seconds}>
          {countdown(secondsLeft ?? 60)}
        </AppText>
      ) : (
        <View style={styles.line}>
          <AppText color={ink.soft}>{prompt}</AppText>
          <Touchable role="link" disabled={!isReady} hitSlop={12} onPress={press}>
            <AppText bold color={isReady ? AppColors.outlineBlue : AppColors.gray}>
              {link}
            </AppText>
          </Touchable>
          <AppText color={ink.soft} style={styles.seconds}>
            {secondsLeft}
          </AppText>
        </View>
      )}
      <AnnouncedText isUrgent color={AppColors.errorRed}>
        {trouble && (trouble.outcome === 'refused' ? t('Login.CodeNotSent') : noAnswerText())}
        {trouble && isReady && ` ${t('Login.AskForNewCode')}`}
      </AnnouncedText>
    </View>
  )
}

const styles = StyleSheet.create({
  resend: { paddingTop: 24, gap: space.s },
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6 },
  // Digits of equal width, so that the text doesn't move during the countdown.
  seconds: { fontVariant: ['tabular-nums'] },
})
