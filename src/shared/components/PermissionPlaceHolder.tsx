/*
 * Explains why a permission is needed and offers to ask for it or to open the app's settings. The
 * request runs from the retry button and, with `isPlaceHolder`, also once on mount; both ways end
 * in `onRefresh` with the answer. The component does not remember the answer, so its owner must
 * replace it once permission is granted. Leaving without the permission is offered only when the
 * owner passes `onDismiss`.
 */
import Bell from 'lucide/dist/esm/icons/bell.mjs'
import Camera from 'lucide/dist/esm/icons/camera.mjs'
import ContactRound from 'lucide/dist/esm/icons/contact-round.mjs'
import Folder from 'lucide/dist/esm/icons/folder.mjs'
import MapPin from 'lucide/dist/esm/icons/map-pin.mjs'
import Mic from 'lucide/dist/esm/icons/mic.mjs'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { IconArt } from '../../assets/svg/Art'
import { isRTL, localized, t } from '../../i18n'
import { AppColors } from '../colors'
import {
  openAppSettings,
  permissionType,
  requestPermission,
  type PermissionType,
} from '../permissions'
import { space } from '../theme'
import { AppText } from './AppText'
import { VQButton } from './VQButton'

export type PermissionPlaceHolderProps = {
  permissionTypeValue: PermissionType
  /** Receives the answer of every request. */
  onRefresh: (isGranted: boolean) => void
  /** Offers to go on without; taken by the second press, after a warning. */
  onDismiss?: () => void
  /** What will not work without, for the warning. */
  flowName?: string
  /** Asks once as soon as it is drawn. */
  isPlaceHolder?: boolean
}

/**
 * Looked up by the permission's type, so a new type needs an entry here before it can be drawn. An
 * entry holds the icon as `of` and the reason in both languages; the reason is joined to
 * `texts.need` and must read on from it.
 */
const reasons = {
  [permissionType.CAMERA]: {
    of: Camera,
    english:
      'Camera permission We need to access the camera to update the user profile or to complete registration',
    arabic: 'استخدام الكاميرا لتحديث بياناتك أو لإتمام التسجيل',
  },
  [permissionType.LOCATION]: {
    of: MapPin,
    english:
      'Location permission We need access to your location to get the nearest shops for you.',
    arabic: 'الوصول إلى موقعك لعرض أقرب المعارض إليك',
  },
  [permissionType.CONTACTS]: {
    of: ContactRound,
    english: 'Contacts permission We need access to your contact list to make your transfer easier',
    arabic: 'الوصول إلى جهات الاتصال لتسهيل تحويلاتك',
  },
  [permissionType.RECORD_AUDIO]: {
    of: Mic,
    english: 'Record Audio permission',
    arabic: 'تسجيل الصوت',
  },
  [permissionType.WRITE_EXTERNAL_STORAGE]: {
    of: Folder,
    english: 'write external storage permission',
    arabic: 'حفظ الملفات',
  },
  [permissionType.NOTIFICATION]: {
    of: Bell,
    english: 'notification permission',
    arabic: 'إرسال الإشعارات',
  },
}

/**
 * Some of these are parts of sentences, so their blanks matter. `need` ends with one because the
 * reason follows it. The English `warning` starts with one because `flowName` stands before it,
 * giving "App will not work correctly without permission"; the Arabic one is a whole sentence and
 * is shown without the name.
 */
const texts = {
  title: { english: 'Permission', arabic: 'الإذن مطلوب' },
  need: { english: 'App need permission ', arabic: 'يحتاج التطبيق إلى إذنك من أجل ' },
  settings: { english: 'App Settings', arabic: 'إعدادات التطبيق' },
  warning: {
    english: ' will not work correctly without permission',
    arabic: 'لن تعمل هذه الخدمة بشكل صحيح دون هذا الإذن',
  },
  again: { english: 'press again to dismiss', arabic: 'اضغط مرة أخرى للإغلاق' },
  dismiss: { english: 'Dismiss', arabic: 'إغلاق' },
}

/** Stands where a camera, map or list will be once the phone's owner allows it. */
export function PermissionPlaceHolder({
  permissionTypeValue,
  onRefresh,
  onDismiss,
  flowName = 'App',
  isPlaceHolder,
}: PermissionPlaceHolderProps) {
  // The first press on the dismiss button sets this and brings up the warning; the next press
  // calls `onDismiss`. It is not set back, so the warning stays as long as the component is
  // mounted.
  const [isWarned, setWarned] = useState(false)
  // Picks the request that belongs to the type, waits for it and passes the answer on, a refusal
  // as well as a consent.
  const ask = async () => onRefresh(await requestPermission[permissionTypeValue]())
  // As an effect event it reads the current props without making them dependencies of the effect
  // below.
  const askAtOnce = useEffectEvent(() => {
    if (isPlaceHolder) void ask()
  })
  // The empty list ties the request to mounting. A later change of `permissionTypeValue` or
  // `isPlaceHolder` does not ask again; the retry button still does, for the new type.
  useEffect(() => askAtOnce(), [])

  // Parts the icon from the texts, so that `reason` is left with the two languages that
  // `localized` chooses from.
  const { of, ...reason } = reasons[permissionTypeValue]
  return (
    <View style={styles.panel}>
      <IconArt of={of} size={136} />
      <AppText fontSize={25} textAlign="center" role="heading" mt={30}>
        {localized(texts.title)}
      </AppText>
      <AppText fontSize={15} lineHeight={22} color={AppColors.textColor} textAlign="center" mt={10}>
        {localized(texts.need) + localized(reason)}
      </AppText>
      <View style={styles.buttons}>
        <VQButton
          type="solid"
          title={localized(texts.settings)}
          onPress={() => void openAppSettings()}
        />
        <VQButton type="outline" title={t('General.Retry')} onPress={() => void ask()} />
      </View>
      {isWarned && (
        <View role="alert">
          <AppText bold textAlign="center" color={AppColors.errorRed}>
            {!isRTL() && flowName}
            {localized(texts.warning)}
          </AppText>
          <AppText bold textAlign="center" color={AppColors.errorRed}>
            {localized(texts.again)}
          </AppText>
        </View>
      )}
      {onDismiss && (
        <VQButton
          type="clear"
          title={localized(texts.dismiss)}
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
