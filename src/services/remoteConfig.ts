import { plainStore } from '../platform/plainStore'
import { settings } from '../settings'
import { fetchExternal } from './core/fetchExternal'

type Values = { is_under_maintenance: string }

const defaults: Values = { is_under_maintenance: 'disable' }
const key = 'REMOTE_CONFIG'

/** The values that were active at the last start. They hold until a fetch brings others. */
async function activeValues(): Promise<Values> {
  try {
    return { ...defaults, ...JSON.parse((await plainStore.get(key)) ?? '{}') }
  } catch {
    return defaults
  }
}

/** Switches that the operator turns without a release. */
export const remoteConfig = {
  /** A client without the service's address does without it. */
  isAvailable: () => settings.REMOTE_CONFIG_URL !== '',
  /** Tells whether the service had other values than the ones so far. */
  async fetchAndActivate() {
    const fetched = await fetchExternal<Partial<Values>>(settings.REMOTE_CONFIG_URL)
    const before = JSON.stringify(await activeValues())
    const after = JSON.stringify({ ...defaults, ...fetched })
    if (after !== before) await plainStore.set(key, after)
    return after !== before
  },
  getValue: async (name: keyof Values) => (await activeValues())[name],
}
