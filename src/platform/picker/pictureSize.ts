/** The largest picture the server takes. */
export const MAX_PICTURE_SIZE = { width: 1000, height: 1500 }
