/** Logs a message in development builds. It must not contain secrets or personal data. */
export function debugLog(message: string) {
  // eslint-disable-next-line no-console
  if (process.env.NODE_ENV !== 'production') console.warn(message)
}
