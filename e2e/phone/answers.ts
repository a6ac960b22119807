import type { PermissionName } from '../../src/platform/permissions/types'
import type { Answers, MakeClasses } from './modules'
import type { Phone } from './phone'

type Done = (...args: unknown[]) => void

const permissionStates = {
  granted: { granted: true, canAskAgain: true, status: 'granted', expires: 'never' },
  denied: { granted: false, canAskAgain: true, status: 'denied', expires: 'never' },
  blocked: { granted: false, canAskAgain: false, status: 'denied', expires: 'never' },
}

/** The default accessibility of a keychain item: an iPhone returns it only while the phone is unlocked. */
const WHEN_UNLOCKED = 6

/** A recording reports its progress every 250 ms. Here the time runs five times as fast. */
const PROGRESS_STEP = 250

/** The face detector's result for a face that looks straight ahead, in the middle of a photo of 720 × 1280 pixels. */
const face = {
  frame: { origin: { x: 180, y: 460 }, size: { x: 360, y: 360 } },
  leftEyeOpenProbability: 1,
  rightEyeOpenProbability: 1,
  smilingProbability: 0,
}

/** The results of the packages' native methods. Methods without a result need no entry. */
export function answersOf(phone: Phone): { modules: Answers; expo: Answers } {
  const { os, settings, storage, engine } = phone
  const isAndroid = os === 'android'
  const later = (done: Done, ...args: unknown[]) =>
    engine.later(() => done(...args.map((one) => engine.given(one))))
  const permissionOf = (name: PermissionName) => () =>
    permissionStates[settings.permissions?.[name] ?? 'granted']

  let isOptedOut = false
  let files = 0
  const createFile = (folder: string, end = 'jpg') => {
    const uri = `file:///cache/${folder}/${++files}.${end}`
    storage.files.set(uri, Buffer.from('a file'))
    return uri
  }
  const photoSize = { width: 1080, height: 1920 }
  const createPhoto = (folder: string, size = photoSize) => ({
    uri: createFile(folder),
    ...size,
    mimeType: 'image/jpeg',
  })
  const pickPicture = () =>
    settings.picked
      ? { canceled: false, assets: [createPhoto('ImagePicker')] }
      : { canceled: true, assets: null }
  let endRecording: Done = () => {}

  const prompt = async () => {
    if (settings.isInBackground) return { success: false, error: 'system_cancel' }
    if (settings.promptTime) await phone.leave(settings.promptTime, { to: 'prompt' })
    const answers = settings.biometrics?.answers ?? ['success']
    const answer = answers.length > 1 ? answers.shift() : answers[0]
    if (answer === 'success') return { success: true }
    return { success: false, error: answer === 'cancel' ? 'user_cancel' : 'authentication_failed' }
  }
  const checkKey = (service: string) => {
    if (settings.lostKeychains?.includes(service)) throw new Error('The key can’t be read')
  }
  const isEnrolled = () => !!settings.biometrics && settings.biometrics.kind !== 'none'

  return {
    modules: {
      RNCAsyncStorage: {
        multiGet(keys: string[], done: Done) {
          const pairs = keys.map((key) => [key, storage.plain.get(key) ?? null])
          later(done, undefined, pairs)
        },
        multiSet(pairs: [string, string][], done: Done) {
          if (settings.isFull) return later(done, [{ message: 'database or disk is full' }])
          for (const [key, value] of pairs) storage.plain.set(key, value)
          later(done)
        },
        multiRemove(keys: string[], done: Done) {
          for (const key of keys) storage.plain.delete(key)
          later(done)
        },
      },
      RNCNetInfo: { getCurrentState: () => phone.connection() },
      RNCSafeAreaContext: {
        getConstants: () => ({
          initialWindowMetrics: {
            insets: phone.surface.insets,
            frame: { x: 0, y: 0, ...phone.surface.size },
          },
        }),
      },
      RNSModule: {},
      RNCWebViewModule: {},
      RNCDatePicker: {
        open: () => ({
          action: settings.pickedDay ? 'dateSetAction' : 'dismissedAction',
          timestamp: settings.pickedDay?.getTime() ?? 0,
          utcOffset: 0,
        }),
        dismiss: () => true,
      },
      OneSignal: {
        hasNotificationPermission: () => permissionOf('notifications')().granted,
        canRequestNotificationPermission: () => permissionOf('notifications')().canAskAgain,
        requestNotificationPermission: () => permissionOf('notifications')().granted,
        getPushSubscriptionId: () => 'a-subscription',
        getPushSubscriptionToken: () => 'a-token',
        getOptedIn: () => permissionOf('notifications')().granted && !isOptedOut,
        optIn: () => void (isOptedOut = false),
        optOut: () => void (isOptedOut = true),
      },
    },

    expo: {
      ExponentConstants: {},
      ExpoKeepAwake: { activate() {}, deactivate() {} },
      ExpoSystemUI: { setBackgroundColorAsync() {} },
      ExpoFontLoader: { getLoadedFonts: () => [] },
      ExpoAsset: { downloadAsync: (address: string) => address },
      ExpoApplication: {
        nativeApplicationVersion: '1.0.0',
        nativeBuildVersion: '1',
        androidId: 'a1b2c3',
        getIosIdForVendorAsync: () => 'A1B2C3',
      },
      ExpoDevice: {
        isDevice: true,
        brand: isAndroid ? 'google' : 'Apple',
        modelName: isAndroid ? 'Pixel 9' : 'iPhone 17',
        osVersion: isAndroid ? '16' : '26.0',
        deviceName: 'My phone',
        getPlatformFeaturesAsync: () => ['com.google.android.feature.GOOGLE_BUILD'],
      },
      ExpoLocalization: {
        getLocales: () => [{ languageTag: settings.language === 'ar' ? 'ar-JO' : 'en-JO' }],
      },
      ExpoSecureStore: {
        AFTER_FIRST_UNLOCK: 0,
        AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 1,
        WHEN_UNLOCKED: 5,
        WHEN_UNLOCKED_THIS_DEVICE_ONLY: WHEN_UNLOCKED,
        getValueWithKeyAsync(key: string, { keychainService }: SecureOptions) {
          const item = storage.secure.get(`${keychainService} ${key}`)
          if (item) checkKey(keychainService)
          if (item?.isForUnlocked && settings.isLocked)
            throw new Error('User interaction is not allowed.')
          return item?.value ?? null
        },
        setValueWithKeyAsync(value: string, key: string, options: SecureOptions) {
          checkKey(options.keychainService)
          // Android keeps the value until the client ends, and reports nothing.
          if (settings.isFull && !isAndroid) throw new Error('The disk is full')
          const isForUnlocked = !isAndroid && (options.keychainAccessible ?? WHEN_UNLOCKED) > 4
          storage.secure.set(`${options.keychainService} ${key}`, { value, isForUnlocked })
        },
        deleteValueWithKeyAsync(key: string, { keychainService }: SecureOptions) {
          storage.secure.delete(`${keychainService} ${key}`)
        },
      },
      ExpoClipboard: { setStringAsync: () => true },
      VpnDetector: { isVpnActive: () => false },
      ExpoHaptics: { impactAsync() {}, notificationAsync() {} },
      ExpoLocalAuthentication: {
        isEnrolledAsync: isEnrolled,
        supportedAuthenticationTypesAsync: () => [settings.biometrics?.kind === 'face' ? 2 : 1],
        getEnrolledLevelAsync: () => (settings.hasNoLock ? 0 : isEnrolled() ? 3 : 1),
        authenticateAsync: prompt,
      },
      ExpoLocation: {
        getForegroundPermissionsAsync: permissionOf('location'),
        requestForegroundPermissionsAsync: permissionOf('location'),
        getCurrentPositionAsync: () => ({ coords: settings.position }),
      },
      ExpoContactsNext: {
        getPermissionsAsync: permissionOf('contacts'),
        requestPermissionsAsync: permissionOf('contacts'),
        classes: (({ SharedObject }, promised) => {
          const rows = () =>
            settings.contacts.map(({ name, numbers }) => {
              const [givenName, ...rest] = name.split(' ')
              const phones = numbers.map((number) => ({ number }))
              return { givenName, familyName: rest.join(' '), phones }
            })
          class Contact extends SharedObject {
            static getAllDetails = () => promised(rows)
          }
          return { Contact }
        }) satisfies MakeClasses,
      },
      ExpoCamera: {
        getCameraPermissionsAsync: permissionOf('camera'),
        requestCameraPermissionsAsync: permissionOf('camera'),
        getMicrophonePermissionsAsync: permissionOf('microphone'),
        requestMicrophonePermissionsAsync: permissionOf('microphone'),
        scanFromURLAsync: () => (settings.code ? [{ type: 'qr', data: settings.code }] : []),
        getAvailablePictureSizes: () => ['640x480', '1920x1080'],
        takePicture() {
          if (!isAndroid && !phone.surface.camera.isRunning)
            engine.note('A picture was taken while the camera did not run: an iPhone ends the app')
          return createPhoto('Camera')
        },
        async record() {
          let duration = 0
          const progress = setInterval(() => {
            duration += PROGRESS_STEP / 1000
            if (duration * 1000 >= (settings.recordingTime ?? Infinity)) endRecording()
            for (const view of phone.surface.all())
              if (view.name.includes('ExpoCamera'))
                phone.surface.send(view, 'onRecordingProgress', { duration })
          }, 50)
          await new Promise<void>((end) => (endRecording = () => end()))
          clearInterval(progress)
          return { uri: createFile('Camera', isAndroid ? 'mp4' : 'mov') }
        },
        stopRecording: () => endRecording(),
      },
      ExponentImagePicker: {
        getCameraPermissionsAsync: permissionOf('camera'),
        requestCameraPermissionsAsync: permissionOf('camera'),
        launchCameraAsync: pickPicture,
        launchImageLibraryAsync: pickPicture,
      },
      ExpoDocumentPicker: {
        getDocumentAsync() {
          if (!settings.picked) return { canceled: true, assets: null }
          const file = {
            uri: createFile('DocumentPicker'),
            size: 9,
            lastModified: 1,
            ...settings.picked,
          }
          return { canceled: false, assets: [file] }
        },
      },
      ExpoImageManipulator: {
        classes: (({ SharedObject }, promised) => {
          class Image extends SharedObject {
            constructor(private readonly size: typeof photoSize) {
              super()
            }
            saveAsync = () => promised(() => createPhoto('ImageManipulator', this.size))
          }
          class Context extends SharedObject {
            private size = photoSize
            crop({ width, height }: typeof photoSize) {
              this.size = { width, height }
              return this
            }
            resize = this.crop
            renderAsync = () => promised(() => new Image(this.size))
          }
          return { Image, Context, manipulate: () => new Context() }
        }) satisfies MakeClasses,
      },
      ExponentFileSystem: {
        cacheDirectory: 'file:///cache/',
        deleteAsync(address: string) {
          for (const file of storage.files.keys())
            if (file.startsWith(address)) storage.files.delete(file)
        },
      },
      RNMLKitTextRecognition: {
        recognizeText: () => ({ text: settings.capture?.text ?? '', blocks: [] }),
      },
      RNMLKitFaceDetection: {
        initialize() {},
        detectFaces: () => ({
          faces: (settings.capture?.faces ?? []).map(
            ({ yawAngle = 0, rollAngle = 0, ...looks }) => ({
              ...face,
              ...looks,
              headEulerAngleY: -yawAngle,
              headEulerAngleZ: rollAngle,
            }),
          ),
        }),
      },
      ExpoStoreReview: { isAvailableAsync: () => true, requestReview() {} },
    },
  }
}

type SecureOptions = { keychainService: string; keychainAccessible?: number }
