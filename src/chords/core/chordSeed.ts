import { type ReadonlySignal, signal } from '@preact/signals-core'
import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import type { Db } from '../../db/core/db.ts'
import { serveOthers } from '../../db/core/serveOthers.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import { type ChordLibrary, readChordLibrary } from '../model/chordLibrary.ts'
import { chordRowInsertValues, createChordRecord } from '../model/chordRecord.ts'
import { insertSeedFingerings } from './insertSeedFingerings.ts'
import { remapSeedFingeringsV3 } from './remapSeedFingeringsV3.ts'

/** Raise it when the built-in library gains chords or fingerings: every library then takes them up. */
const seedVersion = 6
/** Below it, built-in fingerings have ids of an older kind. */
const presentIdsSince = 3

/** Between two parts, others are served. */
const chordsInPart = 150

type ChordSeedState = 'checking' | 'seeding' | 'ready'

interface Needs extends SyncedWriteNeeds {
  readonly clock: Pick<Clock, 'now' | 'after'>
  readonly log: Pick<Log, 'logEvent' | 'logBasic' | 'logAdvanced'>
  readonly readLibrary?: () => Promise<ChordLibrary>
}

/** Fills the chord library with the built-in chords. What is there already is never changed. */
export function createChordSeed({ readLibrary = readBuiltInLibrary, ...needs }: Needs) {
  const { db, clock, log } = needs
  const state = signal<ChordSeedState>('checking')

  const seedChordLibrary = async (from: number) => {
    const library = await readLibrary()
    if (from < presentIdsSince) remapSeedFingeringsV3(needs)
    const chordIds = new Set(Object.values(library).flatMap(Object.keys))
    insertSeedChords(db, chordIds)
    await serveOthers(clock)
    let fingerings = 0
    for (const part of partsOf(library)) {
      const read = readChordLibrary(part)
      insertSeedFingerings(needs, read)
      fingerings += read.length
      await serveOthers(clock)
    }
    // A shape that was generated so far may have its star already.
    db.write(
      { chord_fingerings: 'any' },
      `UPDATE chord_fingerings SET is_favorite = 1 WHERE is_favorite = 0
       AND id IN (SELECT fingering_id FROM fingering_favorites WHERE is_favorite = 1)`,
    )
    log.logBasic('chord_seed', 'inserted', { chords: chordIds.size, fingerings })
    writeAppMeta(db, 'chord_seed_version', String(seedVersion))
    log.logBasic('chord_seed', 'version_advanced', { from, to: seedVersion })
  }

  return {
    chordSeedState: state as ReadonlySignal<ChordSeedState>,

    /** Never fails: without the built-in chords the app still works, and the next start tries again. */
    ensureChordSeed: async (): Promise<void> => {
      try {
        const version = readChordSeedVersion(db)
        if (version < seedVersion) {
          state.value = 'seeding'
          await seedChordLibrary(version)
        } else log.logAdvanced('chord_seed', 'skip_up_to_date', { v: version })
      } catch (error) {
        log.logEvent('chord', 'Chord seed failed', error, undefined, (error as Error).stack)
      }
      state.value = 'ready'
    },
  }
}

async function readBuiltInLibrary(): Promise<ChordLibrary> {
  return (await import('./chordLibrary.json', { with: { type: 'json' } })).default
}

function* partsOf(library: ChordLibrary): Generator<ChordLibrary> {
  for (const [instrument, chords] of Object.entries(library)) {
    const entries = Object.entries(chords)
    for (let start = 0; start < entries.length; start += chordsInPart)
      yield { [instrument]: Object.fromEntries(entries.slice(start, start + chordsInPart)) }
  }
}

/** Libraries from before the version was kept count as 1, empty ones as 0. */
function readChordSeedVersion(db: Db): number {
  const stored = readAppMeta(db, 'chord_seed_version') ?? ''
  if (/^\d+$/.test(stored)) return Number(stored)
  const isSeeded = db.get(
    `SELECT 1 WHERE EXISTS (SELECT 1 FROM chords WHERE deleted_at IS NULL)
     AND EXISTS (SELECT 1 FROM chord_fingerings WHERE deleted_at IS NULL)`,
  )
  return isSeeded ? 1 : 0
}

function insertSeedChords(db: Db, ids: ReadonlySet<string>): void {
  const rows = [...ids].map((id) => {
    const [root = '', ...quality] = id.split('_')
    return chordRowInsertValues(createChordRecord(root, quality.join('_')))
  })
  db.write(
    { chords: 'any' },
    `INSERT OR IGNORE INTO chords (id, root, quality, name, notes)
     SELECT value ->> 'id', value ->> 'root', value ->> 'quality', value ->> 'name', value ->> 'notes'
     FROM json_each(?)`,
    JSON.stringify(rows),
  )
}
