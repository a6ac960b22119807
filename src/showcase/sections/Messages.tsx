import { useContext, useRef, useState } from 'react'
import { View } from 'react-native'
import { t } from '../../i18n'
import { CashInOutPopup } from '../../shared/components/popups/CashInOutPopup'
import { CloseAppPopup } from '../../shared/components/popups/CloseAppPopup'
import { DisableView } from '../../shared/components/pages/DisableView'
import { GeneralConfirmPopUp } from '../../shared/components/popups/GeneralConfirmPopUp'
import { LoadingContext } from '../../shared/components/motion/LoadingProvider'
import {
  MessageContext,
  type PopupMessage,
  type Say,
} from '../../shared/components/popups/MessageProvider'
import { NetworkIssue } from '../../shared/components/pages/NetworkIssue'
import { TextLink } from '../../shared/components/buttons/TextLink'
import { TermsAndConditionsSheet } from '../../shared/components/popups/TermsAndConditionsSheet'
import { Toast, type ToastHandle } from '../../shared/components/popups/Toast'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { layers, space } from '../../shared/theme'
import { State } from '../State'

const messages = {
  success: () => ({ icon: 'success', title: t('TapToPay.PaymentComplete') }),
  'waiting, a second way on': () => ({
    icon: 'waiting',
    title: t('General.MyAccountMsg'),
    other: { title: t('General.Retry') },
  }),
  'terms to agree to': (_, openTerms) => ({
    icon: 'Nfc',
    title: t('TapToPay.ManageTaptopay'),
    text: (
      <>
        {t('TapToPay.ByClickingontheEnablebuttonyouacceptour')}{' '}
        <TextLink onPress={openTerms}>{t('TapToPay.TermsandConditions')}</TextLink>
      </>
    ),
    button: t('TapToPay.Enable'),
    hasCross: true,
  }),
  'error, whose button says something else': (say) => ({
    icon: 'error',
    title: t('TapToPay.Error'),
    text: t('General.NetworkIssueBody'),
    button: t('General.Retry'),
    onPress: () => say(messages.success()),
  }),
} satisfies Record<string, (say: Say, openTerms: () => void) => PopupMessage>

export function Messages() {
  const { say, confirm } = useContext(MessageContext)
  const { startWaiting } = useContext(LoadingContext)
  const toast = useRef<ToastHandle>(null)
  const [open, setOpen] = useState('')
  const close = () => setOpen('')
  const openers = (...names: string[]) =>
    names.map((name) => (
      <VQButton key={name} type="outline" title={name} onPress={() => setOpen(name)} />
    ))
  const load = () => {
    const stop = startWaiting(() => stop())
    setTimeout(stop, 60_000)
  }

  return (
    <>
      <State name="MessageContext">
        <View style={{ gap: space.m }}>
          {Object.entries(messages).map(([name, message]) => (
            <VQButton
              key={name}
              type="outline"
              title={name}
              onPress={() => say(message(say, () => setOpen('terms')))}
            />
          ))}
          {[false, true].map((hasCross) => (
            <VQButton
              key={String(hasCross)}
              type="outline"
              title={hasCross ? 'question with a cross' : 'question'}
              onPress={() =>
                confirm({
                  icon: 'error',
                  title: t('IRFlow.delete'),
                  button: t('profile.Yes'),
                  onPress: () => say(messages.success()),
                  hasCross,
                })
              }
            />
          ))}
        </View>
      </State>
      <State name="LoadingContext">
        <VQButton
          type="outline"
          title="A minute, with a way out after eight seconds"
          onPress={load}
        />
      </State>
      <State name="Toast">
        <View style={{ gap: space.m, marginTop: 60 }}>
          <Toast ref={toast} />
          <VQButton
            type="outline"
            title="success"
            onPress={() => toast.current?.show(t('TapToPay.EnableSuccessfully'), 'success')}
          />
          <VQButton
            type="outline"
            title="error"
            onPress={() => toast.current?.show(t('NewRegistration.MovePin'), 'error')}
          />
        </View>
      </State>
      <State name="Pop-ups and sheets">
        <View style={{ gap: space.m }}>
          {openers(
            'DisableView',
            'CloseAppPopup',
            'CashInOutPopup',
            'NetworkIssue',
            'GeneralConfirmPopUp',
            'TermsAndConditionsSheet',
          )}
        </View>
      </State>

      <DisableView
        visible={open === 'DisableView'}
        onClose={close}
        type="International"
        textTitle="International"
      />
      <CashInOutPopup
        visible={open === 'CashInOutPopup'}
        onClose={close}
        headerTitle={t('CICO.INOut')}
        navigation={{ navigate: () => {} }}
      />
      <CloseAppPopup
        visible={open === 'CloseAppPopup'}
        onClose={close}
        headerTitle={t('General.closeAppHeader')}
        description={t('General.closeAppDescription')}
      />
      <NetworkIssue visible={open === 'NetworkIssue'} onRetry={close} />
      <GeneralConfirmPopUp
        visible={open === 'GeneralConfirmPopUp'}
        Massage={t('NewRegistration.RealBeneficiaryError')}
        isVisitConfirmBTN
        confirmBtnTitle={t('NewRegistration.Confirm')}
        Confirm={close}
        isVisitCencelBTN
        cancelBtnTitle={t('cards.Cancel')}
        onClose={close}
      />
      <TermsAndConditionsSheet
        screenName="Cliq"
        screenType="1=>TermsAndConditions"
        visible={open === 'TermsAndConditionsSheet'}
        onClose={close}
      />
      {open === 'terms' && (
        <TermsAndConditionsSheet
          screenName="TapToPayTermsAndConditions"
          screenType="1=>TermsAndConditions"
          visible
          onClose={close}
          layer={layers.message + 1}
        />
      )}
    </>
  )
}
