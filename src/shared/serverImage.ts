import { APIUrl, joinAddress } from '../services/core/httpClient'

/** Where a picture is that the server names by its path, unless it has sent the picture itself. */
export const serverImage = (image: string) =>
  image.startsWith('data:image/') ? image : joinAddress(APIUrl, image)
