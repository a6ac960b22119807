import FingerprintPattern from 'lucide/dist/esm/icons/fingerprint-pattern.mjs'
import RectangleEllipsis from 'lucide/dist/esm/icons/rectangle-ellipsis.mjs'
import ScanFace from 'lucide/dist/esm/icons/scan-face.mjs'
import { useContext, useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '../../../i18n'
import { tryTyped, wrongPinText } from '../../../session/holderPin'
import { useAppSelector } from '../../../store/store'
import { GetBiometric, GetBiometricType, type SensorKind } from '../../biometrics'
import { AppColors } from '../../colors'
import { ScreenHeight, ScreenWidth, useIsLow } from '../../screen'
import { noAnswer } from '../../messages'
import { ink, layers, space } from '../../theme'
import { AppText } from '../content/AppText'
import { Icon, type Drawing } from '../content/Icon'
import { MessageContext, type PopupMessage } from './MessageProvider'
import { ModalCard } from './ModalCard'
import { LoadingContext } from '../motion/LoadingProvider'
import { Moving } from '../motion/Moving'
import { PinPad } from '../fields/PinPad'
import { Touchable } from '../buttons/Touchable'

type Props = {
  visible?: boolean
  /** Hides the pop-up; called before everything that follows. */
  onClose: () => void
  headerTitle?: string
  /** What the holder authorises, such as an amount and its payee. */
  subject?: string
  /** Leads from the title to the choice of the method. */
  description?: string
  /** Runs an action that only the holder may take. `pin` is empty after a biometric check. */
  onHolder: (pin: string, by: 'pinCode' | 'biometric') => void
  /** The error for a wrong PIN. */
  wrongPin?: PopupMessage
}

const BELOW = { opacity: 0, y: 32 }

/** Asks for the wallet's PIN or the phone's biometrics. */
export function AuthPopup({
  visible = false,
  onClose,
  headerTitle = '',
  subject = '',
  description = '',
  onHolder,
  wrongPin = {
    icon: 'error',
    title: t('Login.InvalidPinCode'),
    text: t('Login.CorrectCode'),
  },
}: Props) {
  const { say } = useContext(MessageContext)
  const { startWaiting } = useContext(LoadingContext)
  const [isPadShown, setPadShown] = useState(false)
  const isLow = useIsLow(450)
  const pinError = usePinError(visible)
  const [wasVisible, setWasVisible] = useState(visible)
  if (visible !== wasVisible) {
    setWasVisible(visible)
    // The pad stays visible during the closing animation.
    if (visible) setPadShown(false)
  }
  const sensor = useSensor()
  const hasSmartLogin = useAppSelector((state) => state.userSettings.UserSettings.enableSmartLogin)

  // Set while the pop-up waits for an answer, and cleared by the first one: a prompt may report late or
  // twice, and must not authorise a second payment.
  const opening = useRef<object>(null)
  useEffect(() => {
    opening.current = visible ? (opening.current ?? {}) : null
  })
  const close = () => {
    opening.current = null
    onClose()
  }

  const enterPin = async (pin: string) => {
    if (!opening.current) return
    close()
    const result = await tryTyped('pinCode', pin, startWaiting)
    if (result === 'right') onHolder(pin, 'pinCode')
    if (result === 'unknown') say(noAnswer())
    if (result === 'wrong') say(wrongPin)
  }

  const isPrompting = useRef(false)
  const askPhone = async () => {
    const asked = opening.current
    if (!asked || isPrompting.current) return
    isPrompting.current = true
    await GetBiometric((reason, isHolder) => {
      isPrompting.current = false
      if (opening.current !== asked) return
      close()
      if (isHolder) onHolder('', 'biometric')
      // A cancelled prompt needs no error message.
      else if (reason !== 'cancel')
        say({ icon: 'error', title: t('Login.NotRecognised'), text: t('Login.UsePinInstead') })
    })
  }

  const showChoice = () => setPadShown(false)

  const hasFace = sensor === 'Face ID'
  return (
    <ModalCard
      visible={visible}
      full={isPadShown}
      onClose={isPadShown ? showChoice : close}
      hasCross
      label={[headerTitle, subject, description].filter(Boolean).join(' ')}
      layer={layers.sheet}
      style={!isPadShown && !isLow && styles.card}
    >
      {!!headerTitle && (
        <View style={!isPadShown ? styles.header : isLow ? styles.lowHeader : styles.pageHeader}>
          <AppText bold size="body" textAlign="center" role="heading">
            {headerTitle}
          </AppText>
          {!!subject && (
            <AppText bold size="heading" color={ink.strong} textAlign="center" mt={space.s}>
              {subject}
            </AppText>
          )}
        </View>
      )}
      {isPadShown ? (
        <Moving at={{}} from={BELOW} duration={300} style={{ flexGrow: 1 }}>
          <PinPad onPin={enterPin} onMethodPress={showChoice} sensor={sensor} error={pinError} />
        </Moving>
      ) : (
        <View style={styles.choice}>
          {!!description && <AppText color={ink.soft}>{description}</AppText>}
          <Method
            of={RectangleEllipsis}
            title={t('TransferMoney.PINCode')}
            onPress={() => setPadShown(true)}
          />
          {!!sensor && hasSmartLogin && (
            <>
              <View style={styles.divider}>
                <View style={styles.line} />
                <AppText color={ink.soft} ph={8} bgColor={AppColors.white}>
                  {t('DigitalVoucher.or').trim()}
                </AppText>
              </View>
              <Method
                of={hasFace ? ScanFace : FingerprintPattern}
                title={t(hasFace ? 'TransferMoney.FaceID' : 'TransferMoney.Fingerprint')}
                onPress={askPhone}
              />
            </>
          )}
        </View>
      )}
    </ModalCard>
  )
}

const Method = ({ of, title, onPress }: { of: Drawing; title: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.method}>
    <Icon of={of} size={ScreenWidth / 14} color={AppColors.outlineBlue} />
    <AppText size="body">{title}</AppText>
  </Touchable>
)

function useSensor() {
  const [sensor, setSensor] = useState<SensorKind>('')
  useEffect(() => void GetBiometricType().then(setSensor, () => {}), [])
  return sensor
}

/** The pad's error for the wrong PINs so far, whatever page they were typed on. */
function usePinError(isAsked: boolean) {
  const [error, setError] = useState('')
  useEffect(() => {
    if (isAsked) void wrongPinText().then(setError)
  }, [isAsked])
  return error
}

const styles = StyleSheet.create({
  card: { minHeight: 400, paddingTop: ScreenHeight * 0.1 },
  // Centred in the card together with the choice.
  header: { marginTop: 'auto', marginBottom: space.l },
  pageHeader: { paddingTop: ScreenHeight * 0.15, paddingBottom: 40, paddingHorizontal: space.xl },
  lowHeader: { paddingVertical: space.l, paddingHorizontal: space.xl },
  choice: { marginBottom: 'auto', alignItems: 'center', gap: space.l },
  divider: { width: ScreenWidth / 4, alignItems: 'center', justifyContent: 'center' },
  line: {
    position: 'absolute',
    width: '100%',
    height: 2,
    backgroundColor: AppColors.paymentBorderColor,
  },
  method: {
    width: 200,
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: AppColors.paymentBorderColor,
  },
})
