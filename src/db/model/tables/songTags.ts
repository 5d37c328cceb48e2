import { text } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'

export const songTags = defineSyncedTable('song_tags', 'library', { songId: text, tagId: text })

export interface SongTag extends RowOf<typeof songTags> {}
