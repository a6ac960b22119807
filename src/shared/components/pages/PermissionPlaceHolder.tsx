import Bell from 'lucide/dist/esm/icons/bell.mjs'
import Camera from 'lucide/dist/esm/icons/camera.mjs'
import ContactRound from 'lucide/dist/esm/icons/contact-round.mjs'
import Folder from 'lucide/dist/esm/icons/folder.mjs'
import MapPin from 'lucide/dist/esm/icons/map-pin.mjs'
import Mic from 'lucide/dist/esm/icons/mic.mjs'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { IconArt } from '../../../assets/svg/Art'
import { t } from '../../../i18n'
import { AppColors } from '../../colors'
import { permissionType, requestPermission, type PermissionType } from '../../permissions'
import { ink, space } from '../../theme'
import { useAppSettings } from '../../useAppSettings'
import { Announced } from '../content/Announced'
import { AppText } from '../content/AppText'
import { VQButton } from '../buttons/VQButton'

export type PermissionPlaceHolderProps = {
  permissionTypeValue: PermissionType
  /** Called with the result of each request. */
  onRefresh: (isGranted: boolean) => void
  /** Offers to continue without the permission. Called by the second press, after a warning. */
  onDismiss?: () => void
  /** What doesn't work without the permission, for the warning. */
  flowName?: string
}

const reasons = {
  [permissionType.CAMERA]: { of: Camera, text: 'General.Permissions.Camera' },
  [permissionType.LOCATION]: { of: MapPin, text: 'General.Permissions.Location' },
  [permissionType.CONTACTS]: { of: ContactRound, text: 'General.Permissions.ContactList' },
  [permissionType.RECORD_AUDIO]: { of: Mic, text: 'General.Permissions.Microphone' },
  [permissionType.WRITE_EXTERNAL_STORAGE]: { of: Folder, text: 'General.Permissions.Storage' },
  [permissionType.NOTIFICATION]: { of: Bell, text: 'General.Permissions.Notifications' },
} as const

/** Shown instead of a camera, map or list once the permission was refused. Only "Retry" asks again. */
export function PermissionPlaceHolder({
  permissionTypeValue,
  onRefresh,
  onDismiss,
  flowName = 'App',
}: PermissionPlaceHolderProps) {
  const openAppSettings = useAppSettings()
  const [isWarned, setWarned] = useState(false)
  const ask = async () => onRefresh(await requestPermission[permissionTypeValue]())

  const { of, text } = reasons[permissionTypeValue]
  return (
    <View style={styles.panel}>
      <IconArt of={of} size={136} />
      <AppText bold={false} size="title" textAlign="center" role="heading" mt={30}>
        {t('General.Permissions.Title')}
      </AppText>
      <AppText size="label" color={ink.soft} textAlign="center" mt={10}>
        {t('General.Permissions.Need') + t(text)}
      </AppText>
      <View style={styles.buttons}>
        <VQButton
          type="solid"
          title={t('General.Permissions.AppSettings')}
          onPress={openAppSettings}
        />
        <VQButton type="outline" title={t('General.Retry')} onPress={() => void ask()} />
      </View>
      {isWarned && (
        <Announced isUrgent>
          <AppText bold textAlign="center" color={AppColors.errorRed}>
            {t('General.Permissions.Warning', { flowName })}
          </AppText>
          <AppText bold textAlign="center" color={AppColors.errorRed}>
            {t('General.Permissions.PressAgain')}
          </AppText>
        </Announced>
      )}
      {onDismiss && (
        <VQButton
          type="clear"
          title={t('General.Permissions.Dismiss')}
          titleStyle={styles.dismiss}
          onPress={isWarned ? onDismiss : () => setWarned(true)}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    paddingVertical: 30,
    paddingHorizontal: space.xl,
  },
  buttons: { gap: space.xl, marginTop: 40, marginBottom: 30 },
  dismiss: { fontSize: 20, lineHeight: 26, color: AppColors.appBlue },
})
