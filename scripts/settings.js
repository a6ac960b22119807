const fs = require('node:fs')
const path = require('node:path')
const { parseEnv } = require('node:util')

/** @returns {Record<string, string>} */
const read = (name) => {
  const file = path.join(__dirname, '..', name)
  return fs.existsSync(file) ? parseEnv(fs.readFileSync(file, 'utf8')) : {}
}

const isKey = (name) => /^(En|De)/.test(name)
/** Matches URLs of the sandbox, URLs without encryption, and ids that are all zeros. */
const isPlaceholder = (value) => /\/sandbox\/|^http:|0{8}-0{4}|0{9}/.test(value)

/** Throws if a production build would use settings of the sandbox, whose keys are public. */
const checkProductionSettings = (given, sandbox, isForPhones) => {
  const missing = Object.keys(sandbox).filter(
    (name) =>
      sandbox[name] &&
      (given[name] === undefined ||
        isPlaceholder(given[name]) ||
        (isKey(name) && [sandbox[name], ''].includes(given[name]))),
  )
  if (isForPhones && !given.CERTIFICATE_PINS) missing.push('CERTIFICATE_PINS')
  if (missing.length)
    throw new Error(`A production build needs settings of its own for ${missing.join(', ')}`)
}

/**
 * Keeps React Native's own `fetch`, which Expo would replace: key pinning only works for requests of React
 * Native. Remove once `react-native-ssl-public-key-pinning` covers Expo's `fetch` too.
 */
const bundlerSettings = { USE_RN_FETCH: '1' }

/** Throws if an address is only a path, which phones can't reach: they have no page that it could belong to. */
const checkAddresses = (settings) => {
  const paths = Object.keys(settings).filter(
    (name) => name.endsWith('_URL') && settings[name].startsWith('/'),
  )
  if (paths.length)
    throw new Error(
      `Phones need whole addresses, such as https://example.com/api/, for ${paths.join(', ')}: see README.md`,
    )
}

/**
 * Reads the build settings from the environment, then `.env`, then `.env.example`. Builds for phones need whole
 * addresses, and in production also the middleware's public keys for pinning.
 * @returns {Record<string, string>}
 */
exports.readSettings = ({ isForPhones = false } = {}) => {
  const sandbox = read('.env.example')
  const given = read('.env')
  for (const name of Object.keys({ ...sandbox, ...given }))
    if (process.env[name] !== undefined) given[name] = process.env[name]
  if (!['', 'true', 'false', undefined].includes(given.isPROD))
    throw new Error(`isPROD is "true", "false" or empty, not "${given.isPROD}"`)
  if (given.isPROD === 'true') checkProductionSettings(given, sandbox, isForPhones)
  const settings = { ...sandbox, ...given, ...bundlerSettings }
  if (isForPhones) checkAddresses(settings)
  return settings
}

/** The settings of the sandbox, without `.env`. Used by tests. */
exports.readSandboxSettings = () => read('.env.example')
