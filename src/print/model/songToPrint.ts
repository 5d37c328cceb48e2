import type { ChordShape } from '../../chart/model/chordShape.ts'
import type { ChordTuning } from '../../chords/model/chordTunings.ts'
import type { AppLocale } from '../../l10n/model/locales.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import type { UiPreferences } from '../../state/model/uiPreferences.ts'

/** One chord with one of the shapes that the song plays it with. */
interface UsedVoicing {
  readonly chord: string
  /** 1 for the chord's first shape; others carry their number. */
  readonly number: number
  readonly fingering: ChordShape
}

/** How the chords of a song are played. */
export interface VoicingSelection {
  readonly used: readonly UsedVoicing[]
  /** By occurrence key. */
  readonly byPlace: ReadonlyMap<string, ChordShape>
  /** For diagrams that the text asks for by the chord's name alone. */
  readonly byName: ReadonlyMap<string, ChordShape>
  /** By occurrence key, where a chord is not played with its first shape. */
  readonly subscripts: ReadonlyMap<string, number>
}

export const noVoicings: VoicingSelection = {
  used: [],
  byPlace: new Map(),
  byName: new Map(),
  subscripts: new Map(),
}

/** A song as it is to appear on paper, transposed already. */
export interface SongToPrint {
  readonly text: string
  readonly style: SongDisplayStyle
  /** What the library knows, for a text that does not say it. */
  readonly title: string
  readonly artist: string
  readonly key: string | null
  /** The key before it was transposed. */
  readonly originalKey: string | null
  readonly voicings: VoicingSelection
}

/** What a musician has set for all printed songs. */
export interface PrintSettings {
  readonly preferences: UiPreferences
  readonly customTunings: readonly ChordTuning[]
  /** Songs are printed with headings in the language of the app. */
  readonly t: Messages
}

/** They travel to another thread, where the texts are loaded anew. */
export type SentPrintSettings = Omit<PrintSettings, 't'> & { readonly locale: AppLocale }
