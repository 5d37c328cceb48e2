import type { SqliteConnection, SqlValue } from '../../platform/sqlite.ts'
import type { JobMachine } from '../../platform/workers.ts'
import { sortArtistOf } from '../model/sortArtist.ts'
import { selectTexts } from './listedTexts.ts'
import { openTextIndex } from './openTextIndex.ts'

export interface UpdateJob {
  readonly library: string
  readonly index: string
  /** Songs that changed, or the id after which the index looks for what changed while it was not there. */
  readonly songs: readonly string[] | { readonly after: string }
  /** Unix time in seconds. */
  readonly now: number
}

export interface Updated {
  /** The last id that was looked at, when there are more after it. */
  readonly last?: string
  readonly isChanged: boolean
  /** By the number of the song; absent when they are as before. */
  readonly sortArtists?: ReadonlyMap<number, string>
}

/** Some tenths of a second: after it, what is there can be searched, and the app can end. */
export const songsOfJob = 1000

interface Song {
  readonly number: number
  readonly id: string
  readonly updated: number
  readonly modified: number | null
}

export function run(
  { library: libraryPath, index: path, songs, now }: UpdateJob,
  { sqlite }: JobMachine,
): Updated {
  const library = sqlite.open(libraryPath, { readOnly: true })
  try {
    const index = openTextIndex(sqlite, path)
    try {
      return 'after' in songs
        ? compare(library, index, songs.after, now)
        : readAgain(library, index, songs, now)
    } finally {
      index.close()
    }
  } finally {
    library.close()
  }
}

const facts = 'id, updated_at AS updated, content_modified_at AS modified'

function readAgain(
  library: SqliteConnection,
  index: SqliteConnection,
  ids: readonly string[],
  now: number,
): Updated {
  const among = 'id IN (SELECT value FROM json_each(?1))'
  const songs = library.all(selectTexts(facts, among), [JSON.stringify(ids)]) as unknown as Song[]
  const there = new Set(songs.map(({ id }) => id))
  const gone = ids.filter((id) => !there.has(id))
  const namesArtists = write(library, index, songs, gone, now)
  return { isChanged: true, ...(namesArtists && { sortArtists: readSortArtists(index) }) }
}

function compare(library: SqliteConnection, index: SqliteConnection, after: string, now: number): Updated {
  const songs = library.all(`${selectTexts(facts, 'id > ?1')} ORDER BY id LIMIT ${songsOfJob}`, [
    after,
  ]) as unknown as Song[]
  const last = songs.length === songsOfJob ? songs.at(-1)!.id : undefined
  const [upToLast, values]: [string, SqlValue[]] =
    last === undefined ? ['', [after]] : ['AND id <= ?', [after, last]]
  const known = new Map(
    index
      .all(`SELECT number, id, state FROM songs WHERE id > ? ${upToLast}`, values)
      .map((row) => [row.id, row]),
  )
  const changed = songs.filter((song) => {
    const before = known.get(song.id)
    known.delete(song.id)
    return before?.number !== song.number || before.state !== stateOf(song)
  })
  const gone = [...known.keys()].map(String)
  const isChanged = changed.length + gone.length > 0
  if (isChanged) write(library, index, changed, gone, now)
  return { last, isChanged, ...(last === undefined && { sortArtists: readSortArtists(index) }) }
}

/** Returns whether a song among them names, or named, under whom it is sorted. */
function write(
  library: SqliteConnection,
  index: SqliteConnection,
  songs: readonly Song[],
  gone: readonly string[],
  now: number,
): boolean {
  let namesArtists = false
  const remove = (condition: 'id = ?' | 'number = ?', value: SqlValue) => {
    const old = index.get(`SELECT number, sort_artist FROM songs WHERE ${condition}`, [value])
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

  const textOf = ({ id }: Song): string =>
    String(library.get(selectTexts('chordpro_text AS text', 'id = ?1'), [id])?.text ?? '').toLowerCase()
  // A song that changed just now may change again within the same second.
  const settledState = (song: Song) => (song.updated < now - 1 ? stateOf(song) : '')
  const read = songs.map((song) => ({ ...song, text: textOf(song) }))
  /** A new rating or tidied look leaves the text alone, and a text takes far longer to write than to compare. */
  const hasSameText = (song: (typeof read)[number]): boolean =>
    index.run(
      `UPDATE songs SET state = ? WHERE number = ? AND id = ?
         AND EXISTS (SELECT 1 FROM texts WHERE texts.number = songs.number AND text = CAST(? AS BLOB))`,
      [settledState(song), song.number, song.id, song.text],
    ) > 0

  index.exec('BEGIN IMMEDIATE')
  for (const id of gone) remove('id = ?', id)
  const rewritten = read.filter((song) => !hasSameText(song))
  for (const song of rewritten) {
    remove('id = ?', song.id)
    remove('number = ?', song.number)
  }
  // In another order the index would be written to the disk for each song, which takes ten times as long.
  for (const song of rewritten.toSorted((a, b) => a.number - b.number)) {
    const { text } = song
    const sortArtist = sortArtistOf(text) ?? null
    namesArtists ||= sortArtist !== null
    index.run('INSERT INTO songs VALUES (?, ?, ?, ?)', [song.number, song.id, settledState(song), sortArtist])
    index.run('INSERT INTO texts VALUES (?, CAST(? AS BLOB))', [song.number, text])
    index.run('INSERT INTO trigrams (rowid, text) VALUES (?, ?)', [song.number, text])
  }
  index.exec('COMMIT')
  return namesArtists
}

const stateOf = ({ updated, modified }: Song): string => `${updated} ${modified}`

export function readSortArtists(index: SqliteConnection): ReadonlyMap<number, string> {
  const artists = index.all('SELECT number, sort_artist AS name FROM songs WHERE sort_artist IS NOT NULL')
  return new Map(artists.map(({ number, name }) => [Number(number), String(name)]))
}
