/*
 * Turns the entries of a setlist into the songs of a layout job. Each entry is first matched with
 * its song and given the key it is played in; only then are the songs put in book order and their
 * content read. Content is either the place of a sheet's file or the transposed words with their
 * style and chord shapes. Songs past the wanted number keep only title, artist and key. The sheet
 * lookup also stands alone, for callers that need only files.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import { spellingContextForKey, transposeChordSymbol } from '../../chords/model/transposeChord.ts'
import { inTurns } from '../../db/core/serveOthers.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { textOrder } from '../../l10n/model/textOrder.ts'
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
import { orderBookEntries } from '../model/orderBookEntries.ts'
import type { BookSheet } from './bookSheets.ts'
import type { LayOutBookJob } from './layOutBookJob.ts'
import { type ChordShapes, rememberCandidates, selectSongVoicings } from './songVoicings.ts'

interface Needs extends ShownSongNeeds {
  readonly clock: Clock
  readonly files: Files
  readonly chords: ChordShapes
  readonly uiPreferences: ReadonlySignal<UiPreferences>
  readonly appMessages: ReadonlySignal<Messages>
  /** The look of songs without one of their own. */
  readonly defaultDisplayStyle: ReadonlySignal<string | null>
}

/**
 * Taken from the job's own type, so that the loaded songs fit into `songs` of the job as they are.
 */
type BookSong = LayOutBookJob['songs'][number]

/** The key that a song is played in at a place of a setlist, and its own when that is another one. */
export function playedKey(
  song: Pick<Song, 'songKey' | 'chordproText'>,
  entry: Pick<SetlistEntry, 'keyOverride' | 'transposeSteps' | 'memberTransposeSteps'>,
  steps: number,
): { readonly key: string | null; readonly originalKey: string | null } {
  // A named key counts only while neither kind of steps is set; as soon as one is, even to 0, the
  // key is worked out from the song's own.
  const isNamed = entry.keyOverride && entry.transposeSteps === null && entry.memberTransposeSteps === null
  const own = songKeyOrDetected(song) || null
  // A song in G with 2 steps gives A, with G as its original key. Without a known key of its own
  // there is nothing to move, and both stay null unless the entry names a key.
  const moved = own && steps !== 0 ? transposeChordSymbol(own, steps, spellingContextForKey(own, steps)) : own
  const key = isNamed ? entry.keyOverride : moved
  // Compared as text, so an entry that names the song's own key gets no original key beside it.
  return { key, originalKey: own !== key ? own : null }
}

/**
 * The songs of a setlist as they are played there, in the order of the book. Those that are not on this device are left
 * out. After so many, the others are only listed.
 */
export async function loadBookSongs(
  needs: Needs,
  entries: readonly SetlistEntry[],
  layout: BookLayoutPrefs,
  most = Infinity,
): Promise<readonly BookSong[]> {
  const { clock } = needs
  // All songs are collected before any is read, because the order of the book depends on the whole
  // list.
  const found: PlayedSong[] = []
  for await (const entry of inTurns(clock, entries)) {
    const song = entry.songState === 'there' ? findShownSong(needs, entry.songId) : undefined
    if (song) found.push(playedSong(song, entry))
  }
  // Made once, outside the loop, so that all songs of this call share it in place of
  // `needs.chords`.
  const chords = rememberCandidates(needs.chords)
  const songs: BookSong[] = []
  const compareTexts = textOrder(needs.appMessages.peek().locale)
  for await (const played of inTurns(clock, orderBookEntries(found, layout.book.songOrder, compareTexts))) {
    const { id, title, artist, key } = played
    // Counts the songs already in the list: with `most` at 2 the first two are read, and from the
    // third on the content is undefined. It has to come after sorting, or the wrong songs would be
    // read.
    const content = songs.length < most ? readContent({ ...needs, chords }, played, layout) : undefined
    songs.push({ id, title, artist, key, content })
  }
  return songs
}

type PlayedSong = ReturnType<typeof playedSong>

/**
 * The id is that of the entry, not of the song, so a song that stands twice in a setlist stays two
 * songs, each with its own steps and key.
 */
function playedSong(song: Song, entry: SetlistEntry) {
  const { steps } = shownTransposition(song, entry)
  return {
    ...{ song, steps, id: entry.id, title: song.title || '(untitled)', artist: song.artist || null },
    ...playedKey(song, entry, steps),
  }
}

function readContent(
  { files, chords, uiPreferences, defaultDisplayStyle }: Needs,
  { song, steps, id, title, key, originalKey }: PlayedSong,
  layout: BookLayoutPrefs,
): BookSong['content'] {
  // A sheet has no words to transpose or style, so it returns before any of that.
  if (song.songContentKind === 'sheet') return { sheet: findSheet(files, song) }

  const preferences = uiPreferences.peek()
  const style = ownSongStyle({ song, defaultDisplayStyle: defaultDisplayStyle.peek(), preferences })
  const text = transposeChordProText(song.chordproText ?? '', steps)
  // The shapes are chosen for the text as already transposed, so this must follow the
  // transposition and use the same steps.
  const voicings = selectSongVoicings(chords, {
    text,
    style,
    steps,
    options: effectiveSongPrintOptions(layout, id),
    showSubscripts: preferences.showVoicingSubscripts,
  })
  return { key, originalKey, text, style, title, artist: song.artist, voicings }
}

/** Where the sheets of a setlist are. */
export const findSetlistSheets = (
  needs: Pick<Needs, 'db' | 'files' | 'signedInUserId'>,
  entries: readonly SetlistEntry[],
): readonly BookSheet[] =>
  entries.flatMap(({ id, songId, songState, isSheet }) => {
    // Entries of other kinds, and those whose song is gone, are dropped. A sheet whose file is
    // missing stays in the list with a null `sheet`.
    const song = isSheet && songState === 'there' ? findShownSong(needs, songId) : undefined
    return song ? { id, sheet: findSheet(needs.files, song) } : []
  })

/** Null for a sheet whose file is not on this device, or whose path leads anywhere else. */
export function findSheet({ support }: Pick<Files, 'support'>, song: Song) {
  const descriptor = parseAttachmentDescriptor(song.attachmentJson)
  const path = descriptor && safeAttachmentPath(descriptor.localRelativePath)
  // The path has passed `safeAttachmentPath` before the disk is asked about it; keep that order,
  // since the path comes from stored data.
  if (!path || !support.blocking.has(path)) return null
  // A type such as `application/pdf` counts as PDF; whatever else comes is treated as a picture by
  // `openBookSheets`.
  return { path, location: support.locate(path), isPdf: descriptor.mime.includes('pdf') }
}
