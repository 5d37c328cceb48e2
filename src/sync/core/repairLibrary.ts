import { writeAppMeta } from '../../db/core/appMeta.ts'
import type { Db } from '../../db/core/db.ts'
import { forgetChangesOf } from '../../db/core/outbox.ts'
import { writeInSlices } from '../../db/core/writeInSlices.ts'
import { recordChangeLogEntry } from '../../db/core/writeRowWithChangeLog.ts'
import { type SyncedTableName, syncedTable } from '../../db/model/allTables.ts'
import type { CareOutcome, RepairQuestion } from '../model/libraryCare.ts'
import { compareLibraries, type Difference } from './compareLibraries.ts'
import { fetchAgain, fetchLibrary, type Place, takeReadRevisions } from './fetchLibrary.ts'
import { finishRaise, type OwnRepair } from './finishRaise.ts'
import { openRemoteRow } from './openRemoteRow.ts'
import { createPush } from './push.ts'
import { readCursor } from './readRevisions.ts'
import { ownRows } from './rowScope.ts'
import type { CareNeeds, SyncCycle } from './syncCycle.ts'
import { writeOver } from './writeOver.ts'

/**
 * Makes the library of this device that of the account. Every row is written over what stands on the server before anything
 * is deleted there: cut off at any point, the other devices have their whole library. What they write meanwhile stays, and
 * so does what this device cannot read. What the server alone had stands in the safety copy.
 */
export async function repairLibrary(
  needs: CareNeeds,
  cycle: SyncCycle,
  question: Pick<RepairQuestion, 'generation'>,
): Promise<CareOutcome> {
  const { db, clock, random, log, safetyCopies } = needs
  const { userId, keyring, generation, signal, ownRepair } = cycle
  if (!keyring) return { failure: 'locked' }
  if (ownRepair?.from === question.generation) return { failure: null, safetyCopy: ownRepair.safetyCopy }
  if (generation !== question.generation) return { failure: 'overtaken' }

  const fetched = await fetchLibrary(needs, cycle, safetyCopies.openBeside)
  if (!fetched) return { failure: 'overtaken' }
  try {
    cycle.report('keepingSafe', 0)
    let safetyCopy: string
    try {
      safetyCopy = await safetyCopies.keep('repair')
    } catch (error) {
      log.logEvent('library_repair', 'safety backup failed', error)
      return { failure: 'notKeptSafe' }
    }

    const differences = await compareLibraries(db, fetched.db, clock)
    // Markers of songs that this library brings back are not asked about.
    const push = createPush(needs, { ...cycle, readPurges: readCursor(fetched.db, userId, 'sync_purges') })
    for (const { table, differing, onlyHere } of differences) {
      const read = readCursor(fetched.db, userId, table)
      const sent = ownRows(db, table, [...differing, ...onlyHere], userId)
      await writeOver(push, syncedTable(table)!, sent, {
        insertsMissing: true,
        mayReplace: async (row) =>
          row.sync_rev <= read && !(await openRemoteRow(keyring, table, row)).isUnreadable,
      })
    }
    if (push.problems.length) {
      log.logEvent('library_repair', 'not all rows written', undefined, {
        problems: push.problems.join('; '),
      })
      return { failure: 'refused' }
    }

    const repair: OwnRepair = { id: random.uuid(), from: generation, safetyCopy }
    const { gone, kept } = decideRest(db, fetched.db, differences, userId)
    const isWritten = await writeInSlices(
      needs,
      [undefined, ...gone],
      (place) => place && purgeThere(needs, place),
      {
        cancelled: signal,
        atEnd: () => {
          takeReadRevisions(fetched.db, db, userId)
          fetchAgain(db, userId, kept)
          writeAppMeta(db, `library_repair:${userId}`, JSON.stringify(repair))
        },
      },
    )
    if (!isWritten) signal.throwIfAborted()
    const isOurs = await finishRaise(needs, cycle)
    return isOurs ? { failure: null, safetyCopy } : { failure: 'overtaken' }
  } finally {
    fetched.discard()
  }
}

/** The push deletes it there, unless somebody changes it first. Its sheet stays: the safety copy names it. */
function purgeThere(needs: CareNeeds, { table, id }: Place): void {
  forgetChangesOf(needs.db, table, [id])
  recordChangeLogEntry(needs, {
    table,
    recordId: id,
    operation: 'hard_delete',
    payload: { id },
    origin: 'system',
  })
}

interface RestThere {
  readonly gone: readonly Place[]
  readonly kept: readonly Place[]
}

const parentColumns: readonly (readonly [column: string, parent: SyncedTableName])[] = [
  ['song_id', 'songs'],
  ['tag_id', 'tags'],
  ['setlist_id', 'setlists'],
]

/**
 * What goes of that which the server alone has. What a band has too stays with its parts, and comes to this device. Parts of
 * what goes need no word of their own.
 */
function decideRest(here: Db, there: Db, differences: readonly Difference[], userId: string): RestThere {
  const gone: Place[] = []
  const kept: Place[] = []
  const [goneIds, keptIds] = [new Set<string>(), new Set<string>()]
  const shared = new Set(
    there.all<{ id: string }>('SELECT song_id AS id FROM band_songs').map(({ id }) => id),
  )
  for (const { table, differing, onlyThere } of differences) {
    const { columns } = syncedTable(table)!
    const parents = parentColumns.filter(([column]) => columns.some(({ name }) => name === column))
    const own = new Set(ownRows(there, table, onlyThere, userId))
    const rows = there.all<Readonly<Record<string, string>> & { readonly id: string }>(
      `SELECT ${['id', ...parents.map(([column]) => column)].join(', ')} FROM "${table}"
       WHERE id IN (SELECT value FROM json_each(?))`,
      JSON.stringify(onlyThere),
    )
    for (const row of rows) {
      const { id } = row
      const isIn = (ids: ReadonlySet<string>) =>
        parents.some(([column, parent]) => ids.has(`${parent} ${row[column]}`)) ||
        (table === 'setlist_print_layouts' && ids.has(`setlists ${id}`))
      const isKept = !own.has(id) || (table === 'songs' && shared.has(id)) || isIn(keptIds)
      ;(isKept ? keptIds : goneIds).add(`${table} ${id}`)
      if (isKept) kept.push({ table, id })
      else if (!isIn(goneIds)) gone.push({ table, id })
    }
    const mine = new Set(ownRows(here, table, differing, userId))
    for (const id of differing) if (!mine.has(id)) kept.push({ table, id })
  }
  return { gone, kept }
}
