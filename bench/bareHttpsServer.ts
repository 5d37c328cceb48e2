// Sends the files of a folder, as plainly as Node.js can. It prints its port and takes a key and a certificate.
import { createReadStream } from 'node:fs'
import { createServer } from 'node:https'
import type { AddressInfo } from 'node:net'
import { join } from 'node:path'
import { createPeerCertificate } from '../src/platform/node/peerCertificate.ts'

const [folder = '.'] = process.argv.slice(2)
const server = createServer(createPeerCertificate(new Uint8Array(32).fill(1)), ({ url = '' }, response) => {
  createReadStream(join(folder, url)).pipe(response)
})
server.listen(0, '127.0.0.1', () => process.send!((server.address() as AddressInfo).port))
process.on('disconnect', () => process.exit())
