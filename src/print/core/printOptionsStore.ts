import { computed, signal } from '@preact/signals-core'
import type { PreferencesStore, PreferenceValue } from '../../platform/preferencesStore.ts'
import type { JsonValue } from '../../state/model/json.ts'
import { defaultPaperSizeForLocale } from '../model/pageFormat.ts'
import {
  copyPrintExportOptions,
  defaultPrintOptions,
  encodePrintExportOptions,
  type PrintExportOptions,
  paperSizes,
  parsePrintExportOptions,
  printExportOptionsFromJson,
  printExportOptionsToJson,
} from '../model/printExportOptions.ts'

interface Needs {
  readonly store: PreferencesStore
  /** The language and country of this device. */
  readonly locale: string
}

const prefix = 'print_'

/** These hold until the app ends; saved layouts carry them. */
const neverStored: ReadonlySet<string> = new Set([
  'columnCount',
  'scale',
  'chordDiagramScale',
  'chordChartScale',
  'chartScaleV',
  'printLandscape',
  'coverTitle',
  'coverSubtitle',
])
const storedNames = [...printExportOptionsToJson(defaultPrintOptions).keys()].filter(
  (name) => !neverStored.has(name),
)

/** The options that everything printed begins with. They cross to the page as JSON. */
export function createPrintOptions({ store, locale }: Needs) {
  const fresh = copyPrintExportOptions(defaultPrintOptions, { paperSize: defaultPaperSizeForLocale(locale) })
  const options = signal(loadOptions(store, fresh))

  return {
    printExportOptions: computed(() => encodePrintExportOptions(options.value)),

    setPrintExportOptions: async (json: string): Promise<void> => {
      const before = printExportOptionsToJson(options.peek())
      options.value = parsePrintExportOptions(json)
      const after = printExportOptionsToJson(options.peek())
      const changed = storedNames.filter((name) => after.get(name) !== before.get(name))
      await Promise.all(changed.map((name) => store.set(prefix + name, after.get(name) as PreferenceValue)))
    },

    /** Also forgets which saved layouts were in use. */
    resetPrintPreferences: async (): Promise<void> => {
      options.value = fresh
      const keys = store.keys().filter((key) => key.startsWith(prefix))
      await Promise.all(keys.map((key) => store.set(key, undefined)))
    },
  }
}

function loadOptions(store: PreferencesStore, fresh: PrintExportOptions): PrintExportOptions {
  const stored = storedNames.flatMap((name): [string, JsonValue][] => {
    const value = store.get(prefix + name)
    return value === undefined ? [] : [[name, value as JsonValue]]
  })
  // A stored value that is none is not worth keeping here: no other build writes these keys.
  const read = { ...printExportOptionsFromJson(new Map(stored)), preservedJsonFields: new Map() }
  const hasPaper = paperSizes[Number(store.get('print_paperSize'))] !== undefined
  return hasPaper ? read : copyPrintExportOptions(read, { paperSize: fresh.paperSize })
}
