import { payloadWith } from '../../ui/page/drag/payloadWith.ts'

/** Songs on their way into a setlist. */
export interface DraggedSongs {
  readonly songIds: readonly string[]
}

/** An entry on its way to another place, or out of its setlist. */
export interface DraggedEntry {
  readonly entryId: string
  readonly setlistId: string
}

export const isDraggedSongs = payloadWith<DraggedSongs>('songIds')
export const isDraggedEntry = payloadWith<DraggedEntry>('entryId')
