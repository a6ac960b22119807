import { network } from '../platform/network'

/** Resolves at once when the phone is online, otherwise as soon as it is online again. */
export async function untilConnected() {
  if (await network.isConnected()) return
  await new Promise<void>((resolve) => {
    const stop = network.onChange((isConnected) => {
      if (!isConnected) return
      resolve()
      // The listener may be called before `onChange` has returned `stop`.
      queueMicrotask(() => stop())
    })
  })
}
