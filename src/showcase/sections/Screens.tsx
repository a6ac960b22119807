import { NavigationContext } from '@react-navigation/core'
import { useState, type ReactNode } from 'react'
import { View } from 'react-native'
import { messageArt } from '../../assets/svg/messageArt'
import { t } from '../../i18n'
import { AmountField } from '../../shared/components/fields/AmountField'
import { BalanceLine } from '../../shared/components/content/BalanceLine'
import { CodeEntry } from '../../shared/components/fields/CodeEntry'
import { FormScreen } from '../../shared/components/pages/FormScreen'
import { IdentityForm } from '../../shared/components/fields/IdentityForm'
import { ModalCard } from '../../shared/components/popups/ModalCard'
import { NewPasswordForm } from '../../shared/components/fields/NewPasswordForm'
import { NoticeScreen } from '../../shared/components/pages/NoticeScreen'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { space } from '../../shared/theme'
import { useForm } from '../../shared/useForm'
import { payable } from '../../utils/rules'
import { State } from '../State'

const Waiting = messageArt.waiting

/** Page layouts that screens fill in. */
export function Screens() {
  const [open, setOpen] = useState<string>()
  const close = () => setOpen(undefined)
  const navigation = {
    canGoBack: () => true,
    goBack: close,
    isFocused: () => true,
    addListener: () => () => {},
  }
  const [code, setCode] = useState('')
  const pages: Record<string, ReactNode> = {
    // A `PayingFormScreen` also asks for the balance, and so needs a sign-in.
    'FormScreen with BalanceLine': <Payment />,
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
    <State name="Open one; its arrow or Escape leads back">
      <View style={{ gap: space.m }}>
        {Object.keys(pages).map((name) => (
          <VQButton key={name} type="outline" title={name} onPress={() => setOpen(name)} />
        ))}
      </View>
      <ModalCard full visible={!!open} onClose={close}>
        <NavigationContext value={navigation as never}>{open && pages[open]}</NavigationContext>
      </ModalCard>
    </State>
  )
}

function Payment() {
  const form = useForm({ initial: { amount: '' }, fields: { amount: { rules: [payable()] } } })
  return (
    <FormScreen
      under={<BalanceLine />}
      onRefresh={() => {}}
      title={t('CICO.INOut')}
      heading={t('CorporateFlow.PayFor')}
      footer={<VQButton type="solid" title={t('General.Next')} onPress={form.submit} />}
    >
      <AmountField {...form.field('amount')} />
    </FormScreen>
  )
}
