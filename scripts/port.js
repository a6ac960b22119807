const net = require('node:net')

const port = Number(process.env.PORT) || 8080

/** Whether another program already uses the sandbox's port. */
const isPortTaken = () =>
  new Promise((resolve, reject) => {
    const server = net.createServer()
    server.once('error', (error) => (error.code === 'EADDRINUSE' ? resolve(true) : reject(error)))
    server.listen(port, '127.0.0.1', () => server.close(() => resolve(false)))
  })

module.exports = { port, isPortTaken }
