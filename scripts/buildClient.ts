import { readFileSync } from 'node:fs'
import { writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { buildOnce } from './buildOnce'
import { withContentPolicy } from './contentPolicy'
import { copyReaderFiles } from './readerFiles'
import { runTool } from './runTool'

/**
 * Leaves out what nothing uses: a sixth of the first page's script, for a minute of building. The
 * variables can go once Expo does it without them.
 */
const leaveOutUnused = {
  EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
  EXPO_UNSTABLE_TREE_SHAKING: '1',
}

/** Builds the browser client, unless there is one of the same sources and settings. */
export const buildClient = async (
  settings: Record<string, string>,
  { folder, isQuick }: { folder?: string; isQuick?: boolean } = {},
) => {
  copyReaderFiles()
  const env = { ...settings, ...(isQuick ? {} : leaveOutUnused) }
  return buildOnce({
    kind: 'client',
    settings: env,
    folder,
    async make(made) {
      console.log('Building the browser client…')
      await runTool('expo', ['export', '--platform', 'web', '--output-dir', made], { env })
      const page = join(made, 'index.html')
      await writeFile(page, withContentPolicy(readFileSync(page, 'utf8'), settings))
    },
  })
}
