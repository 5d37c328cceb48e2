import type { Db } from '../../db/core/db.ts'
import { deleteUnsyncedInRanges, forgetChangesOf } from '../../db/core/outbox.ts'
import { updateOutboxOwnersLedger } from '../../db/core/outboxOwners.ts'
import { readRow } from '../../db/core/readRows.ts'
import { writeInSlices } from '../../db/core/writeInSlices.ts'
import { syncedTable } from '../../db/model/allTables.ts'
import { rangesOf } from '../../db/model/outboxOwners.ts'
import { toServerRow } from '../../db/model/serverRow.ts'
import type { CareOutcome } from '../model/libraryCare.ts'
import { compareLibraries, type Difference } from './compareLibraries.ts'
import { fetchAgain, fetchLibrary, type Place, takeReadRevisions } from './fetchLibrary.ts'
import { writeGeneration } from './libraryGeneration.ts'
import { openUnreadableRows } from './readRevisions.ts'
import { visibleRows } from './rowScope.ts'
import { newestEntry, noteServerTime } from './serverTimes.ts'
import { noteArrivedSheets } from './sheets/downloadState.ts'
import type { CareNeeds, SyncCycle } from './syncCycle.ts'
import type { RemoteRow } from './syncServer.ts'
import { findWaitingRows } from './waitingRows.ts'
import { whenWhole } from './whenWhole.ts'
import { writeRemoteRow } from './writeRemoteRow.ts'

interface Step extends Place {
  readonly isGone: boolean
}

/**
 * Takes over the library that another device has repaired. All of it is fetched before anything changes here, then rows
 * that are new come before others go: at each moment this device has its old library or the new one. What was typed since
 * the safety copy stays, and is sent.
 */
export async function catchUp(needs: CareNeeds, cycle: SyncCycle): Promise<CareOutcome> {
  const { db, clock, log, safetyCopies } = needs
  const { userId, generation, signal } = cycle
  if (!cycle.keyring) return { failure: 'locked' }
  const fetched = await fetchLibrary(needs, cycle, safetyCopies.openBeside)
  if (!fetched) return { failure: 'overtaken' }

  cycle.report('keepingSafe', 0)
  const givenUp = await whenWhole(needs, cycle, () => newestEntry(db))
  let safetyCopy: string
  try {
    safetyCopy = await safetyCopies.keep('catchUp')
  } catch (error) {
    log.logEvent('library_repair', 'slave safety backup failed', error)
    fetched.close()
    return { failure: 'notKeptSafe' }
  }

  const differences = await compareLibraries(db, fetched.db, clock)
  const steps = stepsOf(db, fetched.db, differences, userId)
  const kept: Place[] = []
  const isWritten = await writeInSlices(
    needs,
    [undefined, ...steps, undefined],
    (step, index) => {
      if (step) takeStep(step)
      // What is left in the outbox from now on was typed since the safety copy.
      else if (index === 0) giveUpChanges(needs, userId, givenUp)
    },
    {
      cancelled: signal,
      onProgress: (written) => cycle.report('receiving', written, steps.length),
      atEnd: () => {
        takeReadRevisions(fetched.db, db, userId)
        fetchAgain(db, userId, kept)
        noteServerTime(db, userId, clock.now() + cycle.clockOffset)
        writeGeneration(db, userId, generation)
      },
    },
  )
  if (!isWritten) {
    fetched.close()
    signal.throwIfAborted()
  }
  fetched.discard()
  log.logEvent('library_repair', 'slave catch-up complete', undefined, { generation })
  return { failure: null, safetyCopy }

  function takeStep({ table, id, isGone }: Step): void {
    if (findWaitingRows(db, table, [id]).has(id)) kept.push({ table, id })
    else if (isGone) {
      forgetChangesOf(db, table, [id])
      db.write({ [table]: [id] }, `DELETE FROM "${table}" WHERE id = ?`, id)
    } else {
      const descriptor = syncedTable(table)!
      const stored = readRow(fetched!.db, descriptor, 'WHERE id = ?', id)
      if (!stored) return
      const row = toServerRow(descriptor, stored) as unknown as RemoteRow
      writeRemoteRow(needs, table, { row, isUnreadable: false, damaged: [] })
      if (table === 'songs') noteArrivedSheets(db, [id])
    }
  }
}

/** What is new comes first, the parents before their parts, and what goes comes last. */
function stepsOf(here: Db, there: Db, differences: readonly Difference[], userId: string): readonly Step[] {
  const news = differences.flatMap(({ table, differing, onlyThere }) =>
    [...differing, ...onlyThere].map((id): Step => ({ table, id, isGone: false })),
  )
  const gone = differences.flatMap(({ table, onlyHere }) => {
    // Closed with another key, the server has them all the same.
    const unreadable = openUnreadableRows(there, userId, table).rows
    const missing = onlyHere.filter((id) => !unreadable.has(id))
    return visibleRows(here, table, missing, userId).map((id): Step => ({ table, id, isGone: true }))
  })
  return [...news, ...gone.reverse()]
}

/** They stand in the safety copy. What another account has left here waits for that one. */
function giveUpChanges({ db }: CareNeeds, userId: string, newest: number): void {
  const ranges = rangesOf(updateOutboxOwnersLedger(db, userId), userId)
    .filter(({ from }) => from <= newest)
    .map(({ from, to }) => ({ from, to: Math.min(to ?? newest + 1, newest + 1) }))
  deleteUnsyncedInRanges(db, ranges)
  db.write(
    { sync_dead_letter: 'any' },
    "DELETE FROM sync_dead_letter WHERE reason NOT GLOB 'record belongs to another account*'",
  )
}
