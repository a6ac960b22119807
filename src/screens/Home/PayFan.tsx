import ScanQrCode from 'lucide/dist/esm/icons/scan-qr-code.mjs'
import SmartphoneNfc from 'lucide/dist/esm/icons/smartphone-nfc.mjs'
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { t } from '../../i18n'
import type { Navigation } from '../../navigation/routes'
import { app } from '../../platform/app'
import { nfc } from '../../platform/nfc'
import { AppColors } from '../../shared/colors'
import { AppText } from '../../shared/components/content/AppText'
import { DisableView } from '../../shared/components/pages/DisableView'
import { Icon, type Drawing } from '../../shared/components/content/Icon'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { Moving } from '../../shared/components/motion/Moving'
import { Touchable } from '../../shared/components/buttons/Touchable'
import { holderNow } from '../../store/store'
import { openScanner } from './openScanner'
import type { Notice } from './serviceTable'

type Props = { visible: boolean; onClose: () => void; navigation: Navigation }

/** Menu of the tab bar's middle button: scan a QR code or tap to pay. */
export function PayFan({ visible, onClose, navigation }: Props) {
  const { say, confirm } = useContext(MessageContext)
  const [notice, setNotice] = useState<Notice>()
  const cards = useRef(0)
  const hide = useEffectEvent(onClose)

  useEffect(() => {
    nfc.countCards().then(
      (count) => void (cards.current = count),
      () => {},
    )
  }, [visible])

  useEffect(() => {
    if (!visible) return
    const stopWatching = app.onStateChange((state) => {
      if (state === 'active') hide()
    })
    const stopListening = app.onBack(() => {
      hide()
      return true
    })
    return () => {
      stopWatching()
      stopListening()
    }
  }, [visible])

  const isActive = () => holderNow().IsActive

  function scan() {
    onClose()
    if (isActive()) openScanner(navigation)
    else setNotice({ type: 'Merchant', textTitle: 'Merchant' })
  }

  async function pay() {
    if (!isActive()) {
      onClose()
      return setNotice({ type: 'transfer', textTitle: 'cards' })
    }
    try {
      if (!(await nfc.isSupported()))
        return say({ icon: 'Nfc', title: t('TapToPay.DeviceNotSupportedNFC'), onPress: onClose })
      const isEnabled = await nfc.isEnabled()
      onClose()
      if (!isEnabled)
        return confirm({
          icon: 'Nfc',
          title: t('TapToPay.NFCCard'),
          text: t('TapToPay.Let’sgetyousetuptopaywithyourphone.'),
          button: t('TapToPay.GoToSettings'),
          onPress: nfc.openSettings,
        })
      if (cards.current) navigation.navigate('SelectCartTapToPay')
      else navigation.navigate('location')
    } catch {
      // If the phone can't be asked about its NFC, the button does nothing.
    }
  }

  return (
    <>
      {visible && (
        <Moving at={{}} from={{ opacity: 0 }} duration={300} style={StyleSheet.absoluteFill}>
          <Pressable
            accessible={false}
            aria-hidden
            tabIndex={-1}
            onPress={onClose}
            style={styles.dim}
          />
          <View style={styles.choices}>
            <Choice icon={ScanQrCode} title={t('TapToPay.ScanCode')} onPress={scan} />
            <Choice icon={SmartphoneNfc} title={t('TapToPay.Tap&Pay')} onPress={() => void pay()} />
          </View>
        </Moving>
      )}
      <DisableView {...notice} visible={!!notice} onClose={() => setNotice(undefined)} />
    </>
  )
}

const Choice = ({
  icon,
  title,
  onPress,
}: {
  icon: Drawing
  title: string
  onPress: () => void
}) => (
  <Touchable onPress={onPress} style={styles.choice}>
    <View style={styles.circle}>
      <Icon of={icon} size={28} color={AppColors.outlineBlue} />
    </View>
    <AppText bold color={AppColors.white}>
      {title}
    </AppText>
  </Touchable>
)

const styles = StyleSheet.create({
  dim: { flex: 1, backgroundColor: 'rgba(0,0,0,0.5)' },
  choices: {
    position: 'absolute',
    bottom: 120,
    start: 0,
    end: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 24,
    pointerEvents: 'box-none',
  },
  choice: { width: 110, alignItems: 'center', gap: 8 },
  circle: {
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.white,
  },
})
