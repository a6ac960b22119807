import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { AppColors } from '../../colors'
import { ink, space } from '../../theme'
import { useResend, type SendCode } from '../../useResend'
import { AppText } from '../content/AppText'
import { Touchable } from '../buttons/Touchable'

export type ResendCodeProps = {
  send: SendCode
  /** The first code goes out as the page opens. */
  sendsOnOpen?: boolean
  /** One is on its way already: the next has to wait. */
  isSent?: boolean
  /** Hears of every press that sends a code. */
  onResend?: () => void
}

/** The line under a code's boxes for a holder who did not get the code. */
export function ResendCode({ send, sendsOnOpen, isSent, onResend }: ResendCodeProps) {
  const { resend, isReady, secondsLeft, isLost } = useResend(send, { sendsOnOpen, isSent })
  const press = () => {
    resend()
    onResend?.()
  }
  return (
    <View style={styles.resend}>
      <View style={styles.line}>
        <AppText color={ink.soft}>{t('Login.DidNotReceiveOTP')}</AppText>
        <Touchable role="link" disabled={!isReady} hitSlop={12} onPress={press}>
          <AppText bold color={isReady ? AppColors.outlineBlue : AppColors.gray}>
            {t('Login.ResendCode')}
          </AppText>
        </Touchable>
        <AppText color={ink.soft} style={styles.seconds}>
          {secondsLeft}
        </AppText>
      </View>
      <AppText color={AppColors.errorRed} role="alert">
        {isLost && t('Login.CodeNotSent')}
      </AppText>
    </View>
  )
}

const styles = StyleSheet.create({
  resend: { paddingTop: 24, gap: space.s },
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6 },
  // Digits of one width, so that nothing moves with the seconds.
  seconds: { fontVariant: ['tabular-nums'] },
})
