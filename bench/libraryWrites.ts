import { randomUUID } from 'node:crypto'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { DatabaseSync } from 'node:sqlite'
import { openLibrary } from '../src/db/core/openLibrary.ts'
import { readRows } from '../src/db/core/readRows.ts'
import { insertSongRow } from '../src/db/core/songRows.ts'
import { songs } from '../src/db/model/tables/songs.ts'
import { openPlatform } from '../src/platform/node/platform.ts'
import { type MadeSong, makeSong } from '../tests/fixtures/makeSong.ts'
import { median } from './figure.ts'

const rounds = 20
const songsOfRound = 500

export async function libraryWrites() {
  const folder = mkdtempSync(join(tmpdir(), 'library-writes-'))
  const throughLayer = openLayer(join(folder, 'layer'))
  const byHand = openByHand(join(folder, 'hand'))
  const made = Array.from({ length: rounds * songsOfRound }, (_, number) => makeSong(number))

  // Both sides take turns, so that neither profits from a quiet moment of the machine.
  const takeTurns = (work: (side: typeof byHand, round: number) => void) =>
    Array.from({ length: rounds }, (_, round) => {
      const [first, second] = round % 2 ? [throughLayer, byHand] : [byHand, throughLayer]
      const times = new Map([first, second].map((side) => [side, timeOf(() => work(side, round))]))
      return { layer: times.get(throughLayer)!, hand: times.get(byHand)! }
    })

  const writes = takeTurns((side, round) => {
    for (const song of made.slice(round * songsOfRound, (round + 1) * songsOfRound)) side.write(song)
  })
  const reads = takeTurns((side) => side.readAll())
  throughLayer.close()
  byHand.close()
  rmSync(folder, { recursive: true })

  const writeTime = median(writes.map(({ layer }) => layer))
  const readTime = median(reads.map(({ layer }) => layer))
  return [
    {
      name: 'Write a song with its outbox entry',
      value: median(writes.map(({ layer, hand }) => layer / hand)),
      unit: 'times',
      comparedTo: `the same SQL by hand (${Math.round((songsOfRound / writeTime) * 1000)} songs per second)`,
      limit: 1.15,
    },
    {
      name: 'Read 10,000 songs',
      value: median(reads.map(({ layer, hand }) => layer / hand)),
      unit: 'times',
      comparedTo: `the same SQL by hand (${readTime.toFixed(1)} ms)`,
      limit: 1.15,
    },
  ]
}

function openLayer(home: string) {
  const platform = openPlatform(home)
  const fail = (...what: unknown[]) => {
    throw new Error(what.join(' '))
  }
  const log = { logEvent: () => {} }
  const library = openLibrary({ ...platform, log, captureIncident: fail, reportListenerError: fail })
  const needs = { ...platform, db: library.db }
  return {
    write: (song: MadeSong) => insertSongRow(needs, { id: randomUUID(), ...song }),
    readAll: () => readRows(library.db, songs).length,
    close: library.close,
  }
}

function openByHand(home: string): ReturnType<typeof openLayer> {
  openLayer(home).close()
  const database = new DatabaseSync(join(home, 'documents/vellario.db'), {
    enableForeignKeyConstraints: false,
  })
  database.exec('PRAGMA journal_mode = WAL')
  const insertSong = database.prepare(`
    INSERT INTO songs (created_at, updated_at, sync_status, id, content_modified_at, title, artist, song_key, tempo,
    capo, chordpro_text) VALUES (?, ?, 'pending', ?, ?, ?, ?, ?, ?, ?, ?)`)
  const insertEntry = database.prepare(`
    INSERT INTO sync_change_logs (table_name, record_id, operation, payload, changed_at, mutation_id)
    VALUES ('songs', ?, 'insert', ?, ?, ?)`)
  const selectSongs = database.prepare('SELECT * FROM songs')
  return {
    write: ({ title, artist, songKey, tempo, capo, chordproText }) => {
      const id = randomUUID()
      const now = Math.floor(Date.now() / 1000)
      const payload = {
        ...{ sync_status: 'pending', id, content_modified_at: new Date(now * 1000).toISOString() },
        ...{ title, artist, song_key: songKey, tempo, capo, chordpro_text: chordproText },
      }
      database.exec('BEGIN IMMEDIATE')
      insertSong.run(now, now, id, now, title, artist, songKey, tempo, capo, chordproText)
      insertEntry.run(id, JSON.stringify(payload), now, randomUUID())
      database.exec('COMMIT')
    },
    readAll: () => selectSongs.all().length,
    close: () => database.close(),
  }
}

function timeOf(work: () => void): number {
  const start = performance.now()
  work()
  return performance.now() - start
}
