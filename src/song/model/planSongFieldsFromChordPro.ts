import { isNonOpaqueBase64, looksLikeCiphertext } from '../../db/model/looksLikeCiphertext.ts'
import type { Song } from '../../db/model/tables/songs.ts'
import { deepJsonEquals } from '../../state/model/json.ts'
import { parseJson } from '../../state/model/parseJson.ts'
import { parseSongDisplayStyle } from './parseSongDisplayStyle.ts'
import type { HeaderDirectiveKind, ParsedSongText } from './parseStyleDirectives.ts'
import { parseTimeSignature } from './parseTimeSignature.ts'
import {
  copyPlaybackSettingsWith,
  encodePlaybackSettingsJson,
  parsePlaybackSettings,
} from './playbackSettings.ts'
import { firstPresentDirectiveValue } from './readHeaderDirectives.ts'
import { readSongFacts, type SongFacts } from './readSongFacts.ts'
import { encodeSongStyleJson } from './songDisplayStyle.ts'

/** The columns of a song that follow from its text. */
export type SongTextFields = Pick<
  Song,
  | 'chordproText'
  | 'title'
  | 'artist'
  | 'album'
  | 'songKey'
  | 'capo'
  | 'tempo'
  | 'transposeSteps'
  | 'playtime'
  | 'playbackSettings'
  | 'displaySettings'
>

interface SongFieldPlan {
  /** The text without the directives that became fields and without unknown ones. */
  readonly cleanedText: string
  /** What the text says, whether or not the song says so already. */
  readonly fullChanges: Partial<SongTextFields>
  /** What differs from the stored song. */
  readonly changes: Partial<SongTextFields>
  readonly needsWrite: boolean
  readonly textChanged: boolean
  /** The text names the artist that the song lacked. */
  readonly artistFilled: boolean
  readonly removedDirectives: ReadonlySet<HeaderDirectiveKind>
}

/** Derives the fields of a song from a text that is about to be stored, or is stored already. */
export function planSongFieldsFromChordPro(
  song: SongTextFields,
  text: string,
  autoRemoveFieldDirectives: boolean,
): SongFieldPlan {
  const style = parseSongDisplayStyle(song.displaySettings)
  const facts = readSongFacts(text, autoRemoveFieldDirectives, style)
  const { parsed, cleanedText, directives, title, album, tempo } = facts
  const artist = firstPresentDirectiveValue(directives, artistNames)
  const removed = headerFactsRemoved(facts, song.chordproText)
  // A directive that became a field leaves the text for good: the field stays when it is gone.
  const cleared = <Value>(isRemoved: boolean, value: Value) =>
    isRemoved && !autoRemoveFieldDirectives ? value : undefined
  const textChanged = cleanedText !== (song.chordproText ?? '')

  const fullChanges = withoutUndefined<SongTextFields>({
    chordproText: textChanged ? cleanedText : undefined,
    title,
    artist: artist ?? (isUnreadable(song.artist) ? '' : undefined),
    album: album ?? (song.album ? null : undefined),
    songKey: parsed.key ?? (removed.key ? null : undefined),
    capo: parsed.capo ?? cleared(removed.capo, 0),
    tempo: tempo ?? cleared(removed.tempo, null),
    transposeSteps: parsed.transposeSteps ?? cleared(removed.transpose, 0),
    playtime: parsed.durationSeconds ?? undefined,
    playbackSettings: playbackSettingsFrom(song.playbackSettings, parsed, directives.get('time')),
    displaySettings: parsed.displayStyle ? encodeSongStyleJson(parsed.displayStyle) : undefined,
  })
  const changes = Object.fromEntries(
    Object.entries(fullChanges).filter(([name, value]) => {
      const stored = song[name as keyof SongTextFields]
      return value !== stored && !(jsonFields.has(name) && isSameJson(value, stored))
    }),
  )
  return {
    cleanedText,
    fullChanges,
    changes,
    needsWrite: Object.keys(changes).length > 0,
    textChanged,
    artistFilled: Boolean(artist) && !song.artist,
    removedDirectives: parsed.removedDirectives,
  }
}

const artistNames = ['artist', 'a', 'art', 'composer', 'author', 'au', 'subtitle', 'st']

const jsonFields: ReadonlySet<string> = new Set(['playbackSettings', 'displaySettings'])

/**
 * Another device may write 1.0 where this one writes 1. If that alone were a change, the two would correct each other's
 * song for ever.
 */
function isSameJson(text: unknown, stored: unknown): boolean {
  return deepJsonEquals(parseJson(String(text)), parseJson(String(stored)))
}

/** What was left in the column when a value could not be decrypted. */
const isUnreadable = (text: string) => looksLikeCiphertext(text) || isNonOpaqueBase64(text)

function withoutUndefined<Values>(values: Partial<Values>): Partial<Values> {
  return Object.fromEntries(
    Object.entries(values).filter(([, value]) => value !== undefined),
  ) as Partial<Values>
}

function playbackSettingsFrom(
  stored: string | null,
  { durationSeconds }: ParsedSongText,
  time: string | undefined,
): string | undefined {
  const signature = parseTimeSignature(time)
  if (durationSeconds === null && !signature) return undefined
  const settings = copyPlaybackSettingsWith(parsePlaybackSettings(stored), {
    playbackDuration: durationSeconds === null ? undefined : durationSeconds * 1000,
    metronomeTimeSignatureNumerator: signature?.[0],
    metronomeTimeSignatureDenominator: signature?.[1],
  })
  return encodePlaybackSettingsJson(settings)
}

/** Which facts the stored text states and the new one no longer does. */
function headerFactsRemoved({ parsed, tempo }: SongFacts, storedText: string | null) {
  const stored = readSongFacts(storedText ?? '', false)
  return {
    key: stored.parsed.key !== null && parsed.key === null,
    capo: stored.parsed.capo !== null && parsed.capo === null,
    tempo: stored.tempo !== null && tempo === null,
    transpose: stored.parsed.transposeSteps !== null && parsed.transposeSteps === null,
  }
}
