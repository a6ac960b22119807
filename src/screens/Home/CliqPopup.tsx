import Zap from 'lucide/dist/esm/icons/zap.mjs'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { VQ_AgreeCliQService_Mobile } from '../../services/cliqServices'
import { ModalCard } from '../../shared/components/popups/ModalCard'
import { Notice } from '../../shared/components/pages/Notice'
import { VQButton } from '../../shared/components/buttons/VQButton'
import { layers, radius } from '../../shared/theme'
import { useStep } from '../../shared/useStep'

export type HomePopupProps = {
  visible?: boolean
  onClose: () => void
  navigation: Navigation
}

type Props = HomePopupProps & { onAgree: () => void; isBusy?: boolean }

/** Asks whether to set up CliQ. Declining asks for a code to confirm. */
function CliqQuestion({ visible = false, onClose, navigation, onAgree, isBusy }: Props) {
  const [isDeclined, setDeclined] = useState(false)
  const disAgree = () => {
    onClose()
    setDeclined(true)
    navigation.push('UnRegisterSendOTP', { ForceUpdate: 'true' })
  }
  const disabled = isDeclined || isBusy
  return (
    <ModalCard
      visible={visible}
      label={t('Login.Setup CliQ')}
      layer={layers.sheet}
      style={styles.card}
    >
      <Notice
        art={<IconArt of={Zap} size={132} />}
        heading={t('Login.SetupCliqService').trim()}
        text={t('Login.SetupCliqReason')}
        isCard
      >
        <VQButton
          type="solid"
          title={t('Login.Setup CliQ')}
          disabled={disabled}
          onPress={onAgree}
        />
        <VQButton
          type="outline"
          title={t('Login.Go Without CliQ')}
          disabled={disabled}
          onPress={disAgree}
        />
      </Notice>
    </ModalCard>
  )
}

/** Asks whether to set up CliQ. Agreeing opens the CliQ screen. */
export function CliqPopup(props: HomePopupProps) {
  const onAgree = () => {
    props.onClose()
    props.navigation.navigate('MyProfileStackScreen', { screen: 'Cliq' })
  }
  return <CliqQuestion {...props} onAgree={onAgree} />
}

/** Asks whether to set up CliQ. Agreeing accepts the terms and joins at once. */
export function CliqAgreePopup(props: HomePopupProps) {
  const { isBusy, run } = useStep()
  const onAgree = () =>
    run(async ({ ask }) => {
      const choice = { AddCliqService: '1', IsCliqTCAgreed: '1', OTP: '' }
      // If no response came, the pop-up stays open for a retry.
      await ask(VQ_AgreeCliQService_Mobile(choice), { onRefused: props.onClose })
      props.onClose()
      return () => props.navigation.navigate('HomeScreen')
    })
  return <CliqQuestion {...props} isBusy={isBusy} onAgree={() => void onAgree()} />
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    marginTop: 'auto',
    borderRadius: 0,
    borderTopStartRadius: radius.sheet,
    borderTopEndRadius: radius.sheet,
    paddingBottom: 40,
  },
})
