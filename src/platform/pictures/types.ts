export type Size = { width: number; height: number }
export type Bounds = { origin: { x: number; y: number }; size: Size }

/** A JPEG file that the client created, with its size in pixels. */
export type Picture = { uri: string } & Size

export type Face = {
  /** In points of the camera view, or in pixels of the picture that was searched. */
  bounds: Bounds
  /** Degrees, positive when the head turns to the person's own right. */
  yawAngle: number
  /** Degrees, positive when the head tilts to the person's own right shoulder. */
  rollAngle: number
  /** The probabilities are from 0 to 1. */
  leftEyeOpenProbability: number
  rightEyeOpenProbability: number
  smilingProbability: number
}

/** Edits captured pictures. Each function creates a new file, and rejects a file that is no picture. */
export type Pictures = {
  /** Scales a picture down to fit, with its proportions. A smaller picture keeps its size. */
  resize(picture: Picture, within: Size): Promise<Picture>
  /** Cuts out a part. Where the part reaches beyond the picture, it ends at the picture's edge. */
  crop(picture: Picture, part: Bounds, within?: Size): Promise<Picture>
  /** The largest face first. */
  facesIn(picture: Picture): Promise<Face[]>
}
