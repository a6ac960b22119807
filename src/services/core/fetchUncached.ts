import { send } from './send'

/**
 * Fetches a text, and rejects if it hasn't come within `time` milliseconds. Nothing is cached, since a cached reply
 * would outlive the session.
 */
export async function fetchUncached(address: string, time: number, init: RequestInit = {}) {
  const controller = new AbortController()
  const timer = setTimeout(() => controller.abort(), time)
  try {
    const response = await send(address, { ...init, signal: controller.signal })
    return { response, text: await response.text() }
  } finally {
    clearTimeout(timer)
  }
}
