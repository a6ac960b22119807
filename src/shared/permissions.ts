import { device } from '../platform/device'
import { permissions } from '../platform/permissions'
import type { PermissionName } from '../platform/permissions/types'

/** The permissions that the app requests. */
export const permissionType = {
  CAMERA: 0,
  LOCATION: 1,
  CONTACTS: 2,
  RECORD_AUDIO: 3,
  WRITE_EXTERNAL_STORAGE: 4,
  NOTIFICATION: 5,
} as const

export type PermissionType = (typeof permissionType)[keyof typeof permissionType]

/** Whether the permission was granted; false if the phone can't ask. */
const ask = async (name: PermissionName) =>
  (await permissions.request(name).catch(() => 'denied')) === 'granted'

export const cameraPermission = () => ask('camera')
export const locationPermission = () => ask('location')
export const contactsPermission = () => ask('contacts')
/** iOS asks automatically when a recording starts. */
export const recordAudioPermission = async () => device.os === 'ios' || ask('microphone')
/** Files come from the phone's own picker, which needs no permission. */
export const writeExternalStoragePermission = async () => true
export const notificationPermission = async () =>
  device.os === 'android' || (await permissions.check('notifications')) === 'granted'

/** Requests the permission for notifications where the push service doesn't request it itself. */
export async function notificationPermissionNew() {
  if (device.os === 'android') await ask('notifications')
}

export const requestPermission: Record<PermissionType, () => Promise<boolean>> = {
  [permissionType.CAMERA]: cameraPermission,
  [permissionType.LOCATION]: locationPermission,
  [permissionType.CONTACTS]: contactsPermission,
  [permissionType.RECORD_AUDIO]: recordAudioPermission,
  [permissionType.WRITE_EXTERNAL_STORAGE]: writeExternalStoragePermission,
  [permissionType.NOTIFICATION]: notificationPermission,
}
