import { NavigationContext } from '@react-navigation/core'
import { useState, type ReactNode } from 'react'
import { View } from 'react-native'
import { messageArt } from '../../assets/svg/messageArt'
import { t } from '../../i18n'
import { AppColors } from '../../shared/colors'
import { AmountField } from '../../shared/components/AmountField'
import { CodeEntry } from '../../shared/components/CodeEntry'
import { IdentityForm } from '../../shared/components/IdentityForm'
import { NewPasswordForm } from '../../shared/components/NewPasswordForm'
import { NoticeScreen } from '../../shared/components/NoticeScreen'
import { PayingFormScreen } from '../../shared/components/PayingFormScreen'
import { VQButton } from '../../shared/components/VQButton'
import { useForm } from '../../shared/useForm'
import { payable } from '../../utils/rules'
import { State } from '../State'
import { useKitNavigation } from '../useKitNavigation'

const Waiting = messageArt.waiting

/** Whole pages, which screens fill in. */
export function Screens() {
  const { navigation } = useKitNavigation()
  const [code, setCode] = useState('')
  const pages: Record<string, ReactNode> = {
    'FormScreen, as PayingFormScreen': <Payment />,
    NoticeScreen: (
      <NoticeScreen
        art={<Waiting size={180} />}
        heading={t('General.ProfileUnderReview')}
        button={t('General.done')}
      >
        {t('General.PendingApprovalMsg')}
      </NoticeScreen>
    ),
    IdentityForm: (
      <IdentityForm
        title={t('Login.Verification')}
        heading={t('Login.NationalID')}
        idPlaceholder={t('Login.NationalID')}
        lastDate="31/12/2008"
        button={t('General.Next')}
        onSubmit={() => {}}
      />
    ),
    NewPasswordForm: (
      <NewPasswordForm
        title={t('Login.SetPassword')}
        confirmTitle={t('Login.ConfirmPassword')}
        confirmPlaceholder={t('Login.ConfirmPassword')}
        onSubmit={() => {}}
      />
    ),
    CodeEntry: (
      <CodeEntry heading={t('Login.Verification')} length={5} code={code} onChange={setCode} />
    ),
  }
  return (
    <NavigationContext value={navigation as never}>
      {Object.entries(pages).map(([name, page]) => (
        <State key={name} name={name}>
          <View style={{ height: 620, borderWidth: 1, borderColor: AppColors.lightBlueBorder }}>
            {page}
          </View>
        </State>
      ))}
    </NavigationContext>
  )
}

function Payment() {
  const form = useForm({ initial: { amount: '' }, fields: { amount: { rules: [payable()] } } })
  return (
    <PayingFormScreen
      title={t('CICO.INOut')}
      heading={t('CorporateFlow.PayFor')}
      footer={<VQButton type="solid" title={t('General.Next')} onPress={form.submit} />}
    >
      <AmountField {...form.field('amount')} />
    </PayingFormScreen>
  )
}
