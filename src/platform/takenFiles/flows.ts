/** The flows in which files were taken. */
const flows = new Set<string>()
let current = ''

/** Called whenever a file is taken: it belongs to the flow that is open. */
export const noteFileTaken = () => void flows.add(current)

/**
 * Told of the pages that are open, the present one last: whether the last flow that has files has ended. The
 * first page is none, since it stays for as long as somebody is signed in.
 */
export function shouldDiscardFiles(open: readonly string[]) {
  current = open.at(-1) ?? ''
  const ended = [...flows].filter((flow) => !open.includes(flow))
  ended.forEach((flow) => flows.delete(flow))
  return ended.length > 0 && !open.slice(1).some((flow) => flows.has(flow))
}
