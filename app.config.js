const { readSettings } = require('./scripts/settings')

/** `app.json`, with what differs from build to build. */
module.exports = ({ config }) => ({
  ...config,
  android: {
    ...config.android,
    config: { googleMaps: { apiKey: readSettings().GOOGLE_MAPS_KEY || undefined } },
  },
})
