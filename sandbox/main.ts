import { startSandbox } from './server'

const port = Number(process.env.PORT) || 8080

startSandbox({ port, print: console.log }).then(
  ({ url }) => {
    // In development the client is served by the bundler, for live reload.
    console.log(`Rudaza runs at ${process.env.CLIENT_URL ?? url}`)
    console.log('Sign in with the demo wallet 0790000001, password Rudaza@123, PIN 2580.')
    console.log('SMS codes appear here.')
  },
  (error: NodeJS.ErrnoException) => {
    const isTaken = error.code === 'EADDRINUSE'
    console.error(isTaken ? `Port ${port} is taken. Choose another one with PORT=…` : error)
    process.exit(1)
  },
)
