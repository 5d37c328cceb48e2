/** One string, or several that one finger presses in the same fret. */
type Grip = { readonly fret: number; readonly strings: readonly number[] }

/**
 * The fingers that a teacher would show for a shape of absolute frets, 0 for strings that need none; undefined
 * when four fingers cannot hold it. A finger lies across several strings only when there are too few for one
 * each, or when the small barre is the natural grip, as in the four-string F.
 */
export function chooseFingers(frets: readonly number[]): number[] | undefined {
  const fretted = frets.filter((fret) => fret > 0)
  const lowest = Math.min(...fretted)
  let grips: Grip[] = frets
    .flatMap((fret, string) => (fret > 0 ? [{ fret, strings: [string] }] : []))
    .sort((a, b) => a.fret - b.fret)

  for (const fret of [...new Set(fretted)].sort((a, b) => a - b)) {
    if (grips.length <= 4 && !(fret === lowest && isSmallBarre(frets, fret))) continue
    const strings = [...frets.keys()].filter((string) => frets[string] === fret)
    // Only the index finger can lie behind the others; another one presses neighbouring strings.
    const together = fret === lowest ? strings : longestRun(strings)
    grips = [...grips.filter((grip) => !together.includes(grip.strings[0]!)), { fret, strings: together }]
  }
  grips.sort((a, b) => a.fret - b.fret || a.strings[0]! - b.strings[0]!)
  if (grips.length > 4) return undefined

  const fingers = frets.map(() => 0)
  let finger = grips.length === 1 && frets.includes(0) ? Math.min(2, lowest - 1) : 0
  for (const [index, { fret, strings }] of grips.entries()) {
    const fingersLeft = grips.length - index - 1
    finger = Math.min(Math.max(finger + 1, fret - lowest + 1), 4 - fingersLeft)
    for (const string of strings) fingers[string] = finger
  }
  return fingers
}

function isSmallBarre(frets: readonly number[], lowest: number): boolean {
  const first = frets.indexOf(lowest)
  const count = frets.filter((fret) => fret === lowest).length
  const isUnbroken = first + count === frets.length && frets.slice(first).every((fret) => fret === lowest)
  return isUnbroken && count > 1 && (count > 3 || frets.some((fret) => fret > lowest))
}

function longestRun(strings: readonly number[]): readonly number[] {
  const runs = strings.map((first, index) =>
    strings.slice(index).filter((string, step) => string === first + step),
  )
  return runs.reduce((longest, run) => (run.length > longest.length ? run : longest), [])
}
