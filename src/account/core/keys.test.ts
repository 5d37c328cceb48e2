/*
 * Checks the cryptographic helpers against each other and against published values: keyring,
 * sealed box, X25519 key pairs and fingerprints. Random bytes come from the Node platform, so
 * expectations rest on round trips, lengths and fixed vectors rather than on fixed ciphertexts.
 */
import { expect, test } from 'vitest'
import { nodeRandom } from '../../platform/node/random.ts'
import { compareKeyFingerprint, keyFingerprint } from '../model/keyFingerprint.ts'
import { createE2eeKeyring } from './e2eeKeyring.ts'
import { openSealedBox, sealBox } from './sealedBox.ts'
import { x25519, x25519KeyPairFromSeed } from './x25519.ts'

const needs = { random: nodeRandom }
const hex = (text: string) => Uint8Array.from(Buffer.from(text, 'hex'))

test('a key opens only what it has closed, whole', async () => {
  const [own, other] = [1, 2].map((byte) => createE2eeKeyring(new Uint8Array(32).fill(byte), needs))
  const closed = await own!.encryptColumnValue('Čas 🎸')

  // The same text closes differently each time, because each call draws a new nonce.
  expect(closed).not.toBe(await own!.encryptColumnValue('Čas 🎸'))
  expect(await own!.decryptColumnValue(` ${closed}\n`)).toBe('Čas 🎸')
  expect(await other!.decryptColumnValue(closed)).toBeUndefined()
  // Cutting four Base64 characters removes three bytes, which shifts nonce and tag, so
  // authentication fails. The last text holds just three bytes, fewer than the 28 a box needs.
  for (const text of ['', 'Amber Road', closed.slice(4), 'QUJD'])
    expect(await own!.decryptColumnValue(text)).toBeUndefined()
})

test('a secret sealed to a public key opens with its secret key alone', async () => {
  const bea = await x25519KeyPairFromSeed(needs.random.bytes(32))
  const cleo = await x25519KeyPairFromSeed(needs.random.bytes(32))
  const secret = needs.random.bytes(32)
  const box = await sealBox(secret, bea.publicKey, needs)

  // Sender key 32, nonce 12, secret 32 and tag 16 make 92 bytes, which Base64 writes as 31 groups
  // of four characters.
  expect(box).toHaveLength(124)
  expect(await openSealedBox(bea, `${box}\n`, needs)).toEqual(secret)
  expect(await openSealedBox(cleo, box, needs)).toBeUndefined()
  expect(await openSealedBox(bea, 'not a box', needs)).toBeUndefined()
  // One byte less leaves 31, which is refused before anything is encrypted.
  await expect(sealBox(secret, bea.publicKey.subarray(1), needs)).rejects.toThrow('32 bytes')
})

test('key pairs are those of the published curve, so that other devices agree', async () => {
  // RFC 7748, 5.2 and 6.1
  const nine = await x25519KeyPairFromSeed(Uint8Array.from({ length: 32 }, (_, index) => (index ? 0 : 9)))
  expect(nine.publicKey).toEqual(hex('422c8e7a6227d7bca1350b3e2bb7279f7897b87bb6854b783c60e80311ae3079'))
  const bob = await x25519KeyPairFromSeed(
    hex('5dab087e624a8a4b79e17f8b83800ee66f3bb1292618b6fd1c2f8b27ff88e0eb'),
  )
  expect(bob.publicKey).toEqual(hex('de9edb7d7b7dc1b4d35b61c2ece435373f8343c85b78674dadfc7e146f882b4f'))
  const alice = hex('8520f0098930a754748b7ddcb43ef75a0dbf3a0d26381af4eba4a98eaa9b4e6a')
  // Bob's secret key with Alice's public key has to give the secret that both sides share.
  expect(await x25519(bob.secretKey, alice)).toEqual(
    hex('4a5d9d5ba4ce2de1728e3bf480350f25e07e21c947d19e3376f09b3c1e161742'),
  )
})

test('a fingerprint tells whether a key is the one that an account names', () => {
  // The bytes count from 0 to 31, so the first four read 00010203 in hex, which has to match
  // without a version prefix.
  const key = Uint8Array.from({ length: 32 }, (_, index) => index)
  const cases = [
    [` ${keyFingerprint(key)} `, 'match'],
    ['00010203', 'match'],
    ['v2:0011223344556677', 'mismatch'],
    ['V2:0011223344556677', 'mismatch'],
    ['v3:0011223344556677', 'unknownFormat'],
  ] as const
  expect(cases.map(([stored]) => compareKeyFingerprint(key, stored))).toEqual(cases.map(([, is]) => is))
  expect(keyFingerprint(key)).toMatch(/^v2:[0-9a-f]{16}$/)
})
