/*
 * Reads the tags of songs, changes them, and can take back a change made to many songs. The lists
 * are live queries that leave out deleted rows and sort by name to suit the app's messages. Giving
 * and taking tags is spelled out as pairs of song and tag and goes through one path, which reports
 * the pairs it really changed. Run again with the opposite flag, those pairs are the undo.
 * Deleting a tag also unlinks its songs, but keeps no undo.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import { Family } from '../../bridge/core/family.ts'
import { deleteSyncedRow } from '../../db/core/syncedRows.ts'
import { writeInSlices } from '../../db/core/writeInSlices.ts'
import { tags } from '../../db/model/tables/tags.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { orderBy } from '../../l10n/model/textOrder.ts'
import type { ManySongsNeeds } from '../../song/core/changeManySongs.ts'
import { parseTagNames } from '../model/tagNames.ts'
import { findOrCreateTag, linkSongTag, linksOfTag, type TagLinks, unlinkSongTag } from './tagRows.ts'
import type { UndoSteps } from './undoSteps.ts'

interface Needs extends ManySongsNeeds, Pick<UndoSteps, 'keepUndo'> {
  readonly appMessages: ReadonlySignal<Messages>
}

interface Pair {
  readonly songId: string
  readonly tagId: string
}

export function createTags(needs: Needs) {
  const { db, appMessages, keepUndo } = needs

  /** Returns the pairs that it changed. */
  const setTags = async (pairs: readonly Pair[], isTagged: boolean): Promise<readonly Pair[]> => {
    // Holds only the pairs that needed a write. When 3 songs get a tag that one of them has
    // already, 2 pairs stand here, and the undo leaves the third song its tag.
    const changed: Pair[] = []
    const links = new Map<string, ReadonlyMap<string, TagLinks>>()
    await writeInSlices(needs, pairs, (pair) => {
      const { songId, tagId } = pair
      // Read with its first song, when no earlier long write can change them any more.
      const ofTag = links.get(tagId) ?? linksOfTag(db, tagId)
      // Spares a query for each pair: 2 tags on 500 songs take 2 queries, not 1000. The map lives
      // for one call, so an undo reads the links afresh.
      links.set(tagId, ofTag)
      // Undefined when the song has no link to the tag, not even a deleted one. Linking then
      // inserts a row, and unlinking does nothing.
      const ofSong = ofTag.get(songId)
      const isChanged = isTagged ? linkSongTag(needs, songId, tagId, ofSong) : unlinkSongTag(needs, ofSong)
      if (isChanged) changed.push(pair)
    })
    return changed
  }

  return {
    tags: db.live(['tags'], () =>
      db
        .all<{ id: string; name: string; color: string | null }>(
          'SELECT id, name, color FROM tags WHERE deleted_at IS NULL ORDER BY id',
        )
        .sort(orderBy('name', appMessages.value)),
    ),

    tagsOfSong: new Family((songId: string) =>
      db.live(['tags', 'song_tags'], () =>
        db
          .all<{ id: string; name: string; color: string | null }>(
            `SELECT id, name, color FROM tags WHERE deleted_at IS NULL AND id IN
               (SELECT tag_id FROM song_tags WHERE song_id = ? AND deleted_at IS NULL)`,
            songId,
          )
          .sort(orderBy('name', appMessages.value)),
      ),
    ),

    /** How many of the songs have each tag. */
    countTags: (songIds: readonly string[]): Readonly<Record<string, number>> =>
      Object.fromEntries(
        db
          .all<{ tagId: string; count: number }>(
            `SELECT tag_id AS tagId, count(DISTINCT song_id) AS count FROM song_tags
             WHERE deleted_at IS NULL AND song_id IN (SELECT value FROM json_each(?)) GROUP BY tag_id`,
            JSON.stringify(songIds),
          )
          .map(({ tagId, count }) => [tagId, count]),
      ),

    /** Gives the songs these tags, or takes them away. Returns the name of the step that takes this back. */
    tagSongs: async (
      songIds: readonly string[],
      tagIds: readonly string[],
      isTagged: boolean,
    ): Promise<string> => {
      const pairs = tagIds.flatMap((tagId) => songIds.map((songId) => ({ songId, tagId })))
      const changed = await setTags(pairs, isTagged)
      // A step is kept even when nothing changed, so the caller gets a name in any case; taking
      // that step back touches no link.
      return keepUndo(() => setTags(changed, !isTagged))
    },

    /** Several names stand apart by commas. Tags that are missing are made. */
    createTags: (text: string): readonly { readonly id: string; readonly name: string }[] =>
      db.transaction(() => parseTagNames(text).map((name) => ({ id: findOrCreateTag(needs, name), name }))),

    /** It goes from every song. */
    deleteTag: async (id: string): Promise<void> => {
      const links = [...linksOfTag(db, id).values()]
      // The tag's own row goes at the end, after its links, so a failure before that leaves a tag
      // that can be deleted again. Songs with only deleted links pass through unchanged.
      await writeInSlices(needs, links, (ofSong) => unlinkSongTag(needs, ofSong), {
        atEnd: () => deleteSyncedRow(needs, tags, id),
      })
    },
  }
}
