import type { BusyDatabase } from './startPostgres.ts'

const bandCount = 5
const mostRowsOfAnswer = 1000

/** What the reader asks for, with the column that names a row. */
const keys = { band_songs: 'id', songs: 'id', sync_purges: 'record_id' }
type Table = keyof typeof keys
const tables = Object.keys(keys) as Table[]

interface Result {
  /** Writes that the reader never heard of. */
  readonly missed: number
  readonly writesPerSecond: number
}

/**
 * Many musicians change the songs of several bands at once, while one who plays in all of them asks again and again for
 * what is newer than the last that she read. On some of her devices she changes songs of her own.
 */
export async function writeWhileReading(
  database: BusyDatabase,
  writers: number,
  writes: number,
): Promise<Result> {
  const run = crypto.randomUUID()
  const reader = await database.addAccount(`reader ${run}`)
  const bands = Array.from({ length: bandCount }, () => crypto.randomUUID())
  for (const band of bands) await database.as(reader, "insert into bands (id, name) values ($1, '')", band)

  const cursors = { band_songs: 0, songs: 0, sync_purges: 0 }
  const seen = { band_songs: new Map(), songs: new Map(), sync_purges: new Map() }
  const readNews = async () => {
    let count = 0
    for (const table of tables) {
      const rows = await database.as<{ id: string; sync_rev: number }>(
        reader,
        `select ${keys[table]} as id, sync_rev from ${table} where sync_rev > $1 order by sync_rev limit $2`,
        cursors[table],
        mostRowsOfAnswer,
      )
      for (const { id, sync_rev } of rows) seen[table].set(id, sync_rev)
      cursors[table] = rows.at(-1)?.sync_rev ?? cursors[table]
      count += rows.length
    }
    return count
  }

  const purged: string[] = []
  const write = async (writer: number) => {
    const isReader = writer % 10 === 0
    const account = isReader ? reader : await database.addAccount(`writer ${writer} ${run}`)
    const band = bands[writer % bandCount]!
    if (!isReader)
      await database.as('server', "select private.set_member($1, $2, 'member', null)", band, account)
    const next = prepareWrites(isReader ? undefined : band, purged)
    for (let count = 0; count < writes / writers; count++) {
      // Some answers take longer, and others go out meanwhile.
      const pause = count % 20 === 7 ? '; select pg_sleep(0.002)' : ''
      await database.sendAs(account, `${next(count)}${pause}`)
    }
  }

  let isWriting = true
  const start = performance.now()
  const reading = (async () => {
    while (isWriting) await readNews()
  })()
  await Promise.all(Array.from({ length: writers }, (_, writer) => write(writer)))
  const seconds = (performance.now() - start) / 1000
  isWriting = false
  await reading
  while (await readNews());

  let missed = purged.filter((id) => !seen.sync_purges.has(id)).length
  for (const table of ['band_songs', 'songs'] as const) {
    const rows = await database.as<{ id: string; sync_rev: number }>(
      reader,
      `select id, sync_rev from ${table}`,
    )
    missed += rows.filter(({ id, sync_rev }) => seen[table].get(id) !== sync_rev).length
  }
  return { missed, writesPerSecond: writes / seconds }
}

/** New rows, changes of earlier ones, and now and then a deletion: in a band, or among the writer's own songs. */
function prepareWrites(band: string | undefined, purged: string[]) {
  const table = band ? 'band_songs' : 'songs'
  const own: string[] = []
  return (count: number): string => {
    if (count % 10 === 9) {
      const id = own.shift()!
      purged.push(id)
      return `delete from ${table} where id = '${id}'`
    }
    if (count % 3 === 2)
      return `update ${table} set updated_at = now() where id = '${own[count % own.length]}'`
    const id = crypto.randomUUID()
    own.push(id)
    return band
      ? `insert into band_songs (id, band_id, song_id, payload) values ('${id}', '${band}', '${id}', '')`
      : `insert into songs (id, title) values ('${id}', '')`
  }
}
