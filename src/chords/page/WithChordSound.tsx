import type { ReadonlySignal } from '@preact/signals-core'
import { createContext, type ReactNode, use } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'

/** How chords are heard. Whoever makes sound provides it. */
export interface ChordSound {
  readonly available: ReadonlySignal<boolean>
  readonly busy: ReadonlySignal<boolean>
  /** Plays MIDI notes together. */
  playChordNotes(notes: readonly number[]): Promise<unknown>
}

export const ChordSoundContext = createContext<ChordSound | undefined>(undefined)

type Props = { readonly children: (sound: ChordSound) => ReactNode }

/** Draws what plays a chord; nothing while none can be heard. */
export function WithChordSound({ children }: Props) {
  const sound = use(ChordSoundContext)
  return sound && <WhileAvailable sound={sound}>{children}</WhileAvailable>
}

function WhileAvailable({ sound, children }: Props & { readonly sound: ChordSound }) {
  return useValue(sound.available) && children(sound)
}
