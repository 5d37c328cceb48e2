import { mirrorOf, type RemoteValue } from '../../bridge/page/remote.ts'

/**
 * A finger goes down some time before it taps: the song of a row under it (`data-song`) is fetched meanwhile, and
 * opens without waiting for the core. The returned function ends it.
 */
export function fetchSongAhead(song: RemoteValue<unknown, [id: string]>): () => void {
  const fetchSong = ({ target }: PointerEvent) => {
    const id = (target as Element).closest<HTMLElement>('[data-song]')?.dataset.song
    // A copy stays up to date for a while after its last listener has left.
    if (id) mirrorOf(song, id).subscribe(() => {})()
  }
  addEventListener('pointerdown', fetchSong, { passive: true, capture: true })
  return () => removeEventListener('pointerdown', fetchSong, { capture: true })
}
