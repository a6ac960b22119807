import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs'
import { rename, rm, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { cacheFolder } from './cacheFolder'
import { withLock } from './lock'
import { root } from './runTool'

/** The files that a build depends on, including the build scripts. */
const sources = [
  'index.ts',
  'src',
  'public',
  'app.json',
  'metro.config.js',
  'package-lock.json',
  'scripts/buildClient.ts',
  'scripts/buildPhone.ts',
  'scripts/contentPolicy.ts',
]

const filesOf = (path: string): string[] => {
  const full = join(root, path)
  if (!statSync(full).isDirectory()) return [path]
  return readdirSync(full)
    .sort()
    .flatMap((name) => filesOf(join(path, name)))
}

/** A hash of the settings and of all files that a build depends on. */
const fingerprint = (settings: Record<string, string>) => {
  const hash = createHash('sha256').update(JSON.stringify(settings))
  for (const file of sources.flatMap(filesOf))
    if (!/\.test\.tsx?$/.test(file))
      hash.update(`\n${file}\n`).update(readFileSync(join(root, file)))
  return hash.digest('hex').slice(0, 16)
}

type Build = {
  /** Such as "client". Only one build of each kind runs at a time. */
  kind: string
  settings: Record<string, string>
  /** The output folder. By default each state of the sources has its own, so that running tests keep theirs. */
  folder?: string
  make: (folder: string) => Promise<void>
}

/** Returns the folder of a build. Runs the build only if there is none of the same sources and settings. */
export const buildOnce = async ({ kind, settings, folder, make }: Build) => {
  const id = fingerprint(settings)
  const into = folder ?? join(root, '.cache', kind, id)
  const mark = join(into, '.build')
  const isBuilt = () => existsSync(mark) && readFileSync(mark, 'utf8') === id
  await withLock(kind, async () => {
    if (isBuilt()) return
    const made = cacheFolder(kind)
    await make(made)
    await writeFile(join(made, '.build'), id)
    await rm(into, { recursive: true, force: true })
    await rename(made, into)
  })
  return into
}
