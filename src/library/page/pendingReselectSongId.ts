import { selectSong } from '../../viewer/page/selectedSong.ts'

let pendingReselectSongId: string | undefined

/** The open song went to the archive: another one opens as soon as the list is back from there. */
export function openAfterArchive(id: string | undefined): void {
  pendingReselectSongId = id
}

export function leaveArchive(): void {
  if (pendingReselectSongId) selectSong(pendingReselectSongId)
  pendingReselectSongId = undefined
}
