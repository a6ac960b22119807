import { buildDist } from './buildDist'

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(0))

void buildDist().then(() => import('../sandbox/main'))
