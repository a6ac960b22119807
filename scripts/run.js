/**
 * Runs a script of this folder, `node scripts/run.js start`, or a tool from the packages,
 * `node scripts/run.js vitest`. It works on a fresh clone: it installs missing packages first, then runs the
 * command with the newer Node that is one of them. This file must keep to old syntax and `require`, so that an
 * outdated Node can at least print the message about its version.
 */
const { spawn } = require('child_process')
const fs = require('fs')
const path = require('path')

const fail = (message) => {
  console.error(message)
  process.exit(1)
}

if (Number(process.versions.node.split('.')[0]) < 20)
  fail(`Rudaza needs Node.js 20 or newer; this is ${process.version}. Please update it.`)

const { installPackages } = require('./installPackages')
const { isPortTaken, port } = require('./port')

const main = async ([command, ...args]) => {
  // Checked first, since installing and building take minutes.
  const npm = { start: 'npm start', dev: 'npm run dev' }[command]
  if (npm && (await isPortTaken()))
    fail(`Port ${port} is taken. Choose another one: PORT=${port + 10} ${npm}`)
  const node = await installPackages()
  const file = path.join(__dirname, `${command}.ts`)
  const isOwn = fs.existsSync(file)
  const started = isOwn ? ['--import', 'tsx', file] : [path.join(path.dirname(node), command)]
  const child = spawn(node, [...started, ...args], {
    stdio: 'inherit',
    env: { ...process.env, PATH: path.dirname(node) + path.delimiter + process.env.PATH },
  })
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => child.kill(signal))
  // A killed npm doesn't stop its child processes. The sandbox would go on and keep the port.
  const parent = process.ppid
  if (process.env.npm_lifecycle_event)
    setInterval(() => process.ppid === parent || child.kill(), 500).unref()
  child.on('exit', (code) => process.exit(code === null ? 1 : code))
}

main(process.argv.slice(2)).catch((error) => fail(error.message))
