const fs = require('node:fs')
const path = require('node:path')
const { parseEnv } = require('node:util')

const refuse = (title, faults) => {
  if (faults.length) throw new Error([`${title}:`, ...faults].join('\n  '))
}

/**
 * Parses the text of a `.env` file. Refuses values that would lose their end without a word: at a `#`, and in
 * Expo, which reads the file too, at a `$`.
 * @returns {Record<string, string>}
 */
const parse = (text) => {
  const unquoted = text.matchAll(/^\s*(\w+)[ \t]*=[ \t]*[^'"`#\n]*[^'"`#\s]#/gm)
  refuse(
    'A value with # needs quotes in .env',
    Array.from(unquoted, ([, name]) => name),
  )
  const unescaped = Object.entries(parseEnv(text)).filter(([, value]) => /(?<!\\)\$/.test(value))
  refuse(
    'A $ needs a backslash before it in .env',
    unescaped.map(([name]) => name),
  )
  return parseEnv(text.replaceAll('\\$', '$'))
}
exports.parseSettings = parse

const read = (name) => {
  const file = path.join(__dirname, '..', name)
  return fs.existsSync(file) ? parse(fs.readFileSync(file, 'utf8')) : {}
}

const isKey = (name) => /^(En|De)/.test(name)
/** Matches URLs of the sandbox, example hosts, and ids that are all zeros. */
const isPlaceholder = (value) => /\/sandbox\/|\.example\b|0{8}-0{4}|0{9}/.test(value)

const hasBytes = (...lengths) => ({ test: (value) => lengths.includes(Buffer.byteLength(value)) })
const isAddress = /^(https:\/\/\w|\/(?!\/))\S*$/
const isHost = /^[\w-]+(\.[\w-]+)+$/
const isEmpty = /^$/

/** The forms of settings in production builds: whose they are, the words for a refusal, and what is accepted. */
const forms = [
  [/^(API|APP)_URL$/, 'must begin with https:// or be a path such as /api/', isAddress],
  [/_URL$|Page/, 'must begin with https:// or be empty', isAddress, isEmpty],
  [/^EnsaltKey$/, 'must have 16, 24 or 32 bytes', hasBytes(16, 24, 32)],
  [/^EnIVKey$/, 'must have 16 bytes', hasBytes(16)],
  [/^EncryptKeyPinCode$/, 'must have 16 digits', /^\d{16}$/],
  [/^De(PasswordKey|saltKey)$/, 'must not be empty', /./],
  [/^DeIVKey$/, 'must have 32 hexadecimal digits', /^[\da-f]{32}$/i],
  [/^WalletMailDomain$/, 'must be a host such as example.com', isHost],
  [/^ProductWebHost$/, 'must be a host such as example.com, or empty', isHost, isEmpty],
]

/** The same for settings that only phones use. */
const phoneForms = [
  [/^PUSH_APP_ID$/, 'must be a UUID', /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i],
  [
    /^CERTIFICATE_PINS$/,
    'must have two SHA-256 hashes or more, in base64 and split by spaces',
    /^[a-z\d+/]{43}=(\s+[a-z\d+/]{43}=)+$/i,
  ],
]

/** Throws if a production build would use settings of the sandbox, whose keys are public, or unusable ones. */
const checkProductionSettings = (given, sandbox, isForPhones) => {
  const all = isForPhones ? [...forms, ...phoneForms] : forms
  const faultOf = (name) => {
    const value = given[name] ?? (sandbox[name] ? undefined : '')
    if (value === undefined) return 'is missing'
    if (isPlaceholder(value) || (isKey(name) && value === sandbox[name]))
      return 'still has a value of the sandbox'
    const isWrong = ([names, , ...accepted]) =>
      names.test(name) && !accepted.some((form) => form.test(value))
    return all.find(isWrong)?.[1]
  }
  refuse(
    'A production build needs other settings',
    Object.keys(sandbox).flatMap((name) => {
      const fault = faultOf(name)
      return fault ? `${name} ${fault}` : []
    }),
  )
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
