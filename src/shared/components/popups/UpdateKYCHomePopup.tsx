import FilePenLine from 'lucide/dist/esm/icons/file-pen-line.mjs'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { IconArt } from '../../../assets/svg/Art'
import { t } from '../../../i18n'
import type { Navigation } from '../../../navigation/routes'
import { Heading } from '../content/Heading'
import { ModalCard } from './ModalCard'
import { PermissionPlaceHolder } from '../pages/PermissionPlaceHolder'
import { VQButton } from '../buttons/VQButton'
import { cameraPermission, permissionType } from '../../permissions'
import { isUpdateForced } from '../../../services/walletStatus'
import { goBackButton } from '../../../session/goBackButton'
import { layers, space } from '../../theme'
import { useAppSelector } from '../../../store/store'

type Props = {
  visible?: boolean
  /** Hides the pop-up. */
  onClose: () => void
  navigation: Pick<Navigation, 'navigate'>
}

/** Sends the holder to the update of the personal data, which needs the camera. */
export function UpdateKYCHomePopup({ visible = false, onClose, navigation }: Props) {
  const status = useAppSelector(({ userSettings }) => userSettings.UserSettings.walletStatus)
  const [isGranted, setGranted] = useState<boolean | null>(null)
  const ask = async () => setGranted(await cameraPermission())
  const askNow = useEffectEvent(() => void ask())
  useEffect(() => {
    const timer = setTimeout(askNow, 3000)
    return () => clearTimeout(timer)
  }, [])
  useEffect(() => {
    if (visible) askNow()
  }, [visible])

  const maySkip = !isUpdateForced(status)
  const onUpdate = () => {
    navigation.navigate('UpdateKycFlow', { screen: 'PersonalInformationV1' })
    onClose()
  }

  return (
    <ModalCard full visible={visible} label={t('UpdateKYC.Title')} layer={layers.sheet}>
      {isGranted === false ? (
        <PermissionPlaceHolder
          permissionTypeValue={permissionType.CAMERA}
          isPlaceHolder
          onRefresh={setGranted}
          // Without the permission the holder can only skip the update or, if it is forced, sign out.
          onDismiss={maySkip ? onClose : () => goBackButton()}
        />
      ) : (
        <View style={styles.page}>
          <View style={styles.middle}>
            <IconArt of={FilePenLine} size={180} />
            <Heading size="subtitle" textAlign="center" mt={32}>
              {isGranted ? t('UpdateKYC.RequestedUpdateKYC') : t('General.CheckingPermission')}
            </Heading>
          </View>
          {isGranted ? (
            <VQButton type="solid" title={t('UpdateKYC.UpdateNow')} onPress={onUpdate} />
          ) : (
            <VQButton
              type="outline"
              title={t('UpdateKYC.AskForPermission')}
              onPress={() => void ask()}
            />
          )}
          <View style={styles.skip}>
            {isGranted && maySkip && (
              <VQButton type="clear" title={t('UpdateKYC.Skip')} onPress={onClose} />
            )}
          </View>
        </View>
      )}
    </ModalCard>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: space.xxl, paddingBottom: space.xxl },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  // The space is reserved from the start, so that nothing moves once the permission is granted.
  skip: { height: 56, marginTop: space.s },
})
