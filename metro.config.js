const { createHash } = require('node:crypto')
const { getDefaultConfig } = require('expo/metro-config')
const { readSettings } = require('./scripts/settings')

// The bundler writes variables with this prefix into the build.
const settings = readSettings({ isForPhones: !process.argv.includes('web') })
for (const [name, value] of Object.entries(settings)) process.env[`EXPO_PUBLIC_${name}`] = value

const config = getDefaultConfig(__dirname)
// A build with other settings must not reuse modules that hold the old ones.
config.cacheVersion = createHash('sha256').update(JSON.stringify(settings)).digest('hex')
// A module runs when it is first needed, not when the client starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})
module.exports = config
