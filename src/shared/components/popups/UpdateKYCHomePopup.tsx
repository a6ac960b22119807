import FilePenLine from 'lucide/dist/esm/icons/file-pen-line.mjs'
import { useState } from 'react'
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
  const [isRefused, setRefused] = useState(false)
  const maySkip = !isUpdateForced(status)
  const startIf = (isGranted: boolean) => {
    setRefused(!isGranted)
    if (!isGranted) return
    navigation.navigate('UpdateKycFlow', { screen: 'PersonalInformationV1' })
    onClose()
  }

  return (
    <ModalCard full visible={visible} label={t('UpdateKYC.Title')} layer={layers.sheet}>
      {isRefused ? (
        <PermissionPlaceHolder
          permissionTypeValue={permissionType.CAMERA}
          onRefresh={startIf}
          // Without the permission the holder can only skip the update or, if it is forced, sign out.
          onDismiss={maySkip ? onClose : () => goBackButton()}
        />
      ) : (
        <View style={styles.page}>
          <View style={styles.middle}>
            <IconArt of={FilePenLine} size={180} />
            <Heading size="subtitle" textAlign="center" mt={32}>
              {t('UpdateKYC.RequestedUpdateKYC')}
            </Heading>
          </View>
          <VQButton
            type="solid"
            title={t('UpdateKYC.UpdateNow')}
            onPress={async () => startIf(await cameraPermission())}
          />
          {maySkip && <VQButton type="clear" title={t('UpdateKYC.Skip')} onPress={onClose} />}
        </View>
      )}
    </ModalCard>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: space.s, paddingHorizontal: space.xxl, paddingBottom: space.xxl },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
