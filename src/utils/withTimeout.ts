/** Rejects when the work takes longer than `ms` milliseconds. */
export const withTimeout = <Value>(ms: number, work: Promise<Value>) =>
  new Promise<Value>((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(`No result within ${ms} ms`)), ms)
    work.then(resolve, reject).finally(() => clearTimeout(timer))
  })
