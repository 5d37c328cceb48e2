import { batch, computed, effect, type ReadonlySignal, signal } from '@preact/signals-core'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { type ChordBrowserHistory, type LookedUpChord, visitChord } from '../model/chordHistory.ts'

interface Needs extends Pick<PageNeeds, 'onClose'> {
  /** The one that shows. */
  readonly chord: ReadonlySignal<LookedUpChord>
  readonly selectLibraryChord: (chord: LookedUpChord) => void
}

/** Remembers which chords were looked up, however that was done. */
export function createChordHistory({ chord, selectLibraryChord, onClose }: Needs) {
  const history = signal<ChordBrowserHistory>({ entries: [], index: -1 })
  onClose(
    effect(() => {
      const shown = chord.value
      history.value = visitChord(history.peek(), shown)
    }),
  )

  let typed: LookedUpChord | undefined
  /** Letter by letter: A, Am and Am7 are one chord to step back to. */
  const typeChord = (chord: LookedUpChord, isFirstLetter: boolean): void => {
    const { entries, index } = history.peek()
    if (!isFirstLetter && typed && entries[index] === typed)
      history.value = { entries: entries.slice(0, index), index: index - 1 }
    const before = history.peek()
    selectLibraryChord(chord)
    const after = history.peek()
    typed = after === before ? undefined : after.entries[after.index]
  }

  const stepHistory = (step: 1 | -1): void => {
    const { entries, index } = history.peek()
    const entry = entries[index + step]
    if (!entry) return
    batch(() => {
      history.value = { entries, index: index + step }
      selectLibraryChord(entry)
    })
  }

  return {
    /** How far the musician can step back and forward. */
    canStepHistory: computed(() => ({
      back: history.value.index > 0,
      forward: history.value.index < history.value.entries.length - 1,
    })),
    stepHistory,
    typeChord,
  }
}
