import type { KeyboardEvent } from 'react'
import { useTabGates } from '../../ui/page/useTabGates.tsx'

/**
 * The chords of a chart are one stop of the Tab key. There the arrow keys go from chord to chord, and Enter does what a
 * tap does.
 */
export function useChordKeys(onPress: (chord: HTMLElement) => void) {
  const gates = useTabGates({
    isInside: (target) => chordAt(target) !== null,
    enter: (chart) => focusChord(firstInSight(chordsIn(chart))),
  })

  function onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const chord = chordAt(event.target)
    if (!chord || event.altKey || event.ctrlKey || event.metaKey) return
    if (event.key === 'Tab') return gates.leave(event.shiftKey)
    const step = { ArrowRight: 1, ArrowLeft: -1 }[event.key]
    if (step === undefined && event.key !== 'Enter' && event.key !== ' ') return
    event.preventDefault()
    if (step === undefined) return onPress(chord)
    const chords = chordsIn(event.currentTarget)
    focusChord(chords[chords.indexOf(chord) + step])
  }

  return { onKeyDown, before: gates.before, after: gates.after }
}

const chordAt = (target: EventTarget | null) =>
  target instanceof Element ? target.closest<HTMLElement>('[data-chord]') : null

const chordsIn = (chart: Element) => [...chart.querySelectorAll<HTMLElement>('[data-chord]')]

/**
 * Only the chord that had the focus last is a button. If all were, a browser would lead each tap on the words to the
 * chord that is nearest to the finger.
 */
function focusChord(chord: HTMLElement | undefined): void {
  if (!chord) return
  const last = chord.closest('article')?.querySelector('[data-chord][role]')
  last?.removeAttribute('tabindex')
  last?.removeAttribute('role')
  chord.tabIndex = -1
  chord.role = 'button'
  chord.focus()
}

/** Where the musician reads, not where the song begins. */
function firstInSight(chords: readonly HTMLElement[]): HTMLElement | undefined {
  const top = chords[0]?.closest('[tabindex="0"]')?.getBoundingClientRect().top ?? 0
  return chords.find((chord) => chord.getBoundingClientRect().top >= top) ?? chords.at(-1)
}
