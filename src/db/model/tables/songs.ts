import { encrypted, integer, orNull, text, time, withDefault } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'

export const songs = defineSyncedTable('songs', 'account', {
  /** Moves with the text and its main facts; `updatedAt` moves with every change. */
  contentModifiedAt: orNull(time),
  title: encrypted(text),
  artist: encrypted(withDefault(text, '')),
  album: encrypted(orNull(text)),
  genreId: orNull(text),
  songKey: orNull(text),
  /** Beats per minute. */
  tempo: orNull(integer),
  capo: orNull(integer),
  /** Seconds. */
  playtime: orNull(integer),
  chordproText: encrypted(orNull(text)),
  rating: orNull(integer),
  archivedAt: orNull(time),
  notes: encrypted(orNull(text)),
  displaySettings: encrypted(orNull(text)),
  playbackSettings: encrypted(orNull(text)),
  transposeSteps: withDefault(integer, 0),
  /** "chordpro", or "sheet" for a song whose content is its attached sheet. */
  songContentKind: withDefault(text, 'chordpro'),
  attachmentJson: encrypted(orNull(text)),
  /** 1 red, 2 yellow, 3 green; anything else is none. */
  workflowStatus: orNull(integer),
})

export interface Song extends RowOf<typeof songs> {}
