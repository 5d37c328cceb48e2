/*
 * Makes tokens for one fixed request and checks which verdict the verifier gives when the request,
 * the clock or the text of the token differs. The first test keeps one verifier through time,
 * since its memory of used tokens matters there, while the table opens a fresh pair for each case.
 */
import { expect, test } from 'vitest'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { createLanAuthVerifier, makeLanAuthToken } from './lanAuth.ts'
import { createLanIdentity } from './lanIdentity.ts'

const manifest = { method: 'GET', path: '/manifest' }

/**
 * Both sides share one clock and one identity, so a token fails only through what a test changes.
 * Another `dataKey` gives another signing key.
 */
function openPair(dataKey = 1) {
  const { clock, random } = createMemoryPlatform()
  const needs = { clock, random, identity: createLanIdentity(new Uint8Array(32).fill(dataKey), 'anna') }
  return { clock, make: () => makeLanAuthToken(needs, manifest), verify: createLanAuthVerifier(needs) }
}

test('a token is good for one request, near its time, and once', () => {
  const { clock, make, verify } = openPair()
  const token = make()
  expect(verify({ ...manifest, method: 'POST' }, token)).toBe('badMac')
  expect(verify({ ...manifest, path: '/notify' }, token)).toBe('badMac')
  // The two refusals before this did not use the token up: a nonce is remembered only after
  // signature and time have passed.
  expect(verify(manifest, token)).toBe('ok')
  expect(verify(manifest, token)).toBe('replayed')
  const [late, tooLate] = [make(), make()]
  // Exactly 300 seconds still pass; the one second added below makes 301.
  clock.advance(300_000)
  expect(verify(manifest, late)).toBe('ok')
  clock.advance(1000)
  expect(verify(manifest, tooLate)).toBe('stale')
  // When it is forgotten, its time has long passed.
  clock.advance(600_000)
  expect(verify(manifest, token)).toBe('stale')
})

test.each<[verdict: string, spoil: (token: string) => string | undefined]>([
  ['missing', () => undefined],
  ['missing', () => ''],
  ['malformed', (token) => `${token}.more`],
  ['malformed', (token) => token.replace('v1', 'v2')],
  ['malformed', (token) => token.replace(/\d{5,}/, 'now')],
  ['malformed', (token) => token.slice(0, -1)],
  ['badMac', (token) => token.replace(/\d{5,}/, (time) => String(Number(time) + 1))],
  ['badMac', (token) => token.replace(/.$/, (end) => (end === 'A' ? 'B' : 'A'))],
  ['badMac', () => openPair(2).make()],
])('%s', (verdict, spoil) => {
  const { make, verify } = openPair()
  expect(verify(manifest, spoil(make()))).toBe(verdict)
})
