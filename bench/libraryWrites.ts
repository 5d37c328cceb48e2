/*
 * Times the writing and reading of songs through the library layer against hand-written SQL on
 * node:sqlite, and reports how many times longer the layer takes. Both openers return the same
 * three functions, so one timing loop can drive either side. The writes have to come first,
 * because they fill the two databases that the reads then fetch from. For each side the shortest
 * round counts, and the quotient of the two becomes the figure.
 */
import { randomUUID } from 'node:crypto'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { DatabaseSync } from 'node:sqlite'
import { readRows } from '../src/db/core/readRows.ts'
import { insertSongRow } from '../src/db/core/songRows.ts'
import { songs } from '../src/db/model/tables/songs.ts'
import { type MadeSong, makeSong } from '../tests/fixtures/makeSong.ts'
import { openLibraryIn } from '../tests/fixtures/openLibraryIn.ts'
import { type Figure, timeOf } from './figure.ts'

const songCount = 10_000
const songsOfRound = 20

export async function libraryWrites(): Promise<Figure[]> {
  const folder = mkdtempSync(join(tmpdir(), 'library-writes-'))
  const throughLayer = openLayer(join(folder, 'layer'))
  const byHand = openByHand(join(folder, 'hand'))
  // All songs are made before the clock runs, so that making them counts for neither side.
  const made = Array.from({ length: songCount }, (_, number) => makeSong(number))

  // Both sides take turns, so that neither profits from a quiet moment of the machine.
  const takeTurns = (rounds: number, work: (side: typeof byHand, round: number) => void) =>
    Array.from({ length: rounds }, (_, round) => {
      // Round 0 begins by hand, round 1 with the layer, and so on. The times are kept under the
      // side itself, so each is found again whichever went first.
      const [first, second] = round % 2 ? [throughLayer, byHand] : [byHand, throughLayer]
      const times = new Map([first, second].map((side) => [side, timeOf(() => work(side, round))]))
      return { layer: times.get(throughLayer)!, hand: times.get(byHand)! }
    })

  // 10,000 songs in rounds of 20 give 500 rounds; round 3 writes songs 60 to 79 to both sides. The
  // count has to be a multiple of the round, or the last songs would be left out.
  const writes = takeTurns(songCount / songsOfRound, (side, round) => {
    for (const song of made.slice(round * songsOfRound, (round + 1) * songsOfRound)) side.write(song)
  })
  const reads = takeTurns(20, (side) => side.readAll())
  throughLayer.close()
  byHand.close()
  rmSync(folder, { recursive: true })

  return [
    compare(
      'Write a song with its outbox entry',
      writes,
      ({ layer }) => `${perSecond(layer)} songs per second`,
    ),
    compare('Read 10,000 songs', reads, ({ layer }) => `${layer.toFixed(1)} ms`),
  ]
}

function openLayer(home: string) {
  const library = openLibraryIn(home)
  return {
    write: (song: MadeSong) => insertSongRow(library, { id: randomUUID(), ...song }),
    readAll: () => readRows(library.db, songs).length,
    close: library.close,
  }
}

function openByHand(home: string): ReturnType<typeof openLayer> {
  // The layer is opened once and closed again so that the database file and its tables exist; the
  // statements below cannot be prepared without them.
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
      // Whole seconds go into the row, and the payload's ISO time is made from the same rounded
      // number, so the two never differ by a fraction of a second.
      const now = Math.floor(Date.now() / 1000)
      const payload = {
        sync_status: 'pending',
        id,
        content_modified_at: new Date(now * 1000).toISOString(),
        title,
        artist,
        song_key: songKey,
        tempo,
        capo,
        chordpro_text: chordproText,
      }
      // The song and its entry share one transaction, so there is one commit for each song, and
      // the write lock is taken at the start rather than at the first insert.
      database.exec('BEGIN IMMEDIATE')
      insertSong.run(now, now, id, now, title, artist, songKey, tempo, capo, chordproText)
      insertEntry.run(id, JSON.stringify(payload), now, randomUUID())
      database.exec('COMMIT')
    },
    readAll: () => selectSongs.all().length,
    close: () => database.close(),
  }
}

interface Times {
  readonly layer: number
  readonly hand: number
}

/** The best rounds are those that no other process disturbed. */
function compare(name: string, rounds: readonly Times[], tell: (best: Times) => string): Figure {
  // The two minima may come from different rounds. With 2.2 ms for the layer and 2.0 ms by hand
  // the value is 1.1, which is within the limit of 1.15.
  const best = {
    layer: Math.min(...rounds.map(({ layer }) => layer)),
    hand: Math.min(...rounds.map(({ hand }) => hand)),
  }
  return {
    name,
    value: best.layer / best.hand,
    unit: 'times',
    comparedTo: `the same SQL by hand (${tell(best)})`,
    limit: 1.15,
  }
}

/**
 * Only fits the rounds of writes, which hold 20 songs each: 4 ms for a round make 5000 songs per
 * second.
 */
const perSecond = (milliseconds: number) => Math.round((songsOfRound / milliseconds) * 1000)
