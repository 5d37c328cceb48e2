/** Songs on their way into a setlist. */
export interface DraggedSongs {
  readonly songIds: readonly string[]
}

/** An entry on its way to another place, or out of its setlist. */
export interface DraggedEntry {
  readonly entryId: string
  readonly setlistId: string
}

const has = (payload: unknown, name: string) =>
  typeof payload === 'object' && payload !== null && name in payload

export const isDraggedSongs = (payload: unknown): payload is DraggedSongs => has(payload, 'songIds')

export const isDraggedEntry = (payload: unknown): payload is DraggedEntry => has(payload, 'entryId')
