/*
 * Carries out one answer for a list of items: leave them, delete them here, or send them. Sending
 * first takes the rows over for the user. It then syncs at once or, where the device may not send,
 * clears their outbox entries and has them searched for again later. The count that comes back for
 * sent items is read from the rows after the sync.
 */
import { forgetChangesOf } from '../../db/core/outbox.ts'
import { inTurns } from '../../db/core/serveOthers.ts'
import { errorLogFields } from '../../log/model/errorKind.ts'
import { removeSheetAttachment } from '../../sheet/core/storeSheetAttachment.ts'
import type { LeftChoice, LeftItem, LeftItems, LeftOutcome } from '../model/libraryCare.ts'
import type { SyncFailure } from '../model/syncStatus.ts'
import { noteAsked } from './findLeftItems.ts'
import { removeForGood } from './removeForGood.ts'
import { searchStrandedAgain } from './requeueStrandedRows.ts'
import type { SyncNeeds } from './syncCycle.ts'
import { forgetOtherCursors, takeForeignItems, takeItems } from './takeOverItems.ts'

interface Answer {
  readonly userId: string
  readonly asked: LeftItems
  readonly choice: LeftChoice
  /** A device that only receives keeps them for the day on which it sends. */
  readonly sends: boolean
  /**
   * Called only when items are to be sent and may be. Its failure is returned next to the count.
   */
  readonly sync: () => Promise<SyncFailure | null>
}

/** Does what a musician has decided about what is only on this device. */
export async function settleItems(
  needs: SyncNeeds,
  { userId, asked, choice, sends, sync }: Answer,
): Promise<LeftOutcome> {
  const { db, log } = needs
  const { reason, items } = asked
  // Comes before the choice is looked at, so that "leave" is noted as well.
  noteAsked(db, userId, asked)
  if (choice === 'leave') return { done: 0, failure: null }
  if (choice === 'delete') {
    await deleteItems(needs, userId, items)
    if (reason === 'otherAccount') forgetOtherCursors(db, userId)
    log.logEvent('reconcile', 'deleted stranded rows locally', undefined, { count: items.length })
    return { done: items.length, failure: null }
  }

  // Closed once more, they could never be read again.
  const readable = items.filter(({ title }) => title !== null)
  // From here on only the returned list is valid: rows of another account can come back under new
  // ids, which the asked items do not know.
  const take = reason === 'otherAccount' ? takeForeignItems : takeItems
  const taken = await take(needs, userId, readable)
  log.logEvent('reconcile', 'pushing stranded rows to server', undefined, { count: taken.length })
  if (!sends) {
    // What waits in the outbox would be taken back by the next sync.
    db.transaction(() => {
      for (const { table, id } of taken) forgetChangesOf(db, table, [id])
    })
    searchStrandedAgain(db)
    return { done: 0, failure: null }
  }
  const failure = await sync()
  // Counted row by row, since a sync can fail halfway: of three rows taken with two marked as
  // synced, the result is 2 together with the failure.
  const arrived = taken.filter(({ table, id }) =>
    db.get(`SELECT 1 FROM "${table}" WHERE id = ? AND sync_status = 'synced'`, id),
  )
  return { done: arrived.length, failure }
}

async function deleteItems(needs: SyncNeeds, userId: string, items: readonly LeftItem[]): Promise<void> {
  const { db, clock, log } = needs
  for await (const { table, id } of inTurns(clock, items)) {
    // Each item has its own transaction, so an error later on leaves the earlier ones deleted. The
    // file goes only after the row, and a failure there is logged without stopping the rest.
    db.transaction(() => removeForGood(db, userId, table, id))
    if (table === 'songs')
      await removeSheetAttachment(needs, id).catch((error) =>
        log.logBasic('reconcile', 'sheet not removed', errorLogFields(error)),
      )
  }
}
