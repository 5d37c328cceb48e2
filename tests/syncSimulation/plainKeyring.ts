import type { E2eeKeyring } from '../../src/account/core/e2eeKeyring.ts'

const cover = new Uint8Array(28).fill(255)

/** Closes nothing, but what it makes looks closed: real keys would take most of the time of a run. */
export const plainKeyring: E2eeKeyring = {
  bytes: new Uint8Array(32),
  encryptBytes: async (plain) => Uint8Array.of(...cover, ...plain),
  decryptBytes: async (box) => (box[0] === 255 ? box.slice(cover.length) : undefined),
  encryptColumnValue: async (text) => close(text),
  decryptColumnValue: async (text) => open(text),
}

const close = (text: string): string => Uint8Array.of(...cover, ...new TextEncoder().encode(text)).toBase64()

export function open(text: string): string | undefined {
  if (!text.startsWith('////')) return undefined
  return new TextDecoder().decode(Uint8Array.fromBase64(text).subarray(cover.length))
}
