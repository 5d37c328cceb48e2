/*
 * Holds the chord being looked up and derives from it, and from the preferences, what the chords
 * area shows. Root and quality live in a signal here, while bass, instrument, tuning, capo and
 * level are preferences, so setters write preferences and the computed values follow. Shapes come
 * from the core through a mirror and may arrive later than the chord. History and shape tools are
 * made elsewhere and merged into the returned object.
 */
import { batch, computed, type ReadonlySignal, signal } from '@preact/signals-core'
import { mirrorOf } from '../../bridge/page/remote.ts'
import type { ChordFingering } from '../../chords/model/chordFingering.ts'
import {
  type ChordLibraryLevel,
  chordLibraryLevelOf,
  chordLibraryLevels,
} from '../../chords/model/chordLibraryLevel.ts'
import { chordSymbolWithBass } from '../../chords/model/chordSymbols.ts'
import {
  type ChordInstrument,
  chordTuningsForInstrument,
  defaultChordTuning,
  type PlayedInstrument,
} from '../../chords/model/chordTunings.ts'
import { notePitchClass } from '../../chords/model/noteSpelling.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { PreferenceChange } from '../../state/model/uiPreferences.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { LookedUpChord } from '../model/chordHistory.ts'
import { createChordHistory } from './createChordHistory.ts'
import { createShapeTools } from './createShapeTools.tsx'

type Needs = PageNeeds & { readonly songScreen: Pick<SongScreen, 'openSong'> }

/**
 * The piano is missing on purpose of type: code has to rule it out before it indexes this table.
 */
const tuningPreferences = {
  guitar: 'chordTuningGuitar',
  ukulele: 'chordTuningUkulele',
  mandolin: 'chordTuningMandolin',
  banjo: 'chordTuningBanjo',
} as const

/**
 * Shapes together with the chord and playing they were found for, since they can belong to an
 * earlier chord than the selected one.
 */
interface ChordShapesFound extends PlayedInstrument {
  readonly chord: string
  readonly lookedUp: LookedUpChord
  readonly shapes: readonly ChordFingering[]
}

export type ChordBook = ReturnType<typeof createChordBook>

/** The chord that a musician looks up, and how she plays it. */
export function createChordBook(needs: Needs) {
  const { core, uiPreferences, changePreferences, songScreen, onClose } = needs
  const customTunings = mirrorOf(core.chords.customChordTunings)
  const name = signal({ root: 'C', quality: 'major' })

  // A stored bass that notePitchClass answers with a negative number counts as no bass.
  const chord = computed((): LookedUpChord => {
    const bass = uiPreferences.value.chordSlashBass
    return { ...name.value, bass: bass && notePitchClass(bass) >= 0 ? bass : null }
  })
  // While following, an open song with capo 3 gives 3 and no open song gives 0; the stored capo is
  // then ignored.
  const capo = computed(() => {
    const { chordCapoFollowsSong, chordCapo } = uiPreferences.value
    return chordCapoFollowsSong ? (songScreen.openSong.value?.capo ?? 0) : chordCapo
  })
  /** A tuning that was deleted meanwhile gives way to the usual one. */
  const tuning = computed(() => {
    const instrument = uiPreferences.value.chordInstrument
    const id = instrument === 'piano' ? 'piano' : uiPreferences.value[tuningPreferences[instrument]]
    const known = chordTuningsForInstrument(instrument, customTunings.value)
    return known.find((tuning) => tuning.id === id) ?? defaultChordTuning(instrument)
  })

  // The batch makes name and bass change as one, so the history does not record the new name over
  // the old bass. An unchanged bass is not written again.
  const selectLibraryChord = ({ root, quality, bass }: LookedUpChord): void =>
    batch(() => {
      name.value = { root, quality }
      if (bass !== chord.peek().bass) void changePreferences({ chordSlashBass: bass })
    })

  const selectedChordSymbol = computed(() => {
    const { bass, ...name } = chord.value
    return chordSymbolWithBass({ ...name, ...(bass && { bass }) })
  })
  const chordLibraryLevel = computed(() => chordLibraryLevelOf(uiPreferences.value.chordCount))

  // Kept outside the signals so that the computed below can return the last answer while the
  // mirror has none for the new chord. It is undefined until the first shapes arrive.
  let lastShapes: ChordShapesFound | undefined
  const chordShapes = computed(() => {
    const [symbol, level] = [selectedChordSymbol.value, chordLibraryLevel.value]
    const played = { instrument: tuning.value.instrument, tuningId: tuning.value.id, capo: capo.value }
    // Levels other than advanced all ask with 0, so switching between them repeats the same
    // request.
    const most = level === 'advanced' ? chordLibraryLevels.advanced : 0
    const shapes = mirrorOf(core.chords.shapesOfChord, symbol, played, most).value
    if (shapes) lastShapes = { chord: symbol, lookedUp: chord.peek(), ...played, shapes }
    return lastShapes
  })

  const shapeTools = createShapeTools(needs)

  return {
    chord: chord as ReadonlySignal<LookedUpChord>,
    /** As a song would write it. */
    selectedChordSymbol,
    /** How it is played. The shapes of the chord before stay until they are there. */
    chordShapes,
    /** The chord whose shapes show. */
    drawnChord: computed(() => chordShapes.value?.lookedUp ?? chord.peek()),
    chordCapo: capo as ReadonlySignal<number>,
    chordTuning: tuning,
    selectLibraryChord,
    ...createChordHistory({ chord, selectLibraryChord, onClose }),

    setChordInstrument: (chordInstrument: ChordInstrument): void =>
      void changePreferences({ chordInstrument }),

    // Stores the id under the instrument in use now, so to set another instrument's tuning, switch
    // to it first. The piano has no such preference and is left alone.
    setChordTuningForInstrument: (id: string): void => {
      const { instrument } = tuning.peek()
      if (instrument === 'piano') return
      const change: PreferenceChange = { [tuningPreferences[instrument]]: id }
      void changePreferences(change)
    },

    /** From now on it stays, whatever song is open. */
    setChordCapo: (chordCapo: number): void =>
      void changePreferences({ chordCapo, chordCapoFollowsSong: false }),

    chordLibraryLevel,

    /** Somebody wants to change the colours of diagrams: their settings come into view when they are drawn. */
    diagramColorsWanted: signal(false),

    /** The basic set holds only what is easy. */
    setChordLibraryLevel: (level: ChordLibraryLevel): void => {
      // The level is stored as its count and read back through chordLibraryLevelOf. Leaving the
      // basic level also switches easyOnly off again.
      void changePreferences({ chordCount: chordLibraryLevels[level] })
      shapeTools.changeShapeFilter({ easyOnly: level === 'basic' })
    },

    ...shapeTools,
  }
}
