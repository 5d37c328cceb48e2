import { createSocket } from 'node:dgram'
import { once } from 'node:events'
import { connect, createServer, type Socket } from 'node:net'
import { networkInterfaces } from 'node:os'
import type { ByteStream, Network } from '../network.ts'

export const nodeNetwork: Network = {
  isThere: () =>
    Object.values(networkInterfaces()).some((addresses) =>
      addresses?.some(({ family, internal }) => family === 'IPv4' && !internal),
    ),

  openDatagrams: async (port, hear) => {
    const socket = createSocket('udp4')
    if (hear) socket.on('message', hear)
    if (port !== undefined) socket.bind(port)
    else socket.bind()
    await once(socket, 'listening')
    socket.setBroadcast(true)
    // A network that is away for a moment must not end the app.
    socket.on('error', () => {})
    return {
      send: (packet, host, port) =>
        new Promise((resolve, reject) => {
          socket.send(packet, port, host, (error) => (error ? reject(error) : resolve()))
        }),
      close: () => void socket.close(),
    }
  },

  acceptStreams: async (port, accept) => {
    const server = createServer((socket) => accept(streamOf(socket)))
    server.listen(port, '0.0.0.0')
    await once(server, 'listening')
    server.on('error', () => {})
    return () => void server.close()
  },

  openStream: async (host, port, milliseconds) => {
    const socket = connect({ host, port, noDelay: true })
    const patience = setTimeout(() => socket.destroy(new Error('timed out')), milliseconds)
    try {
      await once(socket, 'connect')
    } catch (error) {
      socket.destroy()
      throw error
    } finally {
      clearTimeout(patience)
    }
    return streamOf(socket)
  },
}

function streamOf(socket: Socket): ByteStream {
  socket.on('error', () => {})
  return {
    listen: (hear, ended) => {
      socket.on('data', hear)
      if (ended) socket.on('close', ended)
    },
    send: (bytes) => void socket.write(bytes),
    close: () => void socket.destroy(),
  }
}
