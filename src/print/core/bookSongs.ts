import type { ReadonlySignal } from '@preact/signals-core'
import { spellingContextForKey, transposeChordSymbol } from '../../chords/model/transposeChord.ts'
import { inTurns } from '../../db/core/serveOthers.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Files } from '../../platform/files.ts'
import type { SetlistEntry } from '../../setlists/model/setlistEntry.ts'
import { findShownSong, type ShownSongNeeds } from '../../song/core/shownSongs.ts'
import { parseAttachmentDescriptor } from '../../song/model/attachmentDescriptor.ts'
import { safeAttachmentPath } from '../../song/model/attachmentPath.ts'
import { songKeyOrDetected } from '../../song/model/detectKeyFromChordPro.ts'
import { shownTransposition } from '../../song/model/shownTransposition.ts'
import { transposeChordProText } from '../../song/model/transposeChordProText.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'
import { ownSongStyle } from '../../viewer/model/shownSongStyle.ts'
import { type BookLayoutPrefs, effectiveSongPrintOptions } from '../model/bookLayoutPrefs.ts'
import type { SongToPrint } from '../model/songToPrint.ts'
import type { PrintBookJob } from './printBookJob.ts'
import { type ChordShapes, selectSongVoicings } from './songVoicings.ts'

interface Needs extends ShownSongNeeds {
  readonly clock: Clock
  readonly files: Files
  readonly chords: ChordShapes
  readonly uiPreferences: ReadonlySignal<UiPreferences>
  /** The look of songs without one of their own. */
  readonly defaultDisplayStyle: ReadonlySignal<string | null>
}

type BookSongs = PrintBookJob['songs']

/** The key that a song is played in at a place of a setlist, and its own when that is another one. */
export function playedKey(
  song: Pick<Song, 'songKey' | 'chordproText'>,
  entry: Pick<SetlistEntry, 'keyOverride' | 'transposeSteps' | 'memberTransposeSteps'>,
  steps: number,
): { readonly key: string | null; readonly originalKey: string | null } {
  const isNamed = entry.keyOverride && entry.transposeSteps === null && entry.memberTransposeSteps === null
  const own = songKeyOrDetected(song) || null
  const moved = own && steps !== 0 ? transposeChordSymbol(own, steps, spellingContextForKey(own, steps)) : own
  const key = isNamed ? entry.keyOverride : moved
  return { key, originalKey: own !== key ? own : null }
}

/** The songs of a setlist as they are played there. Those that are not on this device are left out. */
export async function loadSetlistPrintEntries(
  needs: Needs,
  entries: readonly SetlistEntry[],
  layout: BookLayoutPrefs,
): Promise<BookSongs> {
  const { clock } = needs
  const songs: BookSongs[number][] = []
  for await (const entry of inTurns(clock, entries)) {
    const song = entry.songState === 'there' ? findShownSong(needs, entry.songId) : undefined
    if (song) songs.push(readBookSong(needs, song, entry, layout))
  }
  return songs
}

function readBookSong(
  needs: Needs,
  song: Song,
  entry: SetlistEntry,
  layout: BookLayoutPrefs,
): BookSongs[number] {
  const { files, chords, uiPreferences, defaultDisplayStyle } = needs
  const title = song.title || '(untitled)'
  const { steps } = shownTransposition(song, entry)
  const keys = playedKey(song, entry, steps)
  const place = { id: entry.id, title, artist: song.artist || null, key: keys.key }
  if (song.songContentKind === 'sheet') return { ...place, content: { sheet: findSheet(files, song) } }

  const preferences = uiPreferences.peek()
  const style = ownSongStyle({ song, defaultDisplayStyle: defaultDisplayStyle.peek(), preferences })
  const text = transposeChordProText(song.chordproText ?? '', steps)
  const voicings = selectSongVoicings(chords, {
    text,
    style,
    steps,
    options: effectiveSongPrintOptions(layout, entry.id),
    showSubscripts: preferences.showVoicingSubscripts,
  })
  const content: SongToPrint = { ...keys, text, style, title, artist: song.artist, voicings }
  return { ...place, content }
}

/** Null for a sheet whose file is not on this device, or whose path leads anywhere else. */
export function findSheet({ support }: Pick<Files, 'support'>, song: Song) {
  const descriptor = parseAttachmentDescriptor(song.attachmentJson)
  const path = descriptor && safeAttachmentPath(descriptor.localRelativePath)
  if (!path || !support.blocking.has(path)) return null
  return { path, location: support.locate(path), isPdf: descriptor.mime.includes('pdf') }
}
