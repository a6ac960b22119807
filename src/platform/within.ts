/** Rejects when the answer takes longer: some calls to the phone never end. */
export const within = <Result>(ms: number, answer: Promise<Result>) =>
  Promise.race([
    answer,
    new Promise<never>((_resolve, reject) =>
      setTimeout(() => reject(new Error(`The phone gave no answer in ${ms} ms`)), ms),
    ),
  ])
