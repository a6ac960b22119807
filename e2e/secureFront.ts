import { once } from 'node:events'
import { request as ask } from 'node:http'
import { createSecureServer, type Http2ServerRequest, type Http2ServerResponse } from 'node:http2'
import { createServer } from 'node:https'
import type { AddressInfo } from 'node:net'
import { md, pki } from 'node-forge'

/** A new key and its certificate, which browsers accept only if they are told to ignore such errors. */
function newCertificate() {
  const { privateKey, publicKey } = pki.rsa.generateKeyPair(2048)
  const certificate = pki.createCertificate()
  certificate.publicKey = publicKey
  certificate.validity.notAfter = new Date(Date.now() + 24 * 60 * 60 * 1000)
  const localhost = [{ name: 'commonName', value: 'localhost' }]
  certificate.setSubject(localhost)
  certificate.setIssuer(localhost)
  certificate.sign(privateKey, md.sha256.create())
  return { key: pki.privateKeyToPem(privateKey), cert: pki.certificateToPem(certificate) }
}

/**
 * Serves a sandbox over https, by default over HTTP/2. Connections stay open, until the sandbox closes one without an
 * answer. Returns its address.
 */
export async function startFront(
  sandbox: string,
  { isHttp1 = false, refusesStreams = false }: { isHttp1?: boolean; refusesStreams?: boolean } = {},
) {
  const pass = (request: Http2ServerRequest, response: Http2ServerResponse) => {
    const { method, url, headers } = request
    if (refusesStreams && method === 'POST' && !headers['content-length'])
      return response.writeHead(411).end()
    const named = Object.entries(headers).filter(([name]) => !name.startsWith(':'))
    const onward = ask(sandbox + url, { method, headers: Object.fromEntries(named) }, (answer) => {
      // HTTP/2 refuses headers about the connection.
      const { connection, 'transfer-encoding': coding, ...rest } = answer.headers
      answer.pipe(response.writeHead(answer.statusCode!, rest))
    })
    onward.on('error', () => (request.stream?.session ?? request.socket).destroy())
    request.pipe(onward)
  }
  const server = isHttp1
    ? createServer(newCertificate(), pass as never)
    : createSecureServer(newCertificate(), pass)
  server.listen(0, '127.0.0.1')
  await once(server, 'listening')
  // The page may ask until the road has ended.
  server.unref()
  return `https://localhost:${(server.address() as AddressInfo).port}`
}
