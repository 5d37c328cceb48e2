import { computed, signal } from '@preact/signals-core'
import { Family } from '../../bridge/core/family.ts'
import { readRow } from '../../db/core/readRows.ts'
import { insertSyncedRow, updateSyncedRow } from '../../db/core/syncedRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { setlistPrintLayouts as table } from '../../db/model/tables/setlistPrintLayouts.ts'
import type { Clock, Release } from '../../platform/clock.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import { encodeBookLayoutPrefs, newBookLayoutPrefs, parseBookLayoutPrefs } from '../model/bookLayoutPrefs.ts'
import { type PrintExportOptions, parsePrintExportOptions } from '../model/printExportOptions.ts'

interface Needs extends SyncedWriteNeeds, Pick<Lifetime, 'onClose'> {
  readonly clock: Clock
  /** As JSON: what a setlist that was never printed begins with. */
  readonly printExportOptions: { peek(): string }
}

/** A layout that shows already and is not written yet. */
interface Pending {
  readonly layout: string
  /** Shared by all changes that go into one write. */
  readonly written: PromiseWithResolvers<void>
}

const quietTime = 250

/**
 * How each setlist is printed as a book. A change shows at once and is written when none has followed for a moment, so
 * that a slider writes one row.
 */
export function createBookLayouts(needs: Needs) {
  const { db, clock, printExportOptions, onClose } = needs
  const pending = signal<ReadonlyMap<string, Pending>>(new Map())
  const timers = new Map<string, Release>()

  const storedLayout = (setlistId: string): string => {
    const row = readRow(db, table, 'WHERE id = ? AND deleted_at IS NULL', setlistId)
    if (row) return encodeBookLayoutPrefs(parseBookLayoutPrefs(row.settingsJson))
    const options: PrintExportOptions = parsePrintExportOptions(printExportOptions.peek())
    return encodeBookLayoutPrefs(newBookLayoutPrefs(options))
  }

  const store = (id: string, settingsJson: string): void =>
    db.transaction(() => {
      if (readRow(db, table, 'WHERE id = ?', id)) {
        updateSyncedRow(needs, table, id, { settingsJson, deletedAt: null })
      } else insertSyncedRow(needs, table, { id, settingsJson })
    })

  const write = (id: string): void => {
    const waiting = pending.peek().get(id)
    if (!waiting) return
    timers.get(id)?.()
    try {
      store(id, waiting.layout)
      waiting.written.resolve()
    } catch (error) {
      waiting.written.reject(error)
    }
    pending.value = new Map(
      pending
        .peek()
        .entries()
        .filter(([key]) => key !== id),
    )
  }
  onClose(() => [...pending.peek().keys()].forEach(write))

  return {
    /** As JSON. */
    setlistBookLayout: new Family((setlistId: string) => {
      const stored = db.live([table.name], () => storedLayout(setlistId))
      return computed(() => pending.value.get(setlistId)?.layout ?? stored.value)
    }),

    /** Ends when the layout is stored. When that fails, the one before is back. */
    setBookLayout: (setlistId: string, layout: string): Promise<void> => {
      const written = pending.peek().get(setlistId)?.written ?? Promise.withResolvers<void>()
      pending.value = new Map([...pending.peek(), [setlistId, { layout, written }]])
      timers.get(setlistId)?.()
      timers.set(
        setlistId,
        clock.after(quietTime, () => write(setlistId)),
      )
      return written.promise
    },
  }
}
