/*
 * Keeps named print options as synced rows in the database, and the layout last chosen for each
 * kind in the preferences store. Saving looks for a row of the same kind and name and updates it,
 * or else inserts one. The active layout is a copy of name and options held in a signal, so saving
 * or deleting a row leaves it as it was. That signal is filled from the store once, at creation,
 * and afterwards changes only through the functions returned here.
 */
import { type ReadonlySignal, signal } from '@preact/signals-core'
import { readRows } from '../../db/core/readRows.ts'
import { deleteSyncedRow, insertSyncedRow, updateSyncedRow } from '../../db/core/syncedRows.ts'
import type { SyncedWriteNeeds } from '../../db/core/writeRowWithChangeLog.ts'
import { printLayouts as table } from '../../db/model/tables/printLayouts.ts'
import { layoutName } from '../../look/model/layoutName.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import { encodeJson } from '../../state/model/json.ts'
import { encodePrintExportOptions, parsePrintExportOptions } from '../model/printExportOptions.ts'
import {
  type PrintLayoutKind,
  parsePrintLayoutSettings,
  printLayoutKinds,
  printLayoutSettingsToJson,
  withPrintOptions,
} from '../model/printLayout.ts'

type Needs = SyncedWriteNeeds & { readonly store: PreferencesStore }

/** Options as JSON under the name that the musician gave them. */
interface NamedPrintOptions {
  readonly name: string
  readonly options: string
}

export interface SavedPrintLayout extends NamedPrintOptions {
  readonly id: string
  readonly kind: PrintLayoutKind
}

/** Print options that musicians keep under a name, and the layout that each kind was printed with last. */
export function createPrintLayouts(needs: Needs) {
  const { db, random, store } = needs
  // Deleted rows stay in the table and are skipped. The oldest comes first, and rowid settles the
  // order of rows created at the same time.
  const readLayouts = () =>
    readRows(db, table, 'WHERE deleted_at IS NULL ORDER BY created_at, rowid').map((row) => ({
      ...row,
      parsed: parsePrintLayoutSettings(row.settingsJson),
    }))

  // Both keys begin with the prefix that the options store clears on a reset; with another one, an
  // active layout would come back at the next start.
  const nameKey = (kind: PrintLayoutKind) => `print_activeLayout_name_${kind}`
  const settingsKey = (kind: PrintLayoutKind) => `print_activeLayout_settings_${kind}`
  // Name and options count only as a pair: if either is not a string, no layout is active. Parsing
  // and encoding again brings stored options into the form that the rest of this code hands out.
  const loadActive = (kind: PrintLayoutKind): NamedPrintOptions | null => {
    const [name, settings] = [store.get(nameKey(kind)), store.get(settingsKey(kind))]
    if (typeof name !== 'string' || typeof settings !== 'string') return null
    return { name, options: encodePrintExportOptions(parsePrintExportOptions(settings)) }
  }
  const active = signal(
    Object.fromEntries(printLayoutKinds.map((kind) => [kind, loadActive(kind)])) as Readonly<
      Record<PrintLayoutKind, NamedPrintOptions | null>
    >,
  )

  return {
    /** For when the store has been emptied. */
    forgetActivePrintLayouts: (): void => {
      // Clears the signal alone; the stored keys are left to the caller.
      active.value = { song: null, setlist: null }
    },

    printLayouts: db.live([table.name], () =>
      readLayouts().map(({ id, name, parsed }): SavedPrintLayout => {
        // The kind is part of the settings JSON and not a column, hence the parsing of each row.
        return { id, name, kind: parsed.kind, options: encodePrintExportOptions(parsed.settings) }
      }),
    ),

    /** A layout of the same kind and name is written over. Returns the name that was kept; it has 30 letters at most. */
    savePrintLayout: (kind: PrintLayoutKind, text: string, options: string): string => {
      const name = layoutName(text)
      // A text that leaves no name saves nothing, and the caller can tell by the empty result.
      if (name === '') return name
      // Search and write share one transaction, so that no other write can come between them and
      // leave two layouts of one name.
      db.transaction(() => {
        // Case is ignored: saving "Gig" as a song layout updates the song layout "gig", which
        // keeps its id and takes the new spelling. A setlist layout called "gig" is left alone.
        const existing = readLayouts().find(
          (layout) => layout.parsed.kind === kind && layout.name.toLowerCase() === name.toLowerCase(),
        )
        const parsed = withPrintOptions(
          existing?.parsed ?? parsePrintLayoutSettings('{}'),
          kind,
          parsePrintExportOptions(options),
        )
        const settingsJson = encodeJson(printLayoutSettingsToJson(parsed))
        if (existing) updateSyncedRow(needs, table, existing.id, { name, settingsJson })
        else insertSyncedRow(needs, table, { id: random.uuid(), name, settingsJson })
      })
      return name
    },

    deletePrintLayout: (id: string): void => void deleteSyncedRow(needs, table, id),

    /** The layout that was chosen last, with the options as they were then. */
    activePrintLayouts: active as ReadonlySignal<typeof active.value>,

    setActivePrintLayout: async (kind: PrintLayoutKind, layout: NamedPrintOptions | null): Promise<void> => {
      // The signal changes before the store is written, so readers see the choice at once; the
      // other kind keeps its layout. With null, both keys are set to undefined.
      active.value = { ...active.peek(), [kind]: layout }
      await Promise.all([
        store.set(nameKey(kind), layout?.name),
        store.set(settingsKey(kind), layout?.options),
      ])
    },
  }
}
