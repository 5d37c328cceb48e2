import type { ReadonlySignal } from '@preact/signals-core'
import { createContext, type ReactNode, use } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import type { Actions } from '../../ui/page/notices.ts'
import type { ChordInstrument } from '../model/chordTunings.ts'

/** How chords are heard. Whoever makes sound provides it. */
export interface ChordSound
  extends Actions<{
    /** Strums MIDI notes on this instrument; on a piano, and without one, they sound together. */
    playChordNotes(notes: readonly number[], instrument?: ChordInstrument): Promise<void>
  }> {
  /** Whoever looks at it will soon want to hear a chord. */
  readonly available: ReadonlySignal<boolean>
  /** A chord waits until the sounds are loaded. */
  readonly busy: ReadonlySignal<boolean>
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
