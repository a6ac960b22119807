const {
  AndroidConfig,
  withGradleProperties,
  withInfoPlist,
  withStringsXml,
} = require('expo/config-plugins')
const { readSettings } = require('./scripts/settings')
const { ios: purposes } = require('./src/i18n/purposes/en.json')
const linkPaths = require('./src/screens/Home/linkPaths.json')

const { isPROD, GOOGLE_MAPS_KEY, ProductWebHost: host } = readSettings()

/** The client mirrors itself. The phone must not mirror it again, not even at the first start. */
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

/** The camera's package brings a scanner of documents that nothing here uses. */
const withoutDocumentScanner = (config) =>
  withGradleProperties(config, (android) => {
    const key = 'expo.camera.document-scanner-enabled'
    android.modResults.push({ type: 'property', key, value: 'false' })
    return android
  })

/** `app.json`, with what differs from build to build. */
module.exports = ({ config }) => ({
  ...config,
  plugins: [...config.plugins, withoutMirroring, withoutDocumentScanner],
  ios: {
    ...config.ios,
    entitlements: { 'aps-environment': isPROD === 'true' ? 'production' : 'development' },
    // The host says there which of its pages are ours; on Android we do.
    associatedDomains: host ? [`applinks:${host}`] : [],
    infoPlist: {
      ...purposes,
      // What iOS says in a language that the client doesn't know.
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
