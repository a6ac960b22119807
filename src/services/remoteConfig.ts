import { plainStore } from '../platform/plainStore'
import { settings } from '../settings'
import { fetchExternal } from './core/fetchExternal'

type Values = { is_under_maintenance: string }

const defaults: Values = { is_under_maintenance: 'disable' }
const key = 'REMOTE_CONFIG'

/** The stored values of the last fetch. They are used until a fetch returns others. */
async function activeValues(): Promise<Values> {
  try {
    return { ...defaults, ...JSON.parse((await plainStore.get(key)) ?? '{}') }
  } catch {
    return defaults
  }
}

/** Settings that the operator changes without a new release. */
export const remoteConfig = {
  /** Fetches and stores the values. Returns whether they have changed. */
  async fetchAndActivate() {
    // A build may have no such service. A browser would fetch its own page then.
    if (!settings.REMOTE_CONFIG_URL) return false
    const fetched = await fetchExternal<Partial<Values>>(settings.REMOTE_CONFIG_URL)
    const before = JSON.stringify(await activeValues())
    const after = JSON.stringify({ ...defaults, ...fetched })
    if (after !== before) await plainStore.set(key, after)
    return after !== before
  },
  getValue: async (name: keyof Values) => (await activeValues())[name],
}
