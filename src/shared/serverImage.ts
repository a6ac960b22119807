import { APIUrl, joinAddress } from '../services/core/httpClient'

/** Where a picture is that the server names by its path, by its whole address, or sends itself. */
export const serverImage = (image: string) =>
  /^(data:image\/|https?:)/.test(image) ? image : joinAddress(APIUrl, image)
