import {
  cpSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { buildClient } from './buildClient'
import { buildPhone } from './buildPhone'
import { cacheFolder } from './cacheFolder'
import { findBrowser } from './findBrowser'
import { root, runTool } from './runTool'
import { readSandboxSettings } from './settings'

const limits = { kilobytes: 214, files: 12 }

const settings = readSandboxSettings()
Object.assign(process.env, settings)
const folder = cacheFolder('test')

// For builds that are only made as a check. Inside the project the bundler would find their code.
const scratch = mkdtempSync(join(tmpdir(), 'rudaza-'))
process.on('exit', () => rmSync(scratch, { recursive: true, force: true }))

type Counts = { passed: number; failed: number }

const total: Counts = { passed: 0, failed: 0 }
const reports: string[] = []

/**
 * Runs one step, prints its result and saves its output to a file. A step counts as one test, unless `count`
 * reads the numbers from the tool's report.
 */
const step = async (name: string, run: () => Promise<string>, count?: () => Counts) => {
  const start = performance.now()
  let isGood = true
  const output = await run().catch((error: Error) => {
    isGood = false
    return error.message
  })
  const seconds = ((performance.now() - start) / 1000).toFixed(1)

  let { passed, failed } = { passed: Number(isGood), failed: 0 }
  try {
    if (count) ({ passed, failed } = count())
  } catch {
    passed = 0 // The tool crashed before it wrote its report.
  }
  if (!isGood) failed ||= 1
  total.passed += passed
  total.failed += failed

  const log = join(folder, `${name.replaceAll(' ', '-')}.log`)
  writeFileSync(log, output)
  if (failed) reports.push(`\n──── ${name} (${log})\n${output.slice(-20_000)}`)
  const note = count ? `${passed} passed, ${failed} failed` : ''
  console.log(`${failed ? '✗' : '✓'} ${name.padEnd(18)}${seconds.padStart(6)} s  ${note}`)
}

const readReport = (name: string) => JSON.parse(readFileSync(join(folder, name), 'utf8'))

const countUnitTests = () => {
  const { numPassedTests, numFailedTests, testResults } = readReport('unit.json')
  // A test file that can't be loaded has no tests in the report. It counts as one failure.
  const unloaded = testResults.filter(
    (file: { status: string; assertionResults: [] }) =>
      file.status === 'failed' && !file.assertionResults.length,
  )
  return { passed: numPassedTests, failed: numFailedTests + unloaded.length }
}

type Suite = {
  suites?: Suite[]
  specs?: { file: string; title: string; tests: { status: string }[] }[]
}

/** The roads that failed and then passed in the retry, which only CI has. */
const findFlaky = ({ suites = [], specs = [] }: Suite): string[] => [
  ...suites.flatMap(findFlaky),
  ...specs
    .filter(({ tests }) => tests.some(({ status }) => status === 'flaky'))
    .map(({ file, title }) => `${file}: ${title}`),
]

const countRoads = () => {
  const report = readReport('roads.json')
  const { expected, unexpected, flaky } = report.stats
  for (const road of findFlaky(report)) reports.push(`Needed a second try: ${road}`)
  return { passed: expected + flaky, failed: unexpected }
}

/** Checks that the native projects can be generated from `app.json`, in a copy that is deleted afterwards. */
const generateNativeProjects = async () => {
  const copy = join(scratch, 'native')
  const excluded = ['node_modules', '.git', '.cache', '.expo', 'dist', 'android', 'ios']
  for (const name of readdirSync(root))
    if (!excluded.includes(name)) cpSync(join(root, name), join(copy, name), { recursive: true })
  symlinkSync(join(root, 'node_modules'), join(copy, 'node_modules'))
  return runTool('expo', ['prebuild', '--no-install'], { cwd: copy })
}

const checkFirstPage = async (client: string) => {
  // Not imported above, since the sandbox reads its settings on import, before they are set here.
  const { measureFirstPage } = await import('./measureFirstPage')
  const { kilobytes, files } = await measureFirstPage(client)
  const result =
    `The first page loads ${kilobytes} KB of script and style (limit ${limits.kilobytes}), ` +
    `the way to the home page ${files} files (limit ${limits.files})`
  console.log(result)
  if (kilobytes > limits.kilobytes || files > limits.files) throw new Error(result)
  return result
}

const main = async () => {
  let client = ''
  await Promise.all([
    step('browser build', async () => (client = await buildClient(settings))),
    step('android build', () => buildPhone('android', settings)),
    step('ios build', () => buildPhone('ios', settings)),
    step('native projects', generateNativeProjects),
    step('format', () => runTool('prettier', ['--check', '.'])),
    step('lint', () => runTool('eslint', ['--max-warnings=0', '.'])),
    step('types phone', () => runTool('tsc', ['--noEmit', '-p', 'tsconfig.json'])),
    step('types browser', () => runTool('tsc', ['--noEmit', '-p', 'tsconfig.web.json'])),
    step(
      'unit tests',
      () =>
        runTool('vitest', [
          'run',
          '--reporter=default',
          '--reporter=json',
          `--outputFile=${join(folder, 'unit.json')}`,
        ]),
      countUnitTests,
    ),
    // Installs the browser while the other steps run. An error is ignored here, since the roads report it.
    findBrowser().catch(() => {}),
  ])

  // The roads run after the builds, since a busy machine would make them time out.
  if (client)
    await Promise.all([
      step('first page', () => checkFirstPage(client)),
      step(
        'roads',
        () =>
          runTool('playwright', ['test', '-c', 'e2e'], {
            env: {
              CLIENT_DIR: client,
              ROADS_FOLDER: join(folder, 'roads'),
              PLAYWRIGHT_JSON_OUTPUT_FILE: join(folder, 'roads.json'),
            },
          }),
        countRoads,
      ),
    ])
  else console.log('✗ roads: not driven, there is no client')

  console.log(reports.join('\n'))
  console.log(`${total.passed} passed, ${total.failed} failed`)
  process.exitCode = total.failed ? 1 : 0
}

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(1))
void main()
