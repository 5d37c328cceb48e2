import { createECDH, createPrivateKey, createPublicKey, type KeyObject, sign } from 'node:crypto'

const day = 86_400_000

/** What a device shows to others that hold the same private key. Only its public key counts: nobody signs for it. */
export function createPeerCertificate(secret: Uint8Array) {
  const curve = createECDH('prime256v1')
  curve.setPrivateKey(secret)
  const point = curve.getPublicKey()
  const coordinate = (from: number) => point.subarray(from, from + 32).toString('base64url')
  const jwk = { kty: 'EC', crv: 'P-256', d: Buffer.from(secret).toString('base64url') }
  const privateKey = createPrivateKey({
    key: { ...jwk, x: coordinate(1), y: coordinate(33) },
    format: 'jwk',
  })
  const publicKey = createPublicKey(privateKey)
  return {
    cert: toPem(selfSigned(privateKey, publicKey)),
    key: privateKey.export({ type: 'pkcs8', format: 'pem' }) as string,
    publicKey,
  }
}

/** An X.509 certificate in DER. */
function selfSigned(privateKey: KeyObject, publicKey: KeyObject): Buffer {
  const name = sequence(der(0x31, sequence(commonName, der(0x0c, Buffer.from('Versaloom')))))
  const now = Date.now()
  const content = sequence(
    der(0xa0, der(0x02, Buffer.of(2))),
    der(0x02, Buffer.of(1)),
    ecdsaWithSha256,
    name,
    sequence(utcTime(now - day), utcTime(now + 3650 * day)),
    name,
    publicKey.export({ type: 'spki', format: 'der' }),
  )
  const signature = sign('sha256', content, privateKey)
  return sequence(content, ecdsaWithSha256, der(0x03, Buffer.of(0), signature))
}

function der(tag: number, ...parts: readonly Uint8Array[]): Buffer {
  const content = Buffer.concat(parts)
  const { length } = content
  const size = length < 128 ? [length] : length < 256 ? [0x81, length] : [0x82, length >> 8, length & 255]
  return Buffer.concat([Buffer.of(tag, ...size), content])
}

const sequence = (...parts: readonly Uint8Array[]) => der(0x30, ...parts)
const utcTime = (time: number) =>
  der(0x17, Buffer.from(`${new Date(time).toISOString().replace(/\D/g, '').slice(2, 14)}Z`))
const commonName = der(0x06, Buffer.from('550403', 'hex'))
const ecdsaWithSha256 = sequence(der(0x06, Buffer.from('2a8648ce3d040302', 'hex')))

const toPem = (certificate: Buffer): string =>
  `-----BEGIN CERTIFICATE-----\n${certificate.toString('base64').replace(/.{64}(?=.)/g, '$&\n')}\n-----END CERTIFICATE-----\n`
