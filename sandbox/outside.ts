import { HttpError, json, parseRecord, type Answer, type Incoming } from './http'
import { mapsServices } from './maps'
import type { Sandbox } from './sandbox'
import type { Seed } from './state'

declare module './state' {
  interface State {
    /** Data of the external services that the client calls besides the middleware. */
    outside: {
      place: { ip: string; city: string; country_name: string; latitude: number; longitude: number }
      configuration: { is_under_maintenance: 'disable' | 'active' }
      /** Screen views and events, newest first. */
      analytics: unknown[]
    }
  }
}

const MAX_EVENTS = 500

export const seedOutside: Seed = () => ({
  outside: {
    place: {
      ip: '212.34.0.25',
      city: 'Amman',
      country_name: 'Jordan',
      latitude: 31.9539,
      longitude: 35.9106,
    },
    configuration: { is_under_maintenance: 'disable' },
    analytics: [],
  },
})

const services: Record<string, (sandbox: Sandbox, incoming: Incoming) => Answer> = {
  ...mapsServices,
  'GET ip': ({ state }) => json({ ip: state.outside.place.ip }),
  'GET geo': ({ state }) => json(state.outside.place),
  'GET config': ({ state }) => json(state.outside.configuration),
  'POST analytics': ({ state }, { body }) => {
    const { analytics } = state.outside
    analytics.unshift(parseRecord(body))
    analytics.length = Math.min(analytics.length, MAX_EVENTS)
    return json({})
  },
}

/** Simulates external services: IP address, location, remote configuration and analytics. */
export function serveOutside(sandbox: Sandbox, incoming: Incoming): Answer {
  const service = services[`${incoming.method} ${incoming.path}`]
  if (!service) throw new HttpError(404, 'There is no such service')
  return service(sandbox, incoming)
}
