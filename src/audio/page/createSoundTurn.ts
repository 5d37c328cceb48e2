import { computed } from '@preact/signals-core'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'

type Needs = Pick<PageNeeds, 'core' | 'onClose'>

export type SoundTurn = ReturnType<typeof createSoundTurn>

/** Which of the open windows sounds. */
export function createSoundTurn({ core, onClose }: Needs) {
  const name = Math.random().toString(36).slice(2)
  const soundingWindow = mirrorOf(core.audio.soundingWindow, name)
  let isWanted = false
  // A core that was away has forgotten whose turn it is.
  onClose(soundingWindow.subscribe((window) => window === null && isWanted && take()))

  const take = (): void => {
    isWanted = true
    // Without the core nobody else sounds either.
    if (soundingWindow.peek() !== name) core.audio.takeSoundTurn(name).catch(() => {})
  }

  return {
    take,
    isKnown: computed(() => soundingWindow.value !== undefined),
    isFree: (): boolean => soundingWindow.peek() === null,
    isOurs: (): boolean => soundingWindow.peek() === name,
    /** Called when another window begins to sound. */
    onTaken: (silence: () => void): void =>
      onClose(
        soundingWindow.subscribe((window) => {
          if (!window || window === name) return
          isWanted = false
          silence()
        }),
      ),
  }
}
