/*
 * Checks read_sync_news, which answers in one call what is new in several tables. The caller sends
 * a cursor for each table, the last sync_rev it has read, and gets rows beyond it, a flag for
 * whether that was all, the library's generation and the server's time. The tests follow a device
 * through this: a first read from 0, a read from the end, and an answer that has to be continued.
 */
import { beforeAll, expect, test } from 'vitest'
import { onEachDatabase } from './onEachDatabase.ts'

interface News {
  readonly tables: readonly { readonly name: string; readonly rows: readonly Record<string, unknown>[] }[]
  readonly is_complete: boolean
  readonly library_generation: number
  readonly now: number
}

onEachDatabase(({ as, addAccount }) => {
  let ann = ''
  let ben = ''
  beforeAll(async () => {
    ann = await addAccount('Ann')
    ben = await addAccount('Ben')
  })

  const read = async (who: string, cursors: Record<string, number>, limit = 1000) => {
    const [answer] = await as<{ news: News }>(
      who,
      'select read_sync_news($1, $2) as news',
      JSON.stringify(cursors),
      limit,
    )
    return answer!.news
  }
  // Purge markers go by record_id and have no id of their own to show.
  const idsOf = ({ tables }: News) =>
    tables.map(({ name, rows }) => `${name}: ${rows.map((row) => row.id ?? row.record_id).join(' ')}`)

  test('one answer tells what is new in all tables, in the order asked for, and to its owner alone', async () => {
    await as(ann, "insert into setlists (id, title) values ('list', '')")
    await as(ann, "insert into songs (id, title) values ('a', ''), ('b', '')")
    await as(
      ann,
      "insert into setlist_songs (id, setlist_id, song_id, position) values ('a 0', 'list', 'a', 0)",
    )
    await as(ann, "delete from songs where id = 'b'")
    const start = { songs: 0, setlists: 0, setlist_songs: 0, tags: 0, sync_purges: 0 }
    const news = await read(ann, start)
    // Tags were asked for but have no news, so they are left out altogether. Song "b" appears only
    // as its marker.
    expect(idsOf(news)).toEqual(['songs: a', 'setlists: list', 'setlist_songs: a 0', 'sync_purges: b'])
    expect(news).toMatchObject({ is_complete: true, library_generation: 1 })
    expect(news.now).toBeGreaterThan(Date.now() - 60_000)
    expect((await read(ben, start)).tables).toEqual([])

    // The last row of each table must carry its highest revision, since it becomes the next
    // cursor. Tables without rows keep their 0 from start.
    const last = Object.fromEntries(
      news.tables.map(({ name, rows }) => [name, rows.at(-1)!.sync_rev as number]),
    )
    expect((await read(ann, { ...start, ...last })).tables).toEqual([])
    await expect(read(ann, { profiles: 0 })).rejects.toMatchObject({ code: '42P01' })
  })

  test('what is too much for one answer goes on where it ended', async () => {
    const cat = await addAccount('Cat')
    await as(cat, "insert into tags (id, name) select 'tag ' || i, '' from generate_series(1, 3) as i")
    // Titles of 200,000 characters reach a limit on size long before the 1000 rows: three songs
    // fit into an answer, the fourth has to wait.
    await as(
      cat,
      "insert into songs (id, title) select 'cat ' || i, repeat('x', 200000) from generate_series(1, 4) as i",
    )
    const count = `select count_sync_news('{"tags": 0, "songs": 0}')::int as count`
    expect(await as(cat, count)).toEqual([{ count: 7 }])
    // The limit of 2 holds for the whole answer, not for each table: two tags use it up and the
    // songs are not begun.
    const first = await read(cat, { tags: 0, songs: 0 }, 2)
    expect(idsOf(first)).toEqual(['tags: tag 1 tag 2'])
    expect(first.is_complete).toBe(false)
    const long = await read(cat, { songs: 0, sync_purges: 0 })
    expect(idsOf(long)).toEqual(['songs: cat 1 cat 2 cat 3'])
    expect(long.is_complete).toBe(false)
    const rest = await read(cat, { songs: long.tables[0]!.rows.at(-1)!.sync_rev as number, sync_purges: 0 })
    expect([idsOf(rest), rest.is_complete]).toEqual([['songs: cat 4'], true])
  })

  test('a shape brings its chord along, however old that is; built-in shapes stay away', async () => {
    await as(
      ben,
      "insert into chords (id, owner_id, root, quality, name, notes) values ('H_odd', null, 'H', 'odd', 'Hodd', '[]')",
    )
    await as(
      ann,
      `insert into chord_fingerings (id, chord_id, instrument, tuning_id, positions, fingers, is_user_created)
        values ('own', 'H_odd', '', '', '', '', true), ('built in', 'H_odd', '', '', '', '', false)`,
    )
    const news = await read(ann, { chord_fingerings: 0 })
    // Chords were not asked for, yet the one that the shape needs is there, and ahead of it, so
    // that rows written in this order find what they refer to.
    expect(idsOf(news)).toEqual(['chords: H_odd', 'chord_fingerings: own'])
  })
})
