/** The number of changes that wait for their answer. */
let changes = 0

/**
 * Calls a service that changes something at the server. Browsers and Android may send a request again by themselves
 * when its connection breaks. `send` prevents that for all requests until the change has its answer.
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
