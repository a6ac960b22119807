import ImagePlus from 'lucide/dist/esm/icons/image-plus.mjs'
import X from 'lucide/dist/esm/icons/x.mjs'
import { useContext, useEffect, useRef, useState } from 'react'
import { StyleSheet, Vibration, View } from 'react-native'
import { t } from '../../i18n'
import type { ScreenProps } from '../../navigation/routes'
import { app } from '../../platform/app'
import { picker } from '../../platform/picker'
import { QrCamera, readQrPicture } from '../../platform/qrReader'
import type { QrCode } from '../../platform/qrReader/types'
import { AppColors } from '../../shared/colors'
import { ScrollView } from '../../shared/components/pages/ScrollView'
import { returns } from '../../shared/returns'
import { ink } from '../../shared/theme'
import { AppStatusBar } from '../../shared/components/pages/AppStatusBar'
import { AppText } from '../../shared/components/content/AppText'
import { IconButton } from '../../shared/components/buttons/IconButton'
import { MessageContext } from '../../shared/components/popups/MessageProvider'
import { PermissionPlaceHolder } from '../../shared/components/pages/PermissionPlaceHolder'
import { cameraPermission, permissionType } from '../../shared/permissions'
import { useLightStatusBar } from '../../shared/useLightStatusBar'
import { ScanFrame } from './ScanFrame'

/** done: a code was read, and the camera stays off until the holder scans again. */
type CameraState = 'on' | 'paused' | 'done' | 'missing'

/** Reads one QR code, from the camera or from a picture, and passes it to `onScan`. */
export default function QRReader({ navigation, route }: ScreenProps<'QRReader'>) {
  const { say } = useContext(MessageContext)
  const [isAllowed, setAllowed] = useState<boolean>()
  const [camera, setCamera] = useState<CameraState>('on')
  const isRead = useRef(false)

  useEffect(() => void cameraPermission().then(setAllowed), [])
  useEffect(() => {
    let isAway = false
    const pause = () => setCamera('paused')
    const resume = () =>
      !isAway && navigation.isFocused() && setCamera(isRead.current ? 'done' : 'on')
    const stops = [
      // Turns the camera off while another screen or the lock covers this one, and in the background.
      navigation.addListener('blur', pause),
      navigation.addListener('focus', resume),
      app.onStateChange((state) => {
        isAway = state !== 'active'
        pause()
      }),
      returns.add(resume),
    ]
    return () => stops.forEach((stop) => stop())
  }, [navigation])

  function handOver(code: QrCode) {
    isRead.current = true
    Vibration.vibrate()
    if (code.data) route.params.onScan(code)
  }

  /** The camera doesn't work, maybe because its permission was taken back since the page opened. */
  async function explain() {
    if (await cameraPermission()) setCamera('missing')
    else setAllowed(false)
  }

  const refuse = (text: string) =>
    say({ icon: 'error', title: t('QRFlow.QRNotFound'), text, button: t('QRFlow.Retry') })

  async function choosePicture() {
    try {
      const picture = await picker.pickImage('whole')
      const code = picture && (await readQrPicture(picture.uri))
      if (code) handOver(code)
      else if (picture) refuse(t('QRFlow.NoAvailableQRcode'))
    } catch {
      refuse(t('General.UnreadableFile'))
    }
  }

  const close = () => navigation.canGoBack() && navigation.goBack()
  const isDark = isAllowed !== false
  useLightStatusBar(isDark)
  const color = isDark ? AppColors.white : ink.strong
  return (
    <View style={[styles.page, isDark && styles.dark]}>
      {isAllowed && (
        <ScanFrame
          camera={
            camera === 'on' && (
              <QrCamera
                onCode={(code) => !isRead.current && handOver(code)}
                onFail={() => void explain()}
              />
            )
          }
          note={camera === 'missing' ? t('QRFlow.NoCamera') : undefined}
          onRetry={
            camera === 'done' || camera === 'missing'
              ? () => {
                  isRead.current = false
                  setCamera('on')
                }
              : undefined
          }
        />
      )}
      <AppStatusBar backgroundColor="transparent" />
      <View style={styles.top}>
        <IconButton of={X} color={color} label={t('General.Close')} onPress={close} />
        <AppText size="heading" textAlign="center" role="heading" color={color} style={styles.fill}>
          {t('QRFlow.ScanQR')}
        </AppText>
        <IconButton
          of={ImagePlus}
          color={color}
          label={t('QRFlow.ChoosePicture')}
          onPress={() => void choosePicture()}
        />
      </View>
      {isAllowed === undefined && (
        <AppText textAlign="center" color={color} style={styles.checking}>
          {t('QRFlow.CheckingCamera')}
        </AppText>
      )}
      {isAllowed && camera === 'on' && (
        <AppText textAlign="center" color={color} style={styles.hint}>
          {t('QRFlow.PlaceTheQRcode')}
        </AppText>
      )}
      {isAllowed === false && (
        <ScrollView>
          <PermissionPlaceHolder
            permissionTypeValue={permissionType.CAMERA}
            onRefresh={setAllowed}
            onDismiss={close}
          />
        </ScrollView>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white },
  dark: { backgroundColor: ink.strong },
  fill: { flex: 1 },
  top: { flexDirection: 'row', alignItems: 'center', height: 56, paddingHorizontal: 12 },
  hint: { paddingHorizontal: 32 },
  checking: { marginTop: '60%' },
})
