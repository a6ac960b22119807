import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs'
import { rename, rm, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { cacheFolder } from './cacheFolder'
import { withContentPolicy } from './contentPolicy'
import { withLock } from './lock'
import { copyReaderFiles } from './readerFiles'
import { root, runTool } from './runTool'

const sources = [
  'index.ts',
  'src',
  'public',
  'app.json',
  'metro.config.js',
  'package-lock.json',
  'scripts/buildClient.ts',
  'scripts/contentPolicy.ts',
]

/**
 * Leaves out what nothing uses: a sixth of the first page's script, for a minute of building. The
 * variables can go once Expo does it without them.
 */
const leaveOutUnused = {
  EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
  EXPO_UNSTABLE_TREE_SHAKING: '1',
}

const filesOf = (path: string): string[] => {
  const full = join(root, path)
  if (!statSync(full).isDirectory()) return [path]
  return readdirSync(full)
    .sort()
    .flatMap((name) => filesOf(join(path, name)))
}

/** Changes with everything that the browser client is built from. */
const fingerprint = (settings: Record<string, string>) => {
  const hash = createHash('sha256').update(JSON.stringify(settings))
  for (const file of sources.flatMap(filesOf))
    if (!/\.test\.tsx?$/.test(file))
      hash.update(`\n${file}\n`).update(readFileSync(join(root, file)))
  return hash.digest('hex').slice(0, 16)
}

/**
 * Builds the browser client unless the folder holds a build of the same sources and settings.
 * Without a folder each state of the sources has its own, so that a running test keeps the build
 * it began with.
 */
export const buildClient = async (
  settings: Record<string, string>,
  { folder, isQuick }: { folder?: string; isQuick?: boolean } = {},
) => {
  copyReaderFiles()
  const env = { ...settings, ...(isQuick ? {} : leaveOutUnused) }
  const id = fingerprint(env)
  const into = folder ?? join(root, '.cache/client', id)
  const mark = join(into, '.build')
  const isBuilt = () => existsSync(mark) && readFileSync(mark, 'utf8') === id
  await withLock('client', async () => {
    if (isBuilt()) return
    console.log('Building the browser client…')
    const made = cacheFolder('client')
    await runTool('expo', ['export', '--platform', 'web', '--output-dir', made], { env })
    const page = join(made, 'index.html')
    await writeFile(page, withContentPolicy(readFileSync(page, 'utf8'), settings))
    await writeFile(join(made, '.build'), id)
    await rm(into, { recursive: true, force: true })
    await rename(made, into)
  })
  return into
}
