/** A line numbers its own segments, so that it stays the same when others are written above it. */
export function segmentIdOf(chord: Element): number {
  const line = chord.closest('[data-first-segment]')!
  return Number(line.getAttribute('data-first-segment')) + Number(chord.getAttribute('data-segment'))
}
