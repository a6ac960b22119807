const {
  AndroidConfig,
  withAndroidManifest,
  withGradleProperties,
  withInfoPlist,
  withMainApplication,
  withPodfile,
  withProjectBuildGradle,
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

/**
 * Leaves out two parts of packages that the client doesn't use: the camera's document scanner, and the location
 * of push messages, for which Apple would ask why the client wants to know the place at all times.
 */
const withoutUnusedParts = (config) => {
  const onAndroid = withGradleProperties(config, (android) => {
    const add = (key, value) => android.modResults.push({ type: 'property', key, value })
    add('expo.camera.document-scanner-enabled', 'false')
    add('onesignal.disableLocation', 'true')
    return android
  })
  return withPodfile(onAndroid, (ios) => {
    ios.modResults.contents = `ENV['ONESIGNAL_DISABLE_LOCATION'] = 'true'\n${ios.modResults.contents}`
    return ios
  })
}

/** Has the NFC package compile against the same SDK as all others. It looks for it under names of its own. */
const withOneSdk = (config) =>
  withProjectBuildGradle(config, (android) => {
    android.modResults.contents +=
      '\next.compileSdk = ext.compileSdkVersion\next.targetSdk = ext.targetSdkVersion\n'
    return android
  })

/** Keeps Android from restarting the client when the phone's font size or language changes. */
const withoutRestarts = (config) =>
  withAndroidManifest(config, (android) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(android.modResults)
    activity['android:configChanges'] += '|fontScale|locale|layoutDirection'
    return android
  })

/**
 * Keeps Android from sending a payment again by itself when the connection breaks before the answer. It can't repeat
 * a one-shot body, not even on a connection that had died unnoticed, so such requests take a new one. `send.ts` marks
 * them with a header. iOS never repeats a POST.
 */
const withoutRepeats = (config) =>
  withMainApplication(config, (android) => {
    const start = 'super.onCreate()'
    const parts = android.modResults.contents.split(start)
    if (parts.length !== 2) throw new Error(`MainApplication should have one ${start}`)
    android.modResults.contents = `${parts.join(`${start}
    val provider = com.facebook.react.modules.network.OkHttpClientProvider
    provider.setOkHttpClientFactory {
      val connections = okhttp3.ConnectionPool()
      provider.createClientBuilder().connectionPool(connections).addInterceptor { chain ->
        val request = chain.request()
        if (request.header("Send-Once") == null) chain.proceed(request)
        else {
          connections.evictAll()
          val body = request.body?.let(::OneShotBody)
          val once = request.newBuilder().removeHeader("Send-Once").method(request.method, body)
          chain.proceed(once.build())
        }
      }.build()
    }`)}
private class OneShotBody(private val body: okhttp3.RequestBody) : okhttp3.RequestBody() {
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: okio.BufferedSink) = body.writeTo(sink)
  override fun isOneShot() = true
}
`
    return android
  })

/** The stores want a number that rises with each upload. It is 10203 for the version 1.2.3. */
const buildNumberOf = (version) =>
  version.split('.').reduce((number, part) => 100 * number + Number(part), 0)

/** Adds the settings of the build to `app.json`. */
module.exports = ({ config }) => ({
  ...config,
  plugins: [
    ...config.plugins,
    ...[withoutMirroring, withoutUnusedParts, withOneSdk, withoutRestarts, withoutRepeats],
  ],
  ios: {
    ...config.ios,
    buildNumber: String(buildNumberOf(config.version)),
    entitlements: { 'aps-environment': isPROD === 'true' ? 'production' : 'development' },
    // On iOS the host lists the paths that open the client (on Android `intentFilters` does), and says that passwords
    // of its site are those of the client, so that the phone offers to save them.
    associatedDomains: host ? [`applinks:${host}`, `webcredentials:${host}`] : [],
    infoPlist: {
      ...purposes,
      // Lets iOS's own controls use languages that the client doesn't have.
      CFBundleAllowMixedLocalizations: true,
      UIBackgroundModes: ['remote-notification'],
      // Apps that only tampered iPhones have. The check for them may only ask for what is listed here.
      LSApplicationQueriesSchemes: ['activator', 'cydia', 'filza', 'sileo', 'undecimus', 'zbra'],
    },
  },
  android: {
    ...config.android,
    versionCode: buildNumberOf(config.version),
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
