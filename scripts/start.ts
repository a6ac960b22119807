import { join } from 'node:path'
import { buildClient } from './buildClient'
import { root } from './runTool'
import { readSettings } from './settings'

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(0))

buildClient(readSettings(), { folder: join(root, 'dist') }).then(
  () => import('../sandbox/main'),
  (error: Error) => {
    console.error(`The browser client could not be built.\n${error.message}`)
    process.exit(1)
  },
)
