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

/** The latest answer for each permission since the client's start. */
const answers = new Map<PermissionName, Promise<boolean>>()

/** Whether the permission was granted; false if the phone can't ask. */
function ask(name: PermissionName) {
  const answer = permissions.request(name).then(
    (answer) => answer === 'granted',
    () => false,
  )
  answers.set(name, answer)
  return answer
}

/**
 * Like the functions below, but prompts only once after the client's start. For pages that also work without the
 * permission: Android blocks it after the second refusal.
 */
export async function permissionOnce(name: PermissionName) {
  if (!answers.has(name)) return ask(name)
  await answers.get(name)
  return (await permissions.check(name).catch(() => 'denied')) === 'granted'
}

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
