/*
 * Gathers the content of a run sheet as plain data: a row for each entry whose song can be found,
 * and what belongs to the setlist as a whole. Sticky notes are read and grouped before the songs,
 * so that each entry picks its own by id and the group under null is left for the sheet. Signals
 * are read with peek, which makes the result a snapshot that does not follow later changes.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import { capoKeys, capoLine } from '../../chords/model/capoKeys.ts'
import { readRow, readRows } from '../../db/core/readRows.ts'
import { bands } from '../../db/model/tables/bands.ts'
import { setlistStickyNotes } from '../../db/model/tables/setlistStickyNotes.ts'
import { setlists } from '../../db/model/tables/setlists.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { resolveSetlist } from '../../setlists/core/resolveSetlist.ts'
import { findShownSong, type ShownSongNeeds } from '../../song/core/shownSongs.ts'
import { shownTransposition } from '../../song/model/shownTransposition.ts'
import { isJsonObject } from '../../state/model/json.ts'
import { parseJson } from '../../state/model/parseJson.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import type { RunSheet, RunSheetEntry } from '../model/layOutRunSheet.ts'
import { playedKey } from './bookSongs.ts'
import { readPrintedEvent } from './printedEvent.ts'

interface Needs extends ShownSongNeeds {
  readonly appMessages: ReadonlySignal<Messages>
  readonly uiPreferences: ReadonlySignal<UiPreferences>
}

/** What a run sheet can tell of a setlist. Songs that are not on this device are left out. */
export function readRunSheet(needs: Needs, setlistId: string): RunSheet {
  const { appMessages, uiPreferences } = needs
  const stickyNotes = readStickyNotes(needs, setlistId)
  // An entry gives one row or none: an empty array drops it without leaving a gap, and the others
  // keep their order.
  const songs = resolveSetlist(needs, setlistId).flatMap((entry): RunSheetEntry[] => {
    const song = entry.songState === 'there' ? findShownSong(needs, entry.songId) : undefined
    if (!song) return []
    const { key } = playedKey(song, entry, shownTransposition(song, entry).steps)
    // No capo counts as 0, which leaves the capo text empty.
    const capo = song.capo ?? 0
    const preferences = uiPreferences.peek()
    return [
      {
        title: song.title || '(untitled)',
        artist: (song.artist ?? '').trim(),
        key: key && capoKeys(key, capo, preferences.capoChartsUseWrittenShape).sounds,
        capo: capo > 0 ? capoLine(appMessages.peek(), capo, key, preferences) : '',
        playtime: playtimeOf(song),
        notes: entry.notes?.trim() ?? '',
        stickyNotes: stickyNotes.get(entry.id) ?? [],
      },
    ]
  })
  return {
    songs,
    event: readPrintedEvent(needs, setlistId),
    bandName: readBandName(needs, setlistId),
    stickyNotes: stickyNotes.get(null) ?? [],
  }
}

/** By the entry that they are pinned to; null for those of the whole setlist. */
function readStickyNotes({ db }: Needs, setlistId: string): ReadonlyMap<string | null, readonly string[]> {
  // This is also the printed order: id settles ties of z_index, and grouping keeps the order
  // within each entry.
  const where = 'WHERE setlist_id = ? AND deleted_at IS NULL ORDER BY z_index, id'
  const notes = readRows(db, setlistStickyNotes, where, setlistId)
  const written = notes.flatMap(({ hidden, title, content, setlistEntryId }) => {
    // 'Intro' and 'slow' become 'Intro — slow'. With one part missing no dash is left over, and a
    // note without both is dropped below.
    const text = [title.trim(), content.trim()].filter(Boolean).join(' — ')
    return hidden || text === '' ? [] : [{ text, setlistEntryId }]
  })
  return new Map(
    Map.groupBy(written, ({ setlistEntryId }) => setlistEntryId)
      .entries()
      .map(([id, notes]) => [id, notes.map(({ text }) => text)]),
  )
}

function readBandName({ db }: Needs, setlistId: string): string {
  // A missing setlist, band id or band row ends in an empty name.
  const bandId = readRow(db, setlists, 'WHERE id = ?', setlistId)?.bandId
  return bandId ? (readRow(db, bands, 'WHERE id = ?', bandId)?.name.trim() ?? '') : ''
}

/** In seconds: as the song is played, else as long as it lasts. */
const playtimeOf = ({ playbackSettings, playtime }: Song): number | null =>
  playbackSeconds(playbackSettings) ?? playtime

function playbackSeconds(settings: string | null | undefined): number | null {
  const json = settings ? parseJson(settings) : undefined
  const duration = isJsonObject(json) ? json.get('playbackDuration') : undefined
  // Fractions are cut off: 185.9 gives 185, while 0.4 gives 0, which counts as no duration and
  // lets the song's playtime step in.
  const seconds = typeof duration === 'number' ? Math.trunc(duration) : 0
  return seconds > 0 ? seconds : null
}
