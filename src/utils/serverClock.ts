let ahead = 0

/** Takes the time at which the server has sent a reply, since the phone's clock may be wrong. */
export function setServerClock(date: string | null) {
  const sent = Date.parse(date ?? '')
  if (sent) ahead = sent - Date.now()
}

/** The server's time. Until its first reply, and where a browser hides it, the phone's. */
export const serverNow = () => Date.now() + ahead
