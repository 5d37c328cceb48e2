import type { SetlistEntry } from './setlistEntry.ts'

/** Where a musician is in the setlist that is played. */
export interface SetlistPlace {
  /** The entry that was opened last, and where it stood when it was seen last. */
  readonly entryId: string | undefined
  readonly index: number
  /** The song that came on the screen with it: none where the entry's song is missing. */
  readonly songId: string | undefined
  /** When it was opened, in milliseconds since 1970. */
  readonly openedAt: number
}

export interface SetlistStep {
  readonly entry: SetlistEntry
  /** What stood on the way and cannot be played. */
  readonly passed: readonly SetlistEntry[]
}

export const isPlayable = ({ songState }: SetlistEntry): boolean => songState === 'there'

/**
 * The index of the entry that is played, -1 for none. The entry tells it, also where its song is missing or stands in
 * the setlist twice; the song only after another one was opened.
 */
export function indexInSetlist(
  entries: readonly SetlistEntry[],
  { entryId, songId }: SetlistPlace,
  openSongId: string | undefined,
): number {
  const index = entries.findIndex(({ id }) => id === entryId)
  return index >= 0 && songId === openSongId
    ? index
    : entries.findIndex((entry) => entry.songId === openSongId)
}

/** In milliseconds. A musician who comes back later plays another evening. */
const evening = 6 * 60 * 60 * 1000

/** Whether a setlist is still being played, and not to be played again. */
export const isUnderWay = ({ entryId, openedAt }: SetlistPlace, now: number): boolean =>
  entryId !== undefined && now - openedAt < evening

/** From the first song, or on from a place. */
export function startOfSetlist(
  entries: readonly SetlistEntry[],
  place: SetlistPlace | undefined,
): SetlistStep | undefined {
  const left = place && entries.findIndex(({ id }) => id === place.entryId)
  const start = left === undefined || left >= 0 ? left : place?.index
  return firstPlayable(entries, start ?? 0, 1, false) ?? firstPlayable(entries, 0, 1, false)
}

/** The next entry that can be played, in either direction; `undefined` when there is none. */
export function stepThroughSetlist(
  entries: readonly SetlistEntry[],
  place: SetlistPlace,
  openSongId: string | undefined,
  { delta, loop }: { readonly delta: 1 | -1; readonly loop: boolean },
): SetlistStep | undefined {
  return firstPlayable(entries, stepStart(entries, place, openSongId, delta), delta, loop)
}

function stepStart(
  entries: readonly SetlistEntry[],
  place: SetlistPlace,
  openSongId: string | undefined,
  delta: 1 | -1,
): number {
  const index = indexInSetlist(entries, place, openSongId)
  if (index >= 0) return index + delta
  if (place.entryId === undefined) return 0
  // After a request from the audience the evening goes on where it was left, and back means back to there.
  const left = entries.findIndex(({ id }) => id === place.entryId)
  if (left >= 0) return delta > 0 ? left + 1 : left
  // The entry was taken out: the one after it has its place.
  return delta > 0 ? place.index : place.index - 1
}

/** From an index on; beyond an end it goes on at the other one, or ends there. */
export function firstPlayable(
  entries: readonly SetlistEntry[],
  start: number,
  delta: 1 | -1,
  loop: boolean,
): SetlistStep | undefined {
  const { length } = entries
  const passed: SetlistEntry[] = []
  for (let index = start; passed.length < length; index += delta) {
    const entry = entries[loop ? (index + length) % length : index]
    if (!entry) return undefined
    if (isPlayable(entry)) return { entry, passed }
    passed.push(entry)
  }
  return undefined
}
