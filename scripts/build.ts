import { buildDist } from './buildDist'

// Ends the bundler too, which `runTool` stops on exit.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(1))

void buildDist().then(({ isPROD }) =>
  console.log(
    isPROD === 'true'
      ? 'The browser client is in dist.'
      : 'The browser client is in dist. It is a test build, since isPROD is not "true".',
  ),
)
