const captured = new Set<string>()

/** An address for a picture or a video, until all of them are removed. */
export function keepCaptured(file: Blob) {
  const uri = URL.createObjectURL(file)
  captured.add(uri)
  return uri
}

export function removeCaptured() {
  captured.forEach((uri) => URL.revokeObjectURL(uri))
  captured.clear()
}
