import type { Clock } from '../clock.ts'
import type { PlayedPart, Player, PlayerEvent, Playhead, RecordingSound } from '../player.ts'

export interface MemoryPlayer extends Player {
  /** What is open, and how it sounds now. */
  readonly state: { file?: string; sound?: RecordingSound; part?: PlayedPart; playhead?: Playhead }
  /** As when a file ends, or the process does. */
  tell(event: PlayerEvent): void
}

/** Plays nothing, in the time of its clock. Every file that it is given lasts four minutes. */
export function createMemoryPlayer(clock: Pick<Clock, 'steady'>): MemoryPlayer {
  const listeners = new Set<(event: PlayerEvent) => void>()
  const state: MemoryPlayer['state'] = {}

  const tell = (event: PlayerEvent): void => {
    for (const listener of listeners) listener(event)
  }
  const heardNow = (): number => {
    const { position, time, speed } = state.playhead ?? { position: 0, time: 0, speed: 0 }
    return position + Math.max(0, clock.steady() - time) * speed
  }
  const move = (position: number, speed: number, time = clock.steady()): void => {
    state.playhead = { position, time, speed }
    tell({ type: 'moved', playhead: state.playhead })
  }

  return {
    state,
    tell,
    load: async (file, sound) => {
      Object.assign(state, { file, sound, part: undefined, playhead: undefined })
      return { duration: 240_000, isMute: true }
    },
    play: async ({ from = heardNow(), at } = {}) => move(from, state.sound?.speed ?? 1, at),
    pause: async () => move(heardNow(), 0),
    seek: async (position) => move(position, state.playhead?.speed ?? 0),
    changeSound: async (sound) => {
      state.sound = sound
    },
    changePart: async (part) => {
      state.part = part
    },
    unload: async () => {
      delete state.file
      delete state.playhead
    },
    listen: (listener) => {
      listeners.add(listener)
      return () => listeners.delete(listener)
    },
    readSamples: async () => ({ duration: 240, samples: new Float32Array(0) }),
  }
}
