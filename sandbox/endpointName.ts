/** The name of an endpoint: its path below the service base address, without outer slashes. */
export const endpointName = (path: string) => path.replace(/^\/+|\/+$/g, '').replace(/^api\//, '')
