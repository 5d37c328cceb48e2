/*
 * Turns an untyped payload into a received song or setlist, checking each field as it is read.
 * Readers made by one helper give null for a missing value and throw NotASetlistFileError for one
 * of the wrong kind, so callers add defaults with ?? and nothing half-read is returned. A setlist
 * reads its entries in order, and each entry's song takes the same path as a song that comes
 * alone.
 */
import { tryParseDateTime } from '../../db/model/tryParseDateTime.ts'
import { NotASetlistFileError } from './setlistFile.ts'

type Fields = Readonly<Record<string, unknown>>

/** A song from outside, in the columns of a new one. */
export interface ReceivedSong {
  readonly row: ReturnType<typeof songRow>
  /**
   * Present only for a song of content kind "sheet" whose attachment has a storage index.
   */
  readonly sheet?: {
    readonly index: number
    readonly mime: string
    readonly originalName: string
    readonly previewKind: string
  }
}

export interface ReceivedSetlist {
  readonly title: string
  readonly description: string | null
  readonly eventLocation: string | null
  readonly eventDate: number | null
  readonly entries: readonly {
    readonly position: number
    readonly keyOverride: string | null
    readonly transposeSteps: number | null
    readonly notes: string | null
    readonly song: ReceivedSong
  }[]
}

const refuse = (key: string): never => {
  throw new NotASetlistFileError(`A value of the wrong kind: ${key}`)
}

/**
 * Undefined and null both count as missing and never reach the check, which is why the check for
 * objects need not exclude null.
 */
const read =
  <Value>(isRight: (value: unknown) => value is Value) =>
  (fields: Fields, key: string): Value | null => {
    const value = fields[key] ?? null
    return value === null ? null : isRight(value) ? value : refuse(key)
  }
const text = read((value) => typeof value === 'string')
const number = read((value): value is number => Number.isFinite(value))
/**
 * Drops the fraction towards zero: 2.7 becomes 2 and -2.7 becomes -2.
 */
const whole = (fields: Fields, key: string) => {
  const value = number(fields, key)
  return value === null ? null : Math.trunc(value)
}
const object = read((value): value is Fields => typeof value === 'object' && !Array.isArray(value))
const list = read((value): value is readonly unknown[] => Array.isArray(value))

const songRow = (song: Fields) => ({
  title: text(song, 'title') ?? 'Untitled',
  artist: text(song, 'artist') ?? '',
  album: text(song, 'album'),
  songKey: text(song, 'key'),
  tempo: whole(song, 'tempo'),
  capo: whole(song, 'capo') ?? 0,
  playtime: whole(song, 'playtime'),
  chordproText: text(song, 'chordproText'),
  rating: whole(song, 'rating'),
  notes: text(song, 'notes'),
  displaySettings: text(song, 'displaySettings'),
  playbackSettings: text(song, 'playbackSettings'),
  transposeSteps: whole(song, 'transposeSteps') ?? 0,
  songContentKind: text(song, 'contentKind') ?? 'chordpro',
})

function receivedSong(song: Fields): ReceivedSong {
  const row = songRow(song)
  const sheet = row.songContentKind === 'sheet' && object(song, 'attachment')
  // Index 0 is valid, so the test below compares with null and false instead of asking for a
  // truthy index.
  const index = sheet && whole(sheet, 'storageIndex')
  if (!sheet || index === null || index === false) return { row }
  return {
    row,
    sheet: {
      index,
      mime: text(sheet, 'mime') ?? 'application/octet-stream',
      originalName: text(sheet, 'originalName') ?? 'sheet.bin',
      previewKind: text(sheet, 'previewKind') ?? 'pdf',
    },
  }
}

function receivedSetlist(setlist: Fields): ReceivedSetlist {
  // A text that cannot be parsed leaves the setlist without a date, but a date that is no text
  // refuses the payload.
  const date = tryParseDateTime(text(setlist, 'eventDate') ?? '')
  return {
    title: text(setlist, 'title') ?? 'Untitled',
    description: text(setlist, 'description'),
    eventLocation: text(setlist, 'eventLocation'),
    eventDate: date === undefined ? null : Math.floor(date / 1000),
    entries: (list(setlist, 'entries') ?? []).map((value, index) => {
      // Wrapped in an object so that a list item passes the same check as a field; a null item is
      // refused too.
      const entry = object({ entry: value }, 'entry') ?? refuse('entry')
      return {
        position: whole(entry, 'position') ?? index,
        keyOverride: text(entry, 'keyOverride'),
        transposeSteps: whole(entry, 'transposeSteps'),
        notes: text(entry, 'notes'),
        song: receivedSong(object(entry, 'song') ?? refuse('song')),
      }
    }),
  }
}

/** Reads a payload from outside. What is missing takes its default; what is of another kind refuses the whole. */
export function readSharedPayload(payload: Fields): { song: ReceivedSong } | { setlist: ReceivedSetlist } {
  const kind = text(payload, 'kind') ?? 'setlist'
  // A missing song here becomes an untitled one from defaults, while an entry without its song is
  // refused.
  if (kind === 'song') return { song: receivedSong(object(payload, 'song') ?? {}) }
  if (kind === 'setlist') return { setlist: receivedSetlist(object(payload, 'setlist') ?? {}) }
  throw new NotASetlistFileError(`unknown share kind: ${kind}`)
}
