/*
 * Keeps the field and direction by which one list is sorted, in a signal for whoever shows the
 * list and in the preferences store for the next start. Creation reads the stored directions into
 * a map, which then decides the direction whenever a field is chosen. A change sets the signal
 * first and writes afterwards, so readers of the signal do not wait for the store.
 */
import { type ReadonlySignal, signal } from '@preact/signals-core'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'

export interface SortSetting<Field> {
  readonly field: Field
  readonly ascending: boolean
}

interface Needs<Field extends string> {
  readonly store: PreferencesStore
  /** The name of the list in the store. */
  readonly list: string
  readonly fields: readonly Field[]
  /** The fields that start descending. */
  readonly newestFirst: readonly Field[]
  readonly neverStored?: Field
}

/** The order of one list. Each field remembers its direction, so that coming back to it finds the list as it was. */
export function createSortOrder<Field extends string>(needs: Needs<Field>) {
  const { store, list, fields, newestFirst, neverStored } = needs
  // Every list can be sorted by title.
  const title = 'title' as Field
  const fieldKey = `${list}_sort_field`
  const ascendingKey = `${list}_sort_ascending`
  const directionKey = (field: string) => `${ascendingKey}_${field}`
  const directions = new Map<string, boolean>()

  const remember = (field: string, ascending: unknown) => {
    if (typeof ascending === 'boolean') directions.set(field, ascending)
  }
  const load = () => {
    for (const field of fields) remember(field, store.get(directionKey(field)))
    const stored = fields.find((field) => field === store.get(fieldKey))
    // A store that has only the direction of the whole list gives it to the stored field: artist
    // with false starts descending. A direction of the field's own wins.
    if (stored && !directions.has(stored)) remember(stored, store.get(ascendingKey))
    return stored ?? title
  }
  const settingOf = (field: Field): SortSetting<Field> => ({
    field,
    ascending: directions.get(field) ?? !newestFirst.includes(field),
  })

  // load has to run first, since it fills the map that settingOf reads.
  const sortOrder = signal(settingOf(load()))

  const saveSortOrder = async (setting: SortSetting<Field>): Promise<void> => {
    const { field, ascending } = setting
    sortOrder.value = setting
    // The signal has changed already, so this order holds until the next start, which finds the
    // field stored before it.
    if (field === neverStored) return
    await Promise.all([
      store.set(fieldKey, field),
      store.set(ascendingKey, ascending),
      store.set(directionKey(field), ascending),
    ])
  }

  return {
    sortOrder: sortOrder as ReadonlySignal<SortSetting<Field>>,

    setSortField: async (field: Field): Promise<void> => {
      if (field !== sortOrder.peek().field) await saveSortOrder(settingOf(field))
    },

    flipSortDirection: (): Promise<void> => {
      const { field, ascending } = sortOrder.peek()
      directions.set(field, !ascending)
      return saveSortOrder(settingOf(field))
    },

    /** By title, as on a new device. */
    resetSortOrder: async (): Promise<void> => {
      // Cleared before settingOf, which would otherwise give title its remembered direction.
      directions.clear()
      sortOrder.value = settingOf(title)
      const keys = [fieldKey, ascendingKey, ...fields.map(directionKey)]
      await Promise.all(keys.map((key) => store.set(key, undefined)))
    },
  }
}
