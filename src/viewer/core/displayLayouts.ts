import type { Db } from '../../db/core/db.ts'
import { readRow, readRows } from '../../db/core/readRows.ts'
import { displayLayouts as table } from '../../db/model/tables/displayLayouts.ts'

/** The row that holds the look of songs without one of their own. It is no layout to choose. */
const defaultLayoutId = '__default__'

/** The looks that a musician has saved, as JSON. */
export function createDisplayLayouts({ db }: { readonly db: Db }) {
  return {
    displayLayouts: db.live([table.name], () =>
      readRows(
        db,
        table,
        'WHERE deleted_at IS NULL AND id IS NOT ? ORDER BY created_at',
        defaultLayoutId,
      ).map(({ id, name, settingsJson }) => ({ id, name, settingsJson })),
    ),

    /** Null when the musician has saved none. */
    defaultDisplayStyle: db.live(
      [table.name],
      () => readRow(db, table, 'WHERE id = ?', defaultLayoutId)?.settingsJson ?? null,
    ),
  }
}
