import { useContext, useRef, useState } from 'react'
import { View } from 'react-native'
import { t } from '../../i18n'
import { CashInOutPopup } from '../../shared/components/popups/CashInOutPopup'
import { CloseAppPopup } from '../../shared/components/popups/CloseAppPopup'
import { DisableView } from '../../shared/components/pages/DisableView'
import { GeneralConfirmPopUp } from '../../shared/components/popups/GeneralConfirmPopUp'
import { LoadingContext } from '../../shared/components/motion/LoadingProvider'
import { MessagePopup } from '../../shared/components/popups/MessagePopup'
import { MessageContext, type PopupMessage } from '../../shared/components/popups/MessageProvider'
import { NetworkIssue } from '../../shared/components/pages/NetworkIssue'
import { TermsAndConditionsSheet } from '../../shared/components/popups/TermsAndConditionsSheet'
import { Toast, type ToastHandle } from '../../shared/components/popups/Toast'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { space } from '../../shared/theme'
import { State } from '../State'

const messages = {
  success: () => ({ messageHeader: t('TapToPay.PaymentComplete'), hasButton: true }),
  'error, X and cancel': () => ({
    iconType: 'error',
    messageHeader: t('TapToPay.Error'),
    messageDescription: t('General.NetworkIssueBody'),
    hasButton: true,
    buttonTitle: t('General.Retry'),
    hasCancel: true,
    isViewXButton: true,
  }),
  'waiting, no button: a tap beside closes it': () => ({
    iconType: 'waiting',
    messageHeader: t('General.MyAccountMsg'),
  }),
} satisfies Record<string, () => PopupMessage>

export function Messages() {
  const { setMessage } = useContext(MessageContext)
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
    setTimeout(stop, 15_000)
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
              onPress={() => setMessage({ ...message(), show: true })}
            />
          ))}
          <VQButton
            type="outline"
            title="one whose button sets another"
            onPress={() =>
              setMessage({
                ...messages['error, X and cancel'](),
                show: true,
                onButtonPress: () => setMessage({ ...messages.success(), show: true }),
              })
            }
          />
        </View>
      </State>
      <State name="MessagePopup by typepopupTaptopay">
        <View style={{ gap: space.m }}>{openers('TransferMoney', 'TapToPayTerms', 'CliqReq')}</View>
      </State>
      <State name="LoadingContext">
        <VQButton
          type="outline"
          title="Fifteen seconds, with a way out after eight"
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

      <MessagePopup
        isModalVisible={['TransferMoney', 'TapToPayTerms', 'CliqReq'].includes(open)}
        typepopupTaptopay={open}
        iconType={open === 'TransferMoney' ? 'Msg' : 'Nfc'}
        headerTitle={t('cliqBeforeandafter.Attention')}
        description={t('cliqBeforeandafter.Activatecliqaccountbefore')}
        hasButton
        isViewXButton
        toggleModal={close}
      />
      <DisableView
        isModalVisible={open === 'DisableView'}
        toggleModal={close}
        type="International"
        textTitle="International"
      />
      <CashInOutPopup
        isModalVisible={open === 'CashInOutPopup'}
        toggleModal={close}
        headerTitle={t('CICO.INOut')}
        navigation={{ navigate: () => {} }}
      />
      <CloseAppPopup
        isModalVisible={open === 'CloseAppPopup'}
        toggleModal={close}
        headerTitle={t('General.closeAppHeader')}
        description={t('General.closeAppDescription')}
      />
      <NetworkIssue isModalVisible={open === 'NetworkIssue'} toggleModal={close} />
      <GeneralConfirmPopUp
        isModalVisible={open === 'GeneralConfirmPopUp'}
        Massage={t('NewRegistration.RealBeneficiaryError')}
        isVisitConfirmBTN
        confirmBtnTitle={t('NewRegistration.Confirm')}
        Confirm={close}
        isVisitCencelBTN
        cancelBtnTitle={t('cards.Cancel')}
        Cancel={close}
      />
      <TermsAndConditionsSheet
        screenName="Cliq"
        screenType="1=>TermsAndConditions"
        isModalVisible={open === 'TermsAndConditionsSheet'}
        toggleModal={close}
      />
    </>
  )
}
