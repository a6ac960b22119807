import { network } from '../platform/network'

/** Resolves at once while the phone is online, else when it comes back online. */
export async function untilConnected() {
  if (await network.isConnected()) return
  await new Promise<void>((resolve) => {
    const stop = network.onChange((isConnected) => {
      if (!isConnected) return
      resolve()
      // The first report may come before the subscription is known.
      queueMicrotask(() => stop())
    })
  })
}
