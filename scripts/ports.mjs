import { connect } from 'node:net'

const isInUse = port =>
  new Promise(resolve => {
    const socket = connect(port, 'localhost', () => resolve(true) ?? socket.destroy())
    socket.on('error', () => resolve(false))
  })

/** Ends this program if another one listens on a port: it would answer in place of ours. */
export const requireFreePorts = async (ports, wayOut) => {
  for (const port of ports) {
    if (!(await isInUse(port))) continue
    console.error(`Port ${port} is in use. End the program that uses it, or ${wayOut}`)
    process.exit(1)
  }
}
