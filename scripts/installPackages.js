const { spawn } = require('node:child_process')
const fs = require('node:fs')
const path = require('node:path')
const { withLock } = require('./lock')

const root = path.join(__dirname, '..')
const bin = path.join(root, 'node_modules', '.bin')
const node = path.join(bin, 'node')

const packagesIn = (file) => {
  try {
    return JSON.parse(fs.readFileSync(path.join(root, file), 'utf8')).packages
  } catch {
    return {}
  }
}

/** Compares the lock file with the list that npm writes into `node_modules`, which is faster than `npm ls`. */
const isInstalled = () => {
  const installed = packagesIn('node_modules/.package-lock.json')
  return (
    fs.existsSync(node) &&
    Object.entries(packagesIn('package-lock.json')).every(
      ([name, { version, optional }]) =>
        name === '' || optional || installed[name]?.version === version,
    )
  )
}

const noNetwork = /ENOTFOUND|EAI_AGAIN|ECONNREFUSED|ECONNRESET|ETIMEDOUT|ENETUNREACH|EHOSTUNREACH/

const signals = ['SIGINT', 'SIGTERM', 'SIGHUP']

const install = () =>
  new Promise((resolve, reject) => {
    console.log('Installing packages (about a minute)…')
    // npm deletes node_modules, so it must not run with the Node that is installed in there.
    const PATH = (process.env.PATH ?? '')
      .split(path.delimiter)
      .filter((folder) => !folder.includes('node_modules'))
      .join(path.delimiter)
    const options = ['--include=dev', '--no-audit', '--no-fund', '--loglevel=error']
    const retries = ['--fetch-retry-mintimeout=1000', '--fetch-retry-maxtimeout=5000']
    const npm = spawn('npm', ['ci', ...options, ...retries], {
      cwd: root,
      stdio: ['ignore', 'ignore', 'pipe'],
      env: { ...process.env, PATH },
    })
    // Otherwise npm would go on in the background, and delete packages while the next command installs them.
    const stop = () => {
      npm.kill('SIGKILL')
      process.exit(1)
    }
    for (const signal of signals) process.on(signal, stop)
    let errors = ''
    npm.stderr.on('data', (data) => (errors += data))
    npm.on('error', () => reject(new Error('npm is missing. It comes with Node.js.')))
    npm.on('close', (code) => {
      for (const signal of signals) process.off(signal, stop)
      if (code === 0) resolve()
      else if (noNetwork.test(errors))
        reject(new Error('The npm registry does not answer. Check the network and try again.'))
      else reject(new Error(`The packages could not be installed.\n${errors}`))
    })
  })

/** Installs missing packages, and returns the path of the project's own Node. */
exports.installPackages = async () => {
  if (!isInstalled())
    await withLock('install', async () => void (isInstalled() || (await install())))
  return node
}
