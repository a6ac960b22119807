import { readFileSync } from 'node:fs'
import { writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { buildOnce } from './buildOnce'
import { withContentPolicy } from './contentPolicy'
import { copyReaderFiles } from './readerFiles'
import { runTool } from './runTool'

/**
 * Removes unused code. This makes the first page's script a sixth smaller, but the build a minute longer.
 * Remove these variables once Expo does it by default.
 */
const treeShaking = {
  EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
  EXPO_UNSTABLE_TREE_SHAKING: '1',
}

/**
 * Builds the browser client and returns its folder. If the sources and the settings have not changed, the last
 * build is used. `isQuick` leaves unused code in, which is faster.
 */
export const buildClient = async (
  settings: Record<string, string>,
  { folder, isQuick }: { folder?: string; isQuick?: boolean } = {},
) => {
  copyReaderFiles()
  const env = { ...settings, ...(isQuick ? {} : treeShaking) }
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
