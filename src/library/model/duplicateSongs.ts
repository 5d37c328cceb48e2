import type { Song } from '../../db/model/tables/songs.ts'
import { parseSongDisplayStyle } from '../../song/model/parseSongDisplayStyle.ts'
import { encodeSongStyleJson } from '../../song/model/songDisplayStyle.ts'

/** A song that can go, and the one that stays in its place. */
export interface Duplicate {
  readonly id: string
  readonly keptId: string
}

export interface DuplicateScanResult {
  readonly sameSettings: readonly Duplicate[]
  /** The newest song of each way in which a text is set up, without the newest of all. */
  readonly differentSettings: readonly Duplicate[]
}

/** `songs` share title, artist and text. The one that was edited last stays. */
export function sortOutDuplicates(songs: readonly Song[]): DuplicateScanResult {
  const newestFirst = songs.toSorted((a, b) => b.updatedAt - a.updatedAt)
  const variants = [...Map.groupBy(newestFirst, songSettingsFingerprint).values()]
  return {
    sameSettings: variants.flatMap(allButFirst),
    differentSettings: allButFirst(variants.map(([newest]) => newest!)),
  }
}

function allButFirst([kept, ...others]: readonly Song[]): Duplicate[] {
  return others.map(({ id }) => ({ id, keptId: kept!.id }))
}

/** Equal for songs that a musician has set up alike, whichever device wrote it down. */
const songSettingsFingerprint = (song: Song): string =>
  JSON.stringify([
    encodeSongStyleJson(parseSongDisplayStyle(song.displaySettings)),
    song.playbackSettings ?? '',
    song.songKey ?? '',
    song.capo ?? -1,
    song.tempo ?? -1,
    song.transposeSteps,
    song.rating ?? -1,
    song.notes ?? '',
  ])
