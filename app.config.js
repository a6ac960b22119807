const { AndroidConfig, withInfoPlist, withStringsXml } = require('expo/config-plugins')
const { readSettings } = require('./scripts/settings')
const { ios: purposes } = require('./src/i18n/purposes/en.json')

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

/** `app.json`, with what differs from build to build. */
module.exports = ({ config }) => ({
  ...config,
  plugins: [...config.plugins, withoutMirroring],
  ios: {
    ...config.ios,
    entitlements: {
      'aps-environment': readSettings().isPROD === 'true' ? 'production' : 'development',
    },
    infoPlist: {
      ...purposes,
      // What iOS says in a language that the client doesn't know.
      CFBundleAllowMixedLocalizations: true,
      UIBackgroundModes: ['remote-notification'],
    },
  },
  android: {
    ...config.android,
    config: { googleMaps: { apiKey: readSettings().GOOGLE_MAPS_KEY || undefined } },
  },
})
