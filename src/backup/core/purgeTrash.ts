import { isPlayedByBand } from '../../library/model/isPlayedByBand.ts'
import type { SqliteConnection } from '../../platform/sqlite.ts'

/** Removes the songs of the trash from a library that nobody has open. */
export function purgeTrash(library: SqliteConnection): void {
  const trash = '(SELECT id FROM songs WHERE deleted_at IS NOT NULL)'
  library.exec(`
    BEGIN;
    DELETE FROM setlist_songs WHERE song_id IN ${trash} AND NOT (${isPlayedByBand});
    DELETE FROM song_tags WHERE song_id IN ${trash};
    DELETE FROM songs WHERE deleted_at IS NOT NULL;
    COMMIT;
    VACUUM`)
}
