import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex } from '@noble/hashes/utils.js'
import type { ChordFingering } from './chordFingering.ts'

type SeedFingering = Pick<
  ChordFingering,
  'chordId' | 'tuningId' | 'positions' | 'fingers' | 'baseFret' | 'barreStrings' | 'barreFret' | 'bassNote'
> & { readonly instrument: string }

/**
 * The id of a fingering that no user made. Favourites and songs refer to it on every device, so the same
 * fingering must have the same id everywhere and for ever: change nothing here.
 */
export function composeSeedKey(fingering: SeedFingering): string {
  const parts = [
    'vl_seed_v1',
    fingering.chordId,
    fingering.instrument,
    fingering.tuningId,
    fingering.positions.join(','),
    fingering.fingers.join(','),
    fingering.baseFret,
    fingering.barreStrings?.toSorted((a, b) => a - b).join(',') ?? '',
    fingering.barreFret ?? '',
    fingering.bassNote ?? '',
  ]
  const digest = bytesToHex(sha256(new TextEncoder().encode(parts.join('|'))))
  const groups = [digest.slice(0, 8), digest.slice(8, 12), digest.slice(12, 16), digest.slice(16, 20)]
  return `${groups.join('-')}-${digest.slice(20, 32)}`
}
