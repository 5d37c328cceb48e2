import { sha256 } from '@noble/hashes/sha2.js'
import { utf8ToBytes } from '@noble/hashes/utils.js'
import type { ServerRow } from '../../db/model/serverRow.ts'
import { bandSongContent, sharedFieldsOf } from '../../song/model/bandSongContent.ts'

// What a band has of a song names the versions that it has held, the newest last. So whoever meets it finds out which
// version of her own it goes on from, whatever the clocks say and whichever answer got lost.

const mostMarks = 20

/** Without what other versions of the app know more. */
export const pickShared = (content: ServerRow): ServerRow => bandSongContent(sharedFieldsOf(content))

const markOf = (content: ServerRow): string => {
  const values = Object.values(pickShared(content)).map((value) => value || null)
  return Uint8Array.from(sha256(utf8ToBytes(JSON.stringify(values))).subarray(0, 9)).toBase64()
}

const marksOf = (content: ServerRow): readonly string[] => {
  const marks = typeof content.marks === 'string' ? content.marks.split(' ') : []
  // An older version of the app leaves the marks as they were.
  const own = markOf(content)
  return marks.at(-1) === own ? marks : [...marks, own]
}

/** The band has, or had, this version of the song. */
export const hasHeld = (band: ServerRow, version: ServerRow): boolean =>
  marksOf(band).includes(markOf(version))

/** The band went on from this version, and the song here did not go back to one before `agreed`. */
export function wentOnFrom(band: ServerRow, version: ServerRow, agreed: ServerRow | undefined): boolean {
  if (agreed && markOf(agreed) === markOf(version)) return true
  const marks = marksOf(band)
  const place = marks.lastIndexOf(markOf(version))
  return place >= 0 && place >= (agreed ? marks.lastIndexOf(markOf(agreed)) : 0)
}

/** The next version of what a band has. What newer versions of the app know of it stays in its place. */
export const nextVersion = (band: ServerRow | undefined, version: ServerRow): ServerRow => ({
  ...band,
  ...pickShared(version),
  marks: [...(band ? marksOf(band) : []), markOf(version)].slice(-mostMarks).join(' '),
})
