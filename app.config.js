const { AndroidConfig, withInfoPlist, withStringsXml } = require('expo/config-plugins')
const { readSettings } = require('./scripts/settings')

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
  android: {
    ...config.android,
    config: { googleMaps: { apiKey: readSettings().GOOGLE_MAPS_KEY || undefined } },
  },
})
