import type { SyncChangeLog } from './tables/syncChangeLogs.ts'

/** An unsent change of some columns of one record. */
type FieldUpdate = Pick<SyncChangeLog, 'changedAt' | 'origin' | 'changedFields'>

interface CoalescingGroup<Entry> {
  /** Older entries that the carrier speaks for, oldest first. */
  readonly absorbed: readonly Entry[]
  /** The columns that any of them changed, sorted. */
  readonly fields: readonly string[]
  readonly carrier: Entry
}

const changedFields = (entry: FieldUpdate): string[] => JSON.parse(entry.changedFields ?? '[]')

/** Folds the updates of one record, oldest first, so that each column is sent once. */
export function planUpdateCoalescing<Entry extends FieldUpdate>(
  entries: readonly Entry[],
): CoalescingGroup<Entry>[] {
  const groups: { absorbed: Entry[]; fields: Set<string>; carrier: Entry }[] = []
  const seen = new Set<string>()
  for (const entry of entries.toReversed()) {
    const fields = changedFields(entry)
    const later = groups.at(-1)
    const saysMore = !later || fields.some((field) => !seen.has(field))
    const sameMoment = later?.carrier.changedAt === entry.changedAt && later.carrier.origin === entry.origin
    if (saysMore && !sameMoment) groups.push({ absorbed: [], fields: new Set(fields), carrier: entry })
    else {
      later!.absorbed.unshift(entry)
      for (const field of fields) later!.fields.add(field)
    }
    for (const field of fields) seen.add(field)
  }
  return groups.toReversed().map((group) => ({ ...group, fields: [...group.fields].sort() }))
}
