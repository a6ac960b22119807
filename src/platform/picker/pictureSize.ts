/** The largest picture that the server accepts, in pixels. */
export const MAX_PICTURE_SIZE = { width: 1000, height: 1500 }
