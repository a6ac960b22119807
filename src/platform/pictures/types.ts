export type Size = { width: number; height: number }
export type Bounds = { origin: { x: number; y: number }; size: Size }

/** A JPEG in a file of our own, with its size in pixels. */
export type Picture = { uri: string } & Size

export type Face = {
  /** In points of the camera's view, or in pixels of the picture that was looked at. */
  bounds: Bounds
  /** Degrees, positive when the head is turned towards the person's own right. */
  yawAngle: number
  /** Degrees, positive when the head leans towards the person's own right shoulder. */
  rollAngle: number
  /** These three from 0 to 1. */
  leftEyeOpenProbability: number
  rightEyeOpenProbability: number
  smilingProbability: number
}

/** What is done with captured pictures. Each makes a new one, and rejects for what is no picture. */
export type Pictures = {
  /** Keeps the proportions, and never enlarges. */
  resize(picture: Picture, within: Size): Promise<Picture>
  /** Leaves out what lies beyond the picture's edges. */
  crop(picture: Picture, part: Bounds, within?: Size): Promise<Picture>
  /** The largest face first. */
  facesIn(picture: Picture): Promise<Face[]>
}
