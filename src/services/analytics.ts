import { settings } from '../settings'
import { secureStorage } from './core/deviceStorage'

async function send(event: string, properties: Record<string, unknown>) {
  const IP = await secureStorage.get('ip')
  const { body } = await fetch(settings.ANALYTICS_URL, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({
      event,
      properties: { ...properties, IP, token: settings.ANALYTICS_TOKEN },
    }),
  })
  // Browsers keep an unread response body in memory.
  await body?.cancel()
}

/** Sends an analytics event. It returns without waiting, and failures are ignored. */
export function MixpanelLog(event: string, properties: Record<string, unknown>) {
  if (settings.ANALYTICS_URL) void send(event, properties).catch(() => {})
}
