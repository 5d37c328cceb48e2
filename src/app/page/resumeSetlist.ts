import { effect } from '@preact/signals-core'
import { once } from '../../bridge/page/once.ts'
import type { AppWindow } from './window.ts'

const playedKey = 'playedSetlist'

/** Whether this window was in the middle of a setlist when it ended. */
export const wasPlayingSetlist = (): boolean => localStorage.getItem(playedKey) !== null

/** An empty battery on stage costs a start and no more: the setlist goes on where it was. */
export async function resumeSetlist({ setlists, onClose }: AppWindow): Promise<void> {
  const { selectedSetlistId, selectSetlist, setlistPlace } = setlists
  const [setlistId, entryId, songId] = localStorage.getItem(playedKey)?.split(' ') ?? []
  if (setlistId && !selectedSetlistId.peek()) {
    selectSetlist(setlistId)
    setlistPlace.value = { entryId, songId, index: 0 }
    // Until they are there, every setlist seems to be deleted.
    await once(setlists.setlists, (arrived) => arrived !== undefined)
  }
  onClose(
    effect(() => {
      const { entryId, songId = '' } = setlistPlace.value
      const played =
        selectedSetlistId.value && entryId && [selectedSetlistId.value, entryId, songId].join(' ')
      if (played) localStorage.setItem(playedKey, played)
      else localStorage.removeItem(playedKey)
    }),
  )
}
