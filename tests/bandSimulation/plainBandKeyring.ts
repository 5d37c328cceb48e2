import type { E2eeKeyring } from '../../src/account/core/e2eeKeyring.ts'

let closed = 0

/** Closes nothing, but no two payloads begin alike: real keys would take most of the time of a run. */
export const plainBandKeyring: E2eeKeyring = {
  bytes: new Uint8Array(32),
  encryptBytes: async (plain) => plain,
  decryptBytes: async (box) => box,
  encryptColumnValue: async (text) => `${String(++closed).padStart(16, '0')}${text}`,
  decryptColumnValue: async (payload) => payload.slice(16),
}
