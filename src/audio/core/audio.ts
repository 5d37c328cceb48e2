import type { Player } from '../../platform/player.ts'
import { createRecordings } from './recordings.ts'
import { createSoundTurns } from './soundTurns.ts'

type Needs = Parameters<typeof createRecordings>[0] & { readonly player: Player }

/** What sounds with songs. */
export function createAudio(needs: Needs) {
  const recordings = createRecordings(needs)
  return {
    ...createSoundTurns({ silence: () => void needs.player.unload().catch(() => {}) }),
    ...recordings.offered,
  }
}
