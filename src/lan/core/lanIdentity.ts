import { hkdf } from '@noble/hashes/hkdf.js'
import { hmac } from '@noble/hashes/hmac.js'
import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js'

/** How many points the curve P-256 has. */
const curveOrder = 0xffffffff00000000ffffffffffffffffbce6faada7179e84f3b9cac2fc632551n

/**
 * What the devices of one account have in common, without having exchanged anything: all of it follows from the key that
 * encrypts the account's songs. Each use has a label of its own, so that none can stand for another.
 */
export function createLanIdentity(dataKey: Uint8Array, accountId: string) {
  const lanKey = hkdf(sha256, dataKey, utf8ToBytes(accountId), utf8ToBytes('versaloom-lan-1'), 32)
  const mac = (text: string): Uint8Array => hmac(sha256, lanKey, utf8ToBytes(text))
  const tag = (kind: string, value: string) => toBase64Url(mac(`vlm-lan-tag:${kind}\n${value}`).slice(0, 16))

  return {
    accountId,
    /** Devices announce both tags to everybody. They say who belongs together, and nothing else. */
    accountTag: tag('account', ''),
    deviceTagFor: (deviceId: string): string => tag('device', deviceId),
    signRequest: (...fields: readonly string[]): string =>
      toBase64Url(mac(`vlm-lan-req\n${fields.join('\n')}`)),
    /** The key behind the certificate of each device. */
    derivePrivateKey: (): Uint8Array => {
      for (let count = 0; ; count++) {
        const secret = mac(`vlm-lan-tls-key:${count}`)
        const number = BigInt(`0x${bytesToHex(secret)}`)
        if (number > 0n && number < curveOrder) return secret
      }
    },
  }
}

export type LanIdentity = ReturnType<typeof createLanIdentity>

export const toBase64Url = (bytes: Uint8Array): string =>
  bytes.toBase64({ alphabet: 'base64url', omitPadding: true })
