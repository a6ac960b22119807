import { spawn, type ChildProcess } from 'node:child_process'
import { port } from './port'
import { copyReaderFiles } from './readerFiles'
import { root } from './runTool'
import { readSettings } from './settings'

// Starts the sandbox, which restarts when its sources change, and the bundler with live reload.
const address = `http://localhost:${port}`
const livePort = 8081
const settings = readSettings()

// The client is served by the bundler, so relative URLs would not reach the sandbox.
for (const [name, value] of Object.entries(settings))
  if (value.startsWith('/')) settings[name] = address + value

const env = {
  ...process.env,
  ...settings,
  CLIENT_URL: `http://localhost:${livePort}`,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
}

copyReaderFiles()

const children: ChildProcess[] = [
  spawn('tsx', ['watch', '--clear-screen=false', 'sandbox/main.ts'], {
    cwd: root,
    env,
    stdio: ['ignore', 'inherit', 'inherit'],
  }),
  spawn('expo', ['start', '--port', String(livePort)], { cwd: root, env, stdio: 'inherit' }),
]

const stop = () => {
  for (const child of children) child.kill()
  process.exit(0)
}
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, stop)
for (const child of children) child.on('exit', stop)
