import type { BusyDatabase } from './startPostgres.ts'

const bandCount = 5
const mostRowsOfAnswer = 1000

interface Result {
  /** Rows whose last state the reader never got. */
  readonly missed: number
  readonly writesPerSecond: number
}

/**
 * Many musicians change the songs of several bands at once, while one who plays in all of them asks again and again for
 * what is newer than the last that she read.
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

  const seen = new Map<string, number>()
  const gone = new Set<string>()
  const read = async (cursor: { rows: number; purges: number }) => {
    const rows = await database.as<{ id: string; sync_rev: number }>(
      reader,
      'select id, sync_rev from band_songs where sync_rev > $1 order by sync_rev limit $2',
      cursor.rows,
      mostRowsOfAnswer,
    )
    const purges = await database.as<{ record_id: string; sync_rev: number }>(
      reader,
      'select record_id, sync_rev from sync_purges where sync_rev > $1 order by sync_rev limit $2',
      cursor.purges,
      mostRowsOfAnswer,
    )
    for (const { id, sync_rev } of rows) seen.set(id, sync_rev)
    for (const { record_id } of purges) gone.add(record_id)
    cursor.rows = rows.at(-1)?.sync_rev ?? cursor.rows
    cursor.purges = purges.at(-1)?.sync_rev ?? cursor.purges
    return rows.length + purges.length
  }

  const deleted: string[] = []
  const write = async (writer: number) => {
    const account = await database.addAccount(`writer ${writer} ${run}`)
    const band = bands[writer % bandCount]!
    await database.as('server', "select private.set_member($1, $2, 'member', null)", band, account)
    const own: string[] = []
    for (let count = 0; count < writes / writers; count++) {
      // Some answers take longer, and others go out meanwhile.
      const pause = count % 20 === 7 ? '; select pg_sleep(0.002)' : ''
      await database.sendAs(account, `${nextWrite(band, own, deleted, count)}${pause}`)
    }
  }

  const cursor = { rows: 0, purges: 0 }
  let isWriting = true
  const start = performance.now()
  const reading = (async () => {
    while (isWriting) await read(cursor)
  })()
  await Promise.all(Array.from({ length: writers }, (_, writer) => write(writer)))
  const seconds = (performance.now() - start) / 1000
  isWriting = false
  await reading
  while (await read(cursor));

  const rows = await database.as<{ id: string; sync_rev: number }>(
    'server',
    'select id, sync_rev from band_songs where band_id = any ($1)',
    bands,
  )
  const missedRows = rows.filter(({ id, sync_rev }) => seen.get(id) !== sync_rev)
  const missedPurges = deleted.filter((id) => !gone.has(id))
  return { missed: missedRows.length + missedPurges.length, writesPerSecond: writes / seconds }
}

function nextWrite(band: string, own: string[], deleted: string[], count: number): string {
  if (count % 10 === 9) {
    const id = own.shift()!
    deleted.push(id)
    return `delete from band_songs where id = '${id}'`
  }
  if (count % 3 === 2)
    return `update band_songs set payload = '${count}' where id = '${own[count % own.length]}'`
  const id = crypto.randomUUID()
  own.push(id)
  return `insert into band_songs (id, band_id, song_id, payload) values ('${id}', '${band}', '${id}', '')`
}
