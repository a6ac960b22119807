/** The number of changes that wait for their answer. */
let changes = 0

/**
 * Calls a service that changes something at the server. Until it answers, requests go out in a way that keeps the
 * browser and the phone from repeating them by themselves. Other requests may be repeated.
 */
export async function once<Result>(call: () => Promise<Result>) {
  changes++
  try {
    return await call()
  } finally {
    changes--
  }
}

export const isChanging = () => changes > 0
