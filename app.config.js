const {
  AndroidConfig,
  withAndroidManifest,
  withGradleProperties,
  withInfoPlist,
  withStringsXml,
} = require('expo/config-plugins')
const { readSettings } = require('./scripts/settings')
const { ios: purposes } = require('./src/i18n/purposes/en.json')
const linkPaths = require('./src/screens/Home/linkPaths.json')

const { isPROD, GOOGLE_MAPS_KEY, ProductWebHost: host } = readSettings()

/** Keeps phones from mirroring the client in Arabic, since it mirrors itself. */
const withoutMirroring = (config) => {
  const name = 'ExpoLocalization_supportsRTL'
  const item = { $: { name, translatable: 'false' }, _: 'false' }
  const onAndroid = withStringsXml(config, (android) => {
    android.modResults = AndroidConfig.Strings.setStringItem([item], android.modResults)
    return android
  })
  return withInfoPlist(onAndroid, (ios) => {
    ios.modResults[name] = false
    return ios
  })
}

/** Leaves out the document scanner of the camera's package, which the client doesn't use. */
const withoutDocumentScanner = (config) =>
  withGradleProperties(config, (android) => {
    const key = 'expo.camera.document-scanner-enabled'
    android.modResults.push({ type: 'property', key, value: 'false' })
    return android
  })

/** Keeps Android from restarting the client when the phone's font size or language changes. */
const withoutRestarts = (config) =>
  withAndroidManifest(config, (android) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(android.modResults)
    activity['android:configChanges'] += '|fontScale|locale|layoutDirection'
    return android
  })

/** Adds the settings of the build to `app.json`. */
module.exports = ({ config }) => ({
  ...config,
  plugins: [...config.plugins, withoutMirroring, withoutDocumentScanner, withoutRestarts],
  ios: {
    ...config.ios,
    entitlements: { 'aps-environment': isPROD === 'true' ? 'production' : 'development' },
    // On iOS the host lists the paths that open the client (on Android `intentFilters` does), and says that passwords
    // of its site are those of the client, so that the phone offers to save them.
    associatedDomains: host ? [`applinks:${host}`, `webcredentials:${host}`] : [],
    infoPlist: {
      ...purposes,
      // Lets iOS's own controls use languages that the client doesn't have.
      CFBundleAllowMixedLocalizations: true,
      UIBackgroundModes: ['remote-notification'],
    },
  },
  android: {
    ...config.android,
    config: { googleMaps: { apiKey: GOOGLE_MAPS_KEY || undefined } },
    intentFilters: host
      ? [
          {
            action: 'VIEW',
            category: ['BROWSABLE', 'DEFAULT'],
            autoVerify: true,
            data: linkPaths.map((path) => ({ scheme: 'https', host, path: `/${path}` })),
          },
        ]
      : [],
  },
})
