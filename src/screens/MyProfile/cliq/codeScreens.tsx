import { useContext, useEffect, useState } from 'react'
import { t } from '../../../i18n'
import type { ScreenProps } from '../../../navigation/routes'
import {
  SetCliqDefaultAccount,
  VQ_AliasAdd_SendOTP,
  VQ_AliasChange_SendOTP,
  VQ_AliasChangeDefault_SendOTP,
  VQ_AliasTerminate,
  VQ_AliasTerminate_SendOTP,
  VQ_SetAliasAsDefaultNotification,
  VQ_SetCliqDefaultAccount_SendOTP,
} from '../../../services/aliases'
import {
  VQ_AgreeCliQService_Mobile,
  VQ_CliqServiceRegister,
  VQ_CliqServiceRegisterSendOTP,
  VQ_CliqServiceUnRegister,
  VQ_CliqServiceUnRegisterSendOTP,
} from '../../../services/cliqServices'
import type { Answer } from '../../../services/core/answer'
import { CodeEntry } from '../../../shared/components/fields/CodeEntry'
import {
  MessageContext,
  type PopupMessage,
} from '../../../shared/components/popups/MessageProvider'
import type { SendCode } from '../../../shared/useResend'
import { useStep } from '../../../shared/useStep'
import type { UserSettings } from '../../../store/accountSlices'
import { changeHolder } from '../../../store/store'
import type { ProfileStackRoutes } from '../routes'

const LENGTH = 4

type Name = keyof ProfileStackRoutes
type Props<Own extends Name> = ScreenProps<Own, ProfileStackRoutes>

type CodeScreen<Own extends Name> = {
  /** Requests the SMS with the code. */
  send: SendCode
  /** If true, the code isn't submitted automatically after the last digit. */
  hasToPress?: boolean
} & (
  | {
      /** Passes the code to the next screen, whose request includes it. */
      opens: (code: string, screen: Props<Own>) => void
    }
  | {
      change: (OTP: string, params: ProfileStackRoutes[Own]) => Promise<Answer>
      /** Confirmation before the change. */
      question?: () => Pick<PopupMessage, 'title' | 'text' | 'button'>
      /** Message after the change. `said` is the server's text. */
      success: (said: string) => Pick<PopupMessage, 'title' | 'text'>
      /** Stored in the holder's settings after the change. */
      keeps?: UserSettings
      /** If true, a failure opens the home page too. */
      isLastTry?: boolean
    }
)

/** Creates a screen that asks for a four-digit code to confirm a change to CliQ. */
const codeScreen = <Own extends Name>(own: CodeScreen<Own>) =>
  function CliqCode(screen: Props<Own>) {
    const { navigation, route } = screen
    const { confirm } = useContext(MessageContext)
    const { isBusy, run } = useStep()
    const [code, setCode] = useState('')
    // A code works only once, so the boxes are cleared when the holder comes back.
    useEffect(() => navigation.addListener('blur', () => setCode('')), [navigation])

    const change = (OTP: string) =>
      run(async ({ ask, tell, said }) => {
        if ('opens' in own) return
        const goHome = () => navigation.navigate('HomeScreen')
        await ask(own.change(OTP, route.params as ProfileStackRoutes[Own]), {
          title: t('profile.PleaseTryAgain'),
          // The code can be used only once.
          onRead: (outcome) => {
            if (own.isLastTry || outcome === 'unknown') goHome()
            else setCode('')
          },
        })
        if (own.keeps) changeHolder(own.keeps)
        tell({ icon: 'success', ...own.success(said()), onPress: goHome })
      })
    const submit = (entry: string) => {
      if (entry.length < LENGTH) return
      if ('opens' in own) return own.opens(entry, screen)
      const onPress = () => void change(entry)
      if (own.question) confirm({ icon: 'error', ...own.question(), onPress })
      else onPress()
    }

    return (
      <CodeEntry
        title={t('Login.OneTimePassword')}
        heading={t('Login.Verification')}
        text={t('profile.EnterOTP')}
        length={LENGTH}
        code={code}
        onChange={(entry) => {
          setCode(entry)
          if (!own.hasToPress) submit(entry)
        }}
        onVerify={() => submit(code)}
        isVerifyDisabled={own.hasToPress && code.length < LENGTH}
        isBusy={isBusy}
        resend={{ send: own.send, sendsOnOpen: true }}
      />
    )
  }

export const SubscribeOTP = codeScreen<'SubscribeOTP'>({
  send: () => VQ_CliqServiceRegisterSendOTP({}),
  hasToPress: true,
  change: (OTP) => VQ_CliqServiceRegister({ OTP }),
  success: (text) => ({ title: t('cards.Success'), text }),
  keeps: { IsCliqRegistered: '1', IsCliqTCApproved: 'true' },
  isLastTry: true,
})

export const UnRegisterSendOTP = codeScreen<'UnRegisterSendOTP'>({
  send: () => VQ_CliqServiceUnRegisterSendOTP({}),
  hasToPress: true,
  change: (OTP, { ForceUpdate } = {}) =>
    ForceUpdate === 'false'
      ? VQ_CliqServiceUnRegister({ OTP })
      : VQ_AgreeCliQService_Mobile({ AddCliqService: '0', IsCliqTCAgreed: '0', OTP }),
  success: (text) => ({ title: t('TransactionHistory.success'), text }),
  keeps: { IsCliqRegistered: 'false', IsCliqTCApproved: 'false' },
})

export const SetCliqDefault = codeScreen<'SetCliqDefault'>({
  send: () => VQ_SetCliqDefaultAccount_SendOTP(),
  change: (OTP) => SetCliqDefaultAccount({ OTP }),
  success: () => ({ text: t('profile.CliqIsDefault') }),
  isLastTry: true,
})

export const AddCliqOTP = codeScreen<'AddCliqOTP'>({
  send: () => VQ_AliasAdd_SendOTP(),
  opens: (code, { navigation }) => navigation.navigate('AddCliq', { code }),
})

export const ChangeAliasOTP = codeScreen<'ChangeAliasOTP'>({
  send: () => VQ_AliasChange_SendOTP(),
  opens: (code, { navigation, route }) =>
    navigation.navigate('ChangeAlias', { code, ...route.params }),
})

export const DefaultNotification = codeScreen<'DefaultNotification'>({
  send: () => VQ_AliasChangeDefault_SendOTP(),
  change: (OTP, { data }) => VQ_SetAliasAsDefaultNotification({ Alias: data.Alias, OTP }),
  success: () => ({ title: t('cards.Success') }),
})

export const TerminateOTP = codeScreen<'TerminateOTP'>({
  send: () => VQ_AliasTerminate_SendOTP(),
  question: () => ({
    title: t('profile.Warning'),
    text: t('profile.terminateAlias'),
    button: t('profile.Confirm'),
  }),
  change: (OTP, { data }) => VQ_AliasTerminate({ Alias: data.Alias, OTP }),
  success: () => ({ title: t('profile.OperationDone') }),
  isLastTry: true,
})
