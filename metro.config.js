const { createHash } = require('node:crypto')
const { getDefaultConfig } = require('expo/metro-config')
const { readSettings } = require('./scripts/settings')

// The bundler replaces variables with this prefix by their values.
const settings = readSettings({ isForPhones: !process.argv.includes('web') })
for (const [name, value] of Object.entries(settings)) process.env[`EXPO_PUBLIC_${name}`] = value

const config = getDefaultConfig(__dirname)
// Modules contain the values of the settings, so other settings need another cache.
config.cacheVersion = createHash('sha256').update(JSON.stringify(settings)).digest('hex')
// Runs each module when it is first used instead of at the start.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})
module.exports = config
