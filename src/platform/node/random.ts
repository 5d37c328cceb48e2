/*
 * Takes random bytes and UUIDs from Node.js's cryptographic generator.
 */
import { randomBytes, randomUUID } from 'node:crypto'
import type { Random } from '../random.ts'

export const nodeRandom: Random = {
  bytes: (count) => new Uint8Array(randomBytes(count)),
  uuid: randomUUID,
}
