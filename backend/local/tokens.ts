import { isSame, sign } from './keys.ts'

export type Claims = Readonly<Record<string, unknown>> & { readonly exp: number }

const header = encode({ alg: 'HS256', typ: 'JWT' })

/** A JSON Web Token, as all parts of the platform know it. */
export function writeToken(claims: Claims, secret: string): string {
  const text = `${header}.${encode(claims)}`
  return `${text}.${sign(text, secret)}`
}

export type Reading = { readonly claims: Claims } | { readonly fault: 'malformed' | 'forged' | 'expired' }

export function readToken(token: string, secret: string): Reading {
  const [head, body, signature, ...more] = token.split('.')
  if (!head || !body || !signature || more.length) return { fault: 'malformed' }
  // The header is compared whole: a token does not choose how it is checked.
  if (head !== header || !isSame(signature, sign(`${head}.${body}`, secret))) return { fault: 'forged' }
  const claims = JSON.parse(Buffer.from(body, 'base64url').toString()) as Claims
  return claims.exp * 1000 > Date.now() ? { claims } : { fault: 'expired' }
}

function encode(value: object): string {
  return Buffer.from(JSON.stringify(value)).toString('base64url')
}
