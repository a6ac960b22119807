/** For developers' builds. Nothing secret and nothing of a holder's own belongs in it. */
export function debugLog(message: string) {
  // eslint-disable-next-line no-console
  if (process.env.NODE_ENV !== 'production') console.warn(message)
}
