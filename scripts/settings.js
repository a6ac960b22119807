const fs = require('node:fs')
const path = require('node:path')
const { parseEnv } = require('node:util')

/** @returns {Record<string, string>} */
const read = (name) => {
  const file = path.join(__dirname, '..', name)
  return fs.existsSync(file) ? parseEnv(fs.readFileSync(file, 'utf8')) : {}
}

const isKey = (name) => /^(En|De)/.test(name)
/** Addresses of the sandbox or without encryption, and ids of zeros alone. */
const isPlaceholder = (value) => /\/sandbox\/|^http:|0{8}-0{4}|0{9}/.test(value)

/** A build for the app stores takes nothing from the sandbox: its keys are open to everybody. */
const refuseGaps = (given, sandbox, isForPhones) => {
  const gaps = Object.keys(sandbox).filter(
    (name) =>
      sandbox[name] &&
      (given[name] === undefined ||
        isPlaceholder(given[name]) ||
        (isKey(name) && [sandbox[name], ''].includes(given[name]))),
  )
  if (isForPhones && !given.CERTIFICATE_PINS) gaps.push('CERTIFICATE_PINS')
  if (gaps.length)
    throw new Error(`A production build needs settings of its own for ${gaps.join(', ')}`)
}

/**
 * Phones check the middleware's keys in React Native's own requests alone, so Expo must not put others in
 * the place of `fetch`. Remove once `react-native-ssl-public-key-pinning` covers those too.
 */
const ofBundler = { USE_RN_FETCH: '1' }

/**
 * The build settings: the environment first, then `.env`, then `.env.example`.
 * Browsers check certificates by themselves; phones need to be told the keys of the middleware.
 * @returns {Record<string, string>}
 */
exports.readSettings = ({ isForPhones = false } = {}) => {
  const sandbox = read('.env.example')
  const given = read('.env')
  for (const name of Object.keys({ ...sandbox, ...given }))
    if (process.env[name] !== undefined) given[name] = process.env[name]
  if (given.isPROD === 'true') refuseGaps(given, sandbox, isForPhones)
  return { ...sandbox, ...given, ...ofBundler }
}

/** The settings that go with the sandbox: tests keep to them, whatever `.env` says. */
exports.readSandboxSettings = () => read('.env.example')
