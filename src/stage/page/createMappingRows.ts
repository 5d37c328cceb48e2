import { computed, type ReadonlySignal } from '@preact/signals-core'
import type { PagePreferences } from '../../state/page/pagePreferences.ts'
import { changeRow, isObject, moveRow, removeRow, type StoredRow } from '../model/storedRows.ts'

type Needs = Pick<PagePreferences, 'preference' | 'changePreferences'>

/** The rows of one kind of control, and how a musician edits them. What this build cannot read stays as it is. */
export interface MappingRows<Mapping> {
  readonly rows: ReadonlySignal<readonly Mapping[]>
  add(row: StoredRow): void
  /** An undefined value takes its field out. */
  change(id: string, change: StoredRow): void
  duplicate(id: string): void
  remove(id: string): void
  /** To a place in the list that it is shown in. */
  move(list: readonly string[], id: string, to: number): void
}

const kinds = { footswitchRows: 'fs_', midiRows: 'm_', oscRows: 'o_' } as const

export function createMappingRows<Mapping>(
  { preference, changePreferences }: Needs,
  kind: keyof typeof kinds,
  parse: (row: unknown) => Mapping | undefined,
): MappingRows<Mapping> {
  const stored = preference(kind)
  const store = (rows: readonly unknown[]) => void changePreferences({ [kind]: rows })
  let latest = 0
  /** In microseconds, as all builds name them; two in one moment differ all the same. */
  const newId = () => {
    latest = Math.max(Date.now() * 1000, latest + 1)
    return `${kinds[kind]}${latest}`
  }
  return {
    rows: computed(() => stored.value.flatMap((row) => parse(row) ?? [])),
    add: (row) => store([...stored.peek(), { id: newId(), ...row }]),
    change: (id, change) => store(changeRow(stored.peek(), id, change)),
    duplicate: (id) => {
      const row = stored.peek().find((row) => isObject(row) && row.id === id)
      store([...stored.peek(), { ...(row as StoredRow), id: newId() }])
    },
    remove: (id) => store(removeRow(stored.peek(), id)),
    move: (list, id, to) => store(moveRow(stored.peek(), list, id, to)),
  }
}
