import type { SqliteConnection } from '../../platform/sqlite.ts'
import type { JobMachine } from '../../platform/workers.ts'
import { sortArtistOf } from '../model/sortArtist.ts'
import { openTextIndex } from './openTextIndex.ts'

export interface UpdateJob {
  readonly library: string
  readonly index: string
  /** At most `mostSongs` that changed; without them, the index looks for all that changed while it was not there. */
  readonly ids?: readonly string[]
  /** Unix time in seconds. */
  readonly now: number
}

export interface Updated {
  /** More is left to do. */
  readonly isPartial: boolean
  /** By the number of the song; absent when they are as before. */
  readonly sortArtists?: ReadonlyMap<number, string>
}

/** Some tenths of a second: after it, what is there can be searched, and the app can end. */
export const mostSongs = 2000

interface Song {
  readonly number: number
  readonly id: string
  readonly updated: number
  readonly modified: number | null
}

export function run(
  { library: libraryPath, index: path, ids, now }: UpdateJob,
  { sqlite }: JobMachine,
): Updated {
  const library = sqlite.open(libraryPath, { readOnly: true })
  try {
    const index = openTextIndex(sqlite, path)
    try {
      return update(library, index, ids, now)
    } finally {
      index.close()
    }
  } finally {
    library.close()
  }
}

function update(
  library: SqliteConnection,
  index: SqliteConnection,
  ids: readonly string[] | undefined,
  now: number,
): Updated {
  const among = ids ? 'WHERE id IN (SELECT value FROM json_each(?))' : ''
  const values = ids ? [JSON.stringify(ids)] : []
  const known = new Map(
    index.all(`SELECT number, id, state FROM songs ${among}`, values).map((row) => [row.id as string, row]),
  )
  const songs = library.all(
    `SELECT rowid AS number, id, updated_at AS updated, content_modified_at AS modified FROM songs ${among}`,
    values,
  ) as unknown as Song[]

  const there = new Set(songs.map(({ id }) => id))
  const gone = [...known.keys()].filter((id) => !there.has(id))
  const changed = songs.filter((song) => {
    const before = known.get(song.id)
    return ids || before?.number !== song.number || before.state !== stateOf(song)
  })
  const part = changed.slice(0, mostSongs)

  index.exec('BEGIN IMMEDIATE')
  let namesArtists = false
  const remove = (condition: string, value: string | number) => {
    const old = index.get(`SELECT number, sort_artist FROM songs WHERE ${condition} = ?`, [value])
    if (!old) return
    namesArtists ||= old.sort_artist !== null
    index.run(
      `INSERT INTO trigrams (trigrams, rowid, text)
       SELECT 'delete', number, CAST(text AS TEXT) FROM texts WHERE number = ?`,
      [old.number!],
    )
    index.run('DELETE FROM texts WHERE number = ?', [old.number!])
    index.run('DELETE FROM songs WHERE number = ?', [old.number!])
  }
  for (const id of gone) remove('id', id)
  for (const song of part) {
    remove('id', song.id)
    remove('number', song.number)
    const stored = library.get('SELECT chordpro_text AS text FROM songs WHERE id = ?', [song.id])
    const text = String(stored?.text ?? '').toLowerCase()
    const sortArtist = sortArtistOf(text) ?? null
    namesArtists ||= sortArtist !== null
    // A song that changed just now may change again within the same second.
    const state = song.updated < now - 1 ? stateOf(song) : ''
    index.run('INSERT INTO songs VALUES (?, ?, ?, ?)', [song.number, song.id, state, sortArtist])
    index.run('INSERT INTO texts VALUES (?, CAST(? AS BLOB))', [song.number, text])
    index.run('INSERT INTO trigrams (rowid, text) VALUES (?, ?)', [song.number, text])
  }
  index.exec('COMMIT')

  const isPartial = part.length < changed.length
  if (ids && !namesArtists) return { isPartial }
  const artists = index.all('SELECT number, sort_artist AS name FROM songs WHERE sort_artist IS NOT NULL')
  return {
    isPartial,
    sortArtists: new Map(artists.map(({ number, name }) => [number as number, String(name)])),
  }
}

const stateOf = ({ updated, modified }: Song): string => `${updated} ${modified}`
