import { spawn, type ChildProcess } from 'node:child_process'
import { join } from 'node:path'
import { stripVTControlCharacters } from 'node:util'

export const root = join(__dirname, '..')

type Options = { cwd?: string; env?: Record<string, string> }

const quiet = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' }

const running = new Set<ChildProcess>()
process.on('exit', () => running.forEach((child) => child.kill()))

/** Runs a tool and resolves to its output. If it fails, rejects with the output as the error's message. */
export const runTool = (name: string, args: string[], { cwd = root, env }: Options = {}) =>
  new Promise<string>((resolve, reject) => {
    const child = spawn(name, args, {
      cwd,
      stdio: ['ignore', 'pipe', 'pipe'],
      env: { ...process.env, ...quiet, ...env },
    })
    running.add(child)
    let output = ''
    for (const stream of [child.stdout, child.stderr])
      stream.setEncoding('utf8').on('data', (text: string) => (output += text))
    child.on('error', reject)
    child.on('close', (code) => {
      running.delete(child)
      // Some tools colour their output when CI is set.
      const text = stripVTControlCharacters(output).trim()
      if (code === 0) resolve(text)
      else reject(new Error(text || `${name} ended with code ${code}`))
    })
  })
