import { once } from 'node:events'
import { createServer, type IncomingMessage } from 'node:http'
import type { AddressInfo } from 'node:net'
import path from 'node:path'
import { serveBridge } from './bridge'
import { ClientFiles } from './clientFiles'
import { serveControls } from './controls'
import { envelope } from './define'
import { endpointName } from './endpointName'
import { HttpError, json, readBody, type Answer, type Incoming } from './http'
import { serveOutside } from './outside'
import { drawPicture } from './pictures'
import { serveRest } from './rest'
import { Sandbox } from './sandbox'
import { apiPath, contentPath } from './settings'

type Options = {
  /** 0 for any free port. */
  port: number
  /** The folder of the built browser client. */
  clientDir?: string
  /** Called with the text of each SMS. */
  print?: (line: string) => void
}

type Route = {
  prefix: string
  /** Allows calls from other origins. That is safe, since callers are identified by a token, not a cookie. */
  isOpen?: boolean
  serve: (incoming: Incoming) => Answer | Promise<Answer>
}

const openHeaders = (asked = '*') => ({
  'access-control-allow-origin': '*',
  'access-control-allow-methods': 'GET, POST, PUT, DELETE',
  'access-control-allow-headers': asked,
  'access-control-expose-headers': 'Date',
  'access-control-max-age': '600',
})

/** Starts one server for the simulated middleware, its control endpoints and the browser client. */
export async function startSandbox({ port, clientDir, print = () => {} }: Options) {
  const sandbox = new Sandbox(print)
  const client = new ClientFiles(clientDir ?? path.join(__dirname, '..', 'dist'))

  const serveMiddleware = (incoming: Incoming) => {
    const name = endpointName(incoming.path)
    if (name === 'MWBridge/Private') return serveBridge(sandbox, 'private', incoming)
    if (name === 'MWBridge/Public') return serveBridge(sandbox, 'public', incoming)
    return serveRest(sandbox, incoming)
  }

  const routes: Route[] = [
    { prefix: '/sandbox/outside/', isOpen: true, serve: (call) => serveOutside(sandbox, call) },
    { prefix: '/sandbox/', serve: (call) => serveControls(sandbox, call) },
    { prefix: `${contentPath}pictures/`, serve: drawPicture },
    {
      // The client has a fixed URL for this picture.
      prefix: `${contentPath}Uploads/Cards/`,
      serve: (call) => drawPicture({ ...call, path: 'card/blue/chip.svg' }),
    },
    { prefix: `${contentPath}uploads/`, serve: (call) => sandbox.serveFile(call) },
    { prefix: apiPath, isOpen: true, serve: serveMiddleware },
    {
      prefix: `${contentPath}api/UploadFiles/`,
      isOpen: true,
      serve: (call) => serveMiddleware({ ...call, path: `UploadFiles/${call.path}` }),
    },
    { prefix: '/', serve: (call) => client.serve(call) },
  ]

  async function answer(route: Route, address: URL, request: IncomingMessage): Promise<Answer> {
    const { method = 'GET', headers, socket } = request
    if (route.isOpen && method === 'OPTIONS') return { status: 204 }
    try {
      return await route.serve({
        method,
        path: decodeURIComponent(address.pathname.slice(route.prefix.length)),
        query: Object.fromEntries(address.searchParams),
        headers,
        client: socket.remoteAddress ?? '',
        body: await readBody(request),
      })
    } catch (error) {
      if (error instanceof HttpError)
        return json(envelope(null, error.message, false), error.status)
      if (error instanceof URIError) return { status: 400 }
      // The client closed the connection before its request was complete.
      if (!request.complete) return null
      console.error(error)
      return json(envelope(null, 'The sandbox failed, see its console', false), 500)
    }
  }

  const server = createServer(async (request, response) => {
    const address = new URL(`http://sandbox/${request.url?.replace(/^\/+/, '')}`)
    const route = routes.find(({ prefix }) => address.pathname.startsWith(prefix))!
    const result = await answer(route, address, request)
    if (!result) return request.socket.destroy()
    const open = route.isOpen && openHeaders(request.headers['access-control-request-headers'])
    response.writeHead(result.status ?? 200, {
      'x-content-type-options': 'nosniff',
      // Without keep-alive. When a reused connection is closed, browsers repeat the request by themselves,
      // which would hide a rule's `drop`.
      connection: 'close',
      ...open,
      ...result.headers,
    })
    response.end(result.body)
  })

  server.listen(port, '127.0.0.1')
  await once(server, 'listening')
  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    close: () =>
      new Promise<void>((resolve) => {
        server.close(() => resolve())
        server.closeAllConnections()
      }),
  }
}
