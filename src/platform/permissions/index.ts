import { Camera } from 'expo-camera'
import * as Contacts from 'expo-contacts'
import * as Location from 'expo-location'
import { Linking } from 'react-native'
import { OneSignal } from 'react-native-onesignal'
import type { PermissionAnswer, PermissionName, Permissions } from './types'

type Response = { granted: boolean; canAskAgain: boolean }
type Facility = { check(): Promise<Response>; request(): Promise<Response> }

const { Notifications } = OneSignal

const facilities: Record<PermissionName, Facility> = {
  camera: {
    check: Camera.getCameraPermissionsAsync,
    request: Camera.requestCameraPermissionsAsync,
  },
  contacts: { check: Contacts.getPermissionsAsync, request: Contacts.requestPermissionsAsync },
  location: {
    check: Location.getForegroundPermissionsAsync,
    request: Location.requestForegroundPermissionsAsync,
  },
  microphone: {
    check: Camera.getMicrophonePermissionsAsync,
    request: Camera.requestMicrophonePermissionsAsync,
  },
  notifications: {
    check: async () => ({
      granted: await Notifications.getPermissionAsync(),
      canAskAgain: await Notifications.canRequestPermission(),
    }),
    async request() {
      await Notifications.requestPermission(false)
      return facilities.notifications.check()
    },
  },
}

const answerOf = ({ granted, canAskAgain }: Response): PermissionAnswer =>
  granted ? 'granted' : canAskAgain ? 'denied' : 'blocked'

export const permissions: Permissions = {
  check: async (name) => answerOf(await facilities[name].check()),
  request: async (name) => answerOf(await facilities[name].request()),
  openSettings: () => Linking.openSettings().then(() => true),
}
