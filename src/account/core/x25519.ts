/** What stands before the 32 bytes of a secret key where the engine takes one. */
const pkcs8Head = Uint8Array.of(48, 46, 2, 1, 0, 48, 5, 6, 3, 43, 101, 110, 4, 34, 4, 32)

const basePoint = Uint8Array.from({ length: 32 }, (_, index) => (index === 0 ? 9 : 0))

export interface X25519KeyPair {
  /** In the form that the curve works with: the same seed always gives the same one. */
  readonly secretKey: Uint8Array<ArrayBuffer>
  readonly publicKey: Uint8Array<ArrayBuffer>
}

export async function x25519KeyPairFromSeed(seed: Uint8Array<ArrayBuffer>): Promise<X25519KeyPair> {
  if (seed.length !== 32) throw new Error('A seed has 32 bytes.')
  const secretKey = Uint8Array.from(seed)
  secretKey[0]! &= 248
  secretKey[31] = (secretKey[31]! & 127) | 64
  return { secretKey, publicKey: await x25519(secretKey, basePoint) }
}

/** What the owner of either secret key gets from the other's public key, and nobody else. */
export async function x25519(
  secretKey: Uint8Array<ArrayBuffer>,
  publicKey: Uint8Array<ArrayBuffer>,
): Promise<Uint8Array<ArrayBuffer>> {
  const encoded = new Uint8Array([...pkcs8Head, ...secretKey])
  const secret = await crypto.subtle.importKey('pkcs8', encoded, 'X25519', false, ['deriveBits'])
  const other = await crypto.subtle.importKey('raw', publicKey, 'X25519', false, [])
  return new Uint8Array(await crypto.subtle.deriveBits({ name: 'X25519', public: other }, secret, 256))
}
