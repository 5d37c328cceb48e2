import { readRow, readRows } from '../../db/core/readRows.ts'
import { deleteSyncedRow, insertSyncedRow, updateSyncedRow } from '../../db/core/syncedRows.ts'
import { updateRow, upsertRow } from '../../db/core/writeRows.ts'
import { type SyncedWriteNeeds, writeRowWithChangeLog } from '../../db/core/writeRowWithChangeLog.ts'
import { toServerRow } from '../../db/model/serverRow.ts'
import { displayLayouts as table } from '../../db/model/tables/displayLayouts.ts'
import { unixSeconds } from '../../db/model/unixSeconds.ts'
import { parseSongDisplayStyle } from '../../song/model/parseSongDisplayStyle.ts'
import { encodeSongStyleJson } from '../../song/model/songDisplayStyle.ts'
import { findLayoutByName, layoutName } from '../model/layoutName.ts'
import { layoutStyleWithoutSongKeys } from '../model/layoutStyleWithoutSongKeys.ts'

export type DisplayLayouts = ReturnType<typeof createDisplayLayouts>

/** The row that holds the look of songs without one of their own. It is no layout to choose, and stays on this device. */
const defaultLayoutId = '__default__'

/** The looks that a musician has saved. Looks come and go as JSON. */
export function createDisplayLayouts(needs: SyncedWriteNeeds) {
  const { db, clock, random } = needs
  const readLayouts = () =>
    readRows(
      db,
      table,
      'WHERE deleted_at IS NULL AND id IS NOT ? ORDER BY created_at, rowid',
      defaultLayoutId,
    )
  const readDefaultStyle = () => readRow(db, table, 'WHERE id = ?', defaultLayoutId)?.settingsJson ?? null

  // Other changes leave the time alone, and say nothing of it to other devices.
  const moveInTime = (recordId: string, createdAt: number) => {
    const payload = { id: recordId, ...toServerRow(table, { createdAt }) }
    const entry = {
      table: table.name,
      recordId,
      operation: 'update',
      payload,
      changedFields: ['created_at'],
    } as const
    writeRowWithChangeLog(needs, entry, () =>
      updateRow(db, table, recordId, { createdAt, updatedAt: unixSeconds(clock), syncStatus: 'pending' }),
    )
  }

  return {
    displayLayouts: db.live([table.name], () =>
      readLayouts().map(({ id, name, settingsJson }) => ({ id, name, settingsJson })),
    ),

    /** Null when the musician has saved none. */
    defaultDisplayStyle: db.live([table.name], readDefaultStyle),

    saveDefaultLayout: (style: string): void => {
      const settingsJson = encodeSongStyleJson(
        layoutStyleWithoutSongKeys(parseSongDisplayStyle(style), false),
      )
      const updatedAt = unixSeconds(clock)
      upsertRow(db, table, { id: defaultLayoutId, name: 'Default', settingsJson, updatedAt })
    },

    /** Songs without a look of their own have the one that the app came with. */
    resetDefaultLayout: (): void => {
      db.write({ [table.name]: [defaultLayoutId] }, `DELETE FROM ${table.name} WHERE id = ?`, defaultLayoutId)
    },

    /** Replaces the layout that has the name. Without a name it does nothing. */
    saveDisplayLayout: (text: string, style: string, includesMusical: boolean): void => {
      const name = layoutName(text)
      if (name === '') return
      const settingsJson = encodeSongStyleJson(
        layoutStyleWithoutSongKeys(parseSongDisplayStyle(style), includesMusical),
      )
      db.transaction(() => {
        const existing = findLayoutByName(readLayouts(), name)
        if (existing) updateSyncedRow(needs, table, existing.id, { name, settingsJson })
        else insertSyncedRow(needs, table, { id: random.uuid(), name, settingsJson })
      })
    },

    /** Does nothing when another layout has the name. */
    renameDisplayLayout: (id: string, text: string): void => {
      const name = layoutName(text)
      db.transaction(() => {
        const layouts = readLayouts()
        const layout = layouts.find((layout) => layout.id === id)
        const others = layouts.filter((other) => other !== layout)
        if (name === '' || !layout || layout.name === name || findLayoutByName(others, name)) return
        updateSyncedRow(needs, table, id, { name })
      })
    },

    /** The order lies in the times at which the layouts were made: they are dealt out anew. */
    reorderDisplayLayouts: (order: readonly string[]): void =>
      db.transaction(() => {
        const layouts = readLayouts().filter(({ id }) => order.includes(id))
        const times = layouts.map(({ createdAt }) => createdAt)
        // Layouts of the same second would stay where they are.
        times.forEach((time, index) => {
          if (index > 0) times[index] = Math.max(time, times[index - 1]! + 1)
        })
        const sorted = layouts.toSorted((a, b) => order.indexOf(a.id) - order.indexOf(b.id))
        sorted.forEach(({ id, createdAt }, index) => {
          if (createdAt !== times[index]) moveInTime(id, times[index]!)
        })
      }),

    deleteDisplayLayout: (id: string): void => void deleteSyncedRow(needs, table, id),
  }
}
