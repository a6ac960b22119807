import { contentAddress } from '../utils/addresses'

/** The address of a server's picture, which comes as a path, a full address or a data URL. */
export const serverImage = (image: string) =>
  /^(data:image\/|https?:)/.test(image) ? image : contentAddress(image)
