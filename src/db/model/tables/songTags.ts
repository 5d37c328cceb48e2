/*
 * Joins songs and tags, many to many. The references go by column name (`song_id`), not by field
 * name (`songId`).
 */
import { text } from '../columns.ts'
import { defineSyncedTable } from '../defineSyncedTable.ts'
import type { RowOf } from '../defineTable.ts'

export const songTags = defineSyncedTable(
  'song_tags',
  'library',
  { songId: text, tagId: text },
  {
    references: [
      { column: 'song_id', parent: 'songs' },
      { column: 'tag_id', parent: 'tags' },
    ],
  },
)

export interface SongTag extends RowOf<typeof songTags> {}
