const fs = require('node:fs')
const path = require('node:path')
const { parseEnv } = require('node:util')

/** @returns {Record<string, string>} */
const read = (name) => {
  const file = path.join(__dirname, '..', name)
  return fs.existsSync(file) ? parseEnv(fs.readFileSync(file, 'utf8')) : {}
}

/** The build settings: the environment first, then `.env`, then `.env.example`. */
exports.readSettings = () => {
  const settings = { ...read('.env.example'), ...read('.env') }
  for (const name of Object.keys(settings)) settings[name] = process.env[name] ?? settings[name]
  return settings
}

/** The settings that go with the sandbox: tests keep to them, whatever `.env` says. */
exports.readSandboxSettings = () => read('.env.example')
