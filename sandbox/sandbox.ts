import { areas } from './areas'
import type { Contract } from './contract'
import type { Call, Endpoint, Service, UploadedFile } from './define'
import type { Answer, Incoming } from './http'
import { overlay, type Partly } from './overlay'
import { RequestLog } from './requestLog'
import { Rules } from './rules'
import { seedState, walletNumber, type State } from './state'

const MAX_MESSAGES = 200
const MAX_FILES = 200

/** Merges the tables of all areas. Throws if two areas declare the same name. */
function table<T>(parts: (Record<string, T> | undefined)[]) {
  const entries = parts.flatMap((part) => Object.entries(part ?? {}))
  const merged = new Map(entries)
  const twice = entries.find(([name, value]) => merged.get(name) !== value)
  if (twice) throw new Error(`"${twice[0]}" is declared twice`)
  return merged
}

/** Holds the simulated middleware's state, requests, rules and files. `print` gets the text of each SMS. */
export class Sandbox {
  readonly log = new RequestLog()
  readonly rules = new Rules()
  readonly files = new Map<string, UploadedFile>()
  readonly endpoints = table<Endpoint>(areas.map((area) => area.rest))
  readonly services = {
    private: table<Service>(areas.map((area) => area.private)),
    public: table<Service>(areas.map((area) => area.public)),
  }
  state: State = this.seed()

  constructor(private readonly print: (line: string) => void) {}

  private seed() {
    return seedState(areas.flatMap((area) => area.seed ?? []))
  }

  /** The contracts of all services and endpoints of a name. */
  contractsOf(name: string): Contract[] {
    const { private: own, public: open } = this.services
    const isNamed = ([endpoint]: [string, Endpoint]) => endpoint.split(' ')[1] === name
    const endpoints = [...this.endpoints].filter(isNamed).map(([, endpoint]) => endpoint)
    return [own.get(name), open.get(name), ...endpoints].flatMap((row) => row?.contract ?? [])
  }

  reset(partial: Partly<State> = {}) {
    this.state = overlay<State>(this.seed(), partial)
    this.log.clear()
    this.rules.clear()
    this.files.clear()
  }

  readonly sendSms = (number: string, text: string) => {
    const { messages } = this.state
    messages.unshift({ at: new Date().toISOString(), to: walletNumber(number), text })
    messages.length = Math.min(messages.length, MAX_MESSAGES)
    this.print(`SMS to ${walletNumber(number)}: ${text}`)
  }

  readonly keepFile: Call['keepFile'] = (folder, file) => {
    const path = `${folder}/${crypto.randomUUID()}/${file.name}`
    this.files.set(path, file)
    const [oldest] = this.files.keys()
    if (this.files.size > MAX_FILES && oldest) this.files.delete(oldest)
    return `uploads/${path}`
  }

  serveFile({ path }: Incoming): Answer {
    const file = this.files.get(path)
    if (!file) return { status: 404, body: 'There is no such file' }
    // Other types are only downloaded. An uploaded HTML page would run its scripts on the client's origin,
    // where the tokens are stored.
    const isShown = /^(image\/(jpeg|png|webp)|video\/\w+|application\/pdf)$/.test(file.type)
    const type = isShown ? file.type : 'application/octet-stream'
    return { headers: { 'content-type': type }, body: file.bytes }
  }
}
