import { createContext, type ReactNode } from 'react'
import type { ChordNotation } from '../../chords/model/chordNotation.ts'
import type { ChordPlace } from '../../chords/model/fingeringChoices.ts'
import type { ChordDefinition } from '../../song/model/chordDefinition.ts'

/** How the chart draws chord shapes. It knows nothing of instruments and tunings itself. */
export interface SongDiagrams {
  /** The diagram that stands in place of a chord's name above the lyric; absent when names stand there. */
  readonly aboveLyric?: (place: ChordPlace, label: string) => ReactNode
  readonly ofDefinition: (definition: ChordDefinition) => ReactNode
}

export interface ChartSettings {
  readonly showChords: boolean
  readonly notation: ChordNotation
  /** Which of its shapes a chord is played with, by occurrence key, where it is not the first. */
  readonly voicingSubscripts: ReadonlyMap<string, number>
  readonly diagrams: SongDiagrams
  /** Whether a key can press a chord, as a finger can. */
  readonly hasChordKeys: boolean
}

export const ChartContext = createContext<ChartSettings | undefined>(undefined)
