/** Keys of the root routes in which files were taken and not yet discarded. */
const flows = new Set<string>()
let current = ''

/** Called whenever a photo, a video or a picked file is created. The file belongs to the open flow. */
export const noteFileTaken = () => void flows.add(current)

/**
 * Called with the keys of the open root routes, the current one last. Returns true when a flow with files
 * has closed and no other open flow has files. The first route, the home page, is not counted as a flow,
 * since it stays open until the sign-out.
 */
export function shouldDiscardFiles(open: readonly string[]) {
  current = open.at(-1) ?? ''
  const ended = [...flows].filter((flow) => !open.includes(flow))
  ended.forEach((flow) => flows.delete(flow))
  return ended.length > 0 && !open.slice(1).some((flow) => flows.has(flow))
}
