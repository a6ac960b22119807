/** The name of an endpoint is its path below the API's base URL, without slashes at the ends. */
export const endpointName = (path: string) => path.replace(/^\/+|\/+$/g, '').replace(/^api\//, '')
