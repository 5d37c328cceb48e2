import type { ErrorRecord } from './errorRecord.ts'
import type { FieldsPatch } from './fieldsPatch.ts'
import type { RowsPatch } from './rowsPatch.ts'
import type { Table } from './table.ts'

/** A path names a member of what the core offers: "setlists.reorderSetlist". */
export type Path = string

/** Arguments by their place: JSON would turn one that was left out of a list into `null`, which means to clear. */
export type Arguments = Readonly<Record<number, unknown>>

export type PageMessage =
  | { readonly type: 'call'; readonly id: number; readonly path: Path; readonly args: Arguments }
  | { readonly type: 'watch'; readonly id: number; readonly path: Path; readonly args: Arguments }
  | { readonly type: 'unwatch'; readonly id: number }
  /** The page has read a part of a list. The next one may come, and what was asked for meanwhile comes before it. */
  | { readonly type: 'taken'; readonly id: number }
  | { readonly type: 'answer'; readonly id: number; readonly answered: boolean; readonly answer?: unknown }
  | { readonly type: 'front' }

export type CoreMessage =
  | { readonly type: 'result'; readonly id: number; readonly result?: unknown }
  | { readonly type: 'failure'; readonly id: number; readonly error: ErrorRecord }
  | { readonly type: 'value'; readonly id: number; readonly value?: unknown }
  | { readonly type: 'table'; readonly id: number; readonly table: Table }
  /** Of a long list that is new to the page. All of it counts once "rows" has told what has changed since. */
  | {
      readonly type: 'part'
      readonly id: number
      readonly start: number
      readonly rows: Table | readonly unknown[]
    }
  | { readonly type: 'rows'; readonly id: number; readonly patch: RowsPatch }
  | { readonly type: 'fields'; readonly id: number; readonly patch: FieldsPatch }
  /** What changed in one moment: a list that speaks of the places of another must never be seen beside an older one. */
  | { readonly type: 'together'; readonly messages: readonly CoreMessage[] }
  | { readonly type: 'event'; readonly id: number; readonly serial: number; readonly value?: unknown }
  | { readonly type: 'ask'; readonly id: number; readonly kind: string; readonly question?: unknown }
  /** The core reads through the library before it opens it. */
  | { readonly type: 'checking' }
