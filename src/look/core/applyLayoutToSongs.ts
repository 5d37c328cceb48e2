import { readRows } from '../../db/core/readRows.ts'
import { writeInSlices } from '../../db/core/writeInSlices.ts'
import { updateRow } from '../../db/core/writeRows.ts'
import { recordChangeLogEntry } from '../../db/core/writeRowWithChangeLog.ts'
import type { DisplayLayout } from '../../db/model/tables/displayLayouts.ts'
import { songs as table } from '../../db/model/tables/songs.ts'
import { unixSeconds } from '../../db/model/unixSeconds.ts'
import { parseSongDisplayStyle } from '../../song/model/parseSongDisplayStyle.ts'
import { encodeSongStyleJson } from '../../song/model/songDisplayStyle.ts'
import { applyDisplayStyleKeepingSongKeys } from '../../viewer/model/applyDisplayStyleKeepingSongKeys.ts'
import { ownSongStyle } from '../../viewer/model/shownSongStyle.ts'
import type { LayoutNeeds } from './displayLayouts.ts'

/** Gives many songs the look of a layout: all of them or none, with one entry for the server. */
export async function applyLayoutToSongs(
  needs: LayoutNeeds,
  wanted: readonly string[],
  layout: Pick<DisplayLayout, 'settingsJson'>,
  defaultDisplayStyle: string | null,
): Promise<void> {
  const { db, uiPreferences } = needs
  const songs = readRows(
    db,
    table,
    'WHERE deleted_at IS NULL AND id IN (SELECT value FROM json_each(?))',
    JSON.stringify(wanted),
  )
  if (songs.length === 0) return
  const style = parseSongDisplayStyle(layout.settingsJson)
  const updatedAt = unixSeconds(needs.clock)
  const preferences = uiPreferences.peek()
  const ids = songs.map(({ id }) => id)

  await writeInSlices(
    needs,
    songs,
    (song) => {
      const own = ownSongStyle({ song, defaultDisplayStyle, preferences })
      const displaySettings = encodeSongStyleJson(applyDisplayStyleKeepingSongKeys(style, own))
      updateRow(db, table, song.id, { displaySettings, updatedAt, syncStatus: 'pending' })
    },
    {
      atEnd: () =>
        recordChangeLogEntry(needs, {
          ...{ table: 'songs', recordId: '__bulk__', operation: 'bulk_apply_display_settings_by_ids' },
          payload: { ids, count: ids.length },
          changedFields: ['display_settings'],
        }),
    },
  )
}
