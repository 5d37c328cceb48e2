import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import { type SyncedTableName, syncedTables } from '../../db/model/allTables.ts'
import { fetchLeftRows } from './fetchLeftRows.ts'
import { obeyPurges } from './obeyPurges.ts'
import { readCursor } from './readRevisions.ts'
import { startAnewWhenStale } from './startAnewWhenStale.ts'
import type { PullChanges, SyncCycle, SyncNeeds } from './syncCycle.ts'
import type { News, RevisionList } from './syncServer.ts'
import { writeRemoteRows } from './writeRemoteRows.ts'

/** Brings what others have written since the last time into this library. */
export const pullChanges: PullChanges = async (needs, cycle) => {
  const { db, clock, log } = needs
  const { server, userId, generation, report } = cycle
  startAnewWhenStale(needs, userId)
  let changed = await fetchLeftRows(needs, cycle)
  let received = 0
  let total: number | undefined
  const noteReceived = (rows: readonly unknown[]) => {
    received += rows.length
    report('receiving', received, total)
  }

  let read = cursorsOf(needs, cycle)
  let coming = server.readNews(read)
  for (let isComplete = false; !isComplete; ) {
    const news = await coming
    // Another device has just replaced the library: that begins with a question to the musician, not with its markers.
    if (news.generation !== generation) return { changed, problems: ['the library was replaced meanwhile'] }
    isComplete = news.isComplete
    if (!isComplete) {
      // The server looks for the next ones while these are written, and counts them once.
      if (received === 0) void server.countNews(read).then((count) => (total = count), ignore)
      read = { ...read, ...lastRevisionsOf(news) }
      coming = server.readNews(read)
      coming.catch(ignore)
    }
    for (const { table, rows } of news.tables) {
      log.logBasic('pull', 'table', { table, row_count: rows.length })
      const at = table === 'chords' ? { now: news.now } : { now: news.now, isNews: true as const }
      changed += await writeRemoteRows(needs, cycle, table, rows, at)
      noteReceived(rows)
    }
    changed += await obeyPurges(needs, cycle, news.purges)
    noteReceived(news.purges)
  }
  db.transaction(() => {
    if (readAppMeta(db, 'post_restore_purge_skip')) writeAppMeta(db, 'post_restore_purge_skip', undefined)
    writeAppMeta(db, `last_sync_ts:${userId}`, new Date(clock.now()).toISOString())
  })
  return { changed, problems: [] }
}

/** Whoever waits for the answer hears of the failure. */
const ignore = () => {}

/** Chords are never asked for. */
const lastRevisionsOf = ({ tables, purges }: News) =>
  Object.fromEntries([
    ...tables
      .filter(({ table }) => table !== 'chords')
      .map(({ table, rows }) => [table, rows.at(-1)!.sync_rev]),
    ...purges.slice(-1).map(({ revision }) => ['sync_purges', revision]),
  ])

function cursorsOf({ db }: SyncNeeds, { userId, skippedTables }: SyncCycle) {
  const tables = syncedTables()
    .map(({ name }) => name as SyncedTableName)
    .filter((name) => name !== 'chords' && !skippedTables.has(name))
  const lists: readonly RevisionList[] = [...tables, 'sync_purges']
  return Object.fromEntries(lists.map((list) => [list, readCursor(db, userId, list)]))
}
