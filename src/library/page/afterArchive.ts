import { selectSong } from '../../viewer/page/selectedSong.ts'

let nextSong: string | undefined

/** The open song went to the archive: another one opens as soon as the list is back from there. */
export function openAfterArchive(id: string | undefined): void {
  nextSong = id
}

export function leaveArchive(): void {
  if (nextSong) selectSong(nextSong)
  nextSong = undefined
}
