import { StyleSheet } from 'react-native'
import { t } from '../../../i18n'
import { AppColors } from '../../colors'
import { AppText } from '../content/AppText'
import { CodeEntry, type CodeEntryProps } from './CodeEntry'
import { Touchable } from '../buttons/Touchable'

type Props = Pick<CodeEntryProps, 'onClose' | 'onVerify' | 'isVerifyDisabled' | 'isBusy'> & {
  /** The parent keeps the digits; an empty text clears the boxes. */
  pin: string
  onChange: (pin: string) => void
  onForgot: () => void
}

/** The page for entering the wallet's PIN. */
export const PinEntry = ({ pin, onForgot, ...entry }: Props) => (
  <CodeEntry
    {...entry}
    heading={t('Login.WalletPINCode')}
    text={t('Login.EnterThe4DigitsPINCode')}
    length={4}
    isSecure
    code={pin}
  >
    <Touchable role="link" hitSlop={12} onPress={onForgot} style={styles.link}>
      <AppText bold color={AppColors.outlineBlue}>
        {t('Login.ForgotYourPIN')}
      </AppText>
    </Touchable>
  </CodeEntry>
)

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', marginTop: 24 },
})
