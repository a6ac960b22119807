import { Camera } from 'expo-camera'
import * as Contacts from 'expo-contacts'
import * as Location from 'expo-location'
import * as Notifications from 'expo-notifications'
import { Linking } from 'react-native'
import type { PermissionAnswer, PermissionName, Permissions } from './types'

type Response = { granted: boolean; canAskAgain: boolean }
type Facility = { check(): Promise<Response>; request(): Promise<Response> }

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
    check: Notifications.getPermissionsAsync,
    async request() {
      // Android asks only for an app that has a channel to send through.
      await Notifications.setNotificationChannelAsync('default', {
        name: 'Rudaza',
        importance: Notifications.AndroidImportance.HIGH,
      })
      return Notifications.requestPermissionsAsync()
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
