import { batch, type Signal, signal } from '@preact/signals-core'

/** What a write touched: for each table the ids of its rows, or "any" where they are not known. */
export type Changes = Readonly<Record<string, readonly string[] | 'any'>>

interface Step {
  readonly version: number
  readonly ids: readonly string[] | 'any'
}

// Beyond this many steps a list that slept is cheaper to read anew.
const keptSteps = 200

interface Table {
  readonly version: Signal<number>
  readonly steps: Step[]
}

/** Remembers which rows changed lately, so that a live list reads only those. */
export function createTableChanges() {
  const tables = new Map<string, Table>()

  const tableOf = (name: string): Table => {
    let table = tables.get(name)
    if (!table) {
      table = { version: signal(0), steps: [] }
      tables.set(name, table)
    }
    return table
  }

  return {
    /** Reading this inside a computed value computes it again after the next change of the table. */
    versionOf: (name: string): number => tableOf(name).version.value,

    peekVersionOf: (name: string): number => tableOf(name).version.peek(),

    publish: (changes: Changes): void =>
      batch(() => {
        for (const [name, ids] of Object.entries(changes)) {
          const table = tableOf(name)
          const version = table.version.peek() + 1
          table.steps.push({ version, ids })
          if (table.steps.length > keptSteps) table.steps.shift()
          table.version.value = version
        }
      }),

    /** The ids that changed after that version, or "any" when that can't be told. */
    since: (name: string, version: number): ReadonlySet<string> | 'any' => {
      const { steps, version: current } = tableOf(name)
      const missed = current.peek() - version
      if (missed > steps.length) return 'any'
      const ids = new Set<string>()
      for (const step of steps.slice(steps.length - missed)) {
        if (step.ids === 'any') return 'any'
        for (const id of step.ids) ids.add(id)
      }
      return ids
    },
  }
}

export type TableChanges = ReturnType<typeof createTableChanges>

export function mergeChanges(into: Record<string, string[] | 'any'>, changes: Changes): void {
  for (const [table, ids] of Object.entries(changes)) {
    const known = into[table]
    if (ids === 'any' || known === 'any') into[table] = 'any'
    else if (known) known.push(...ids)
    else into[table] = [...ids]
  }
}
