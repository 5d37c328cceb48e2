import { fretOf } from './fingeringPitches.ts'

export type ChordDiagramShape = {
  /** One for each string: -2 not decided yet, -1 muted, 0 open, n the n-th row of the diagram. */
  readonly positions: readonly number[]
  readonly fingers: readonly number[]
  readonly baseFret: number
  readonly barreStrings?: readonly number[] | null
  /** Counted on the neck, not in the diagram. */
  readonly barreFret?: number | null
}

export type DiagramBarre = {
  readonly first: number
  readonly last: number
  readonly row: number
  readonly finger: number
  /** The strings that the bar stands for, so that they need no dot of their own. */
  readonly covered: readonly number[]
}

export function diagramBarre(shape: ChordDiagramShape, fretCount: number): DiagramBarre | undefined {
  const strings = shape.barreStrings ?? []
  return strings.length === 0 ? inferredBarre(shape, fretCount) : storedBarre(shape, strings, fretCount)
}

function storedBarre(
  { positions, fingers, baseFret, barreFret }: ChordDiagramShape,
  strings: readonly number[],
  fretCount: number,
): DiagramBarre | undefined {
  if (strings.length < 2 || !barreFret) return undefined
  const row = barreFret - baseFret + 1
  if (row < 1 || row > fretCount) return undefined
  return {
    first: Math.min(...strings),
    last: Math.max(...strings),
    row,
    finger: fingers[strings[0]!] || 1,
    covered: strings.filter((string) => fretOf(positions[string]!, baseFret) === barreFret),
  }
}

/** Two strings that one finger holds in the same row need a bar, also when nobody stored one. */
function inferredBarre(
  { positions, fingers }: ChordDiagramShape,
  fretCount: number,
): DiagramBarre | undefined {
  for (const [first, position] of positions.entries()) {
    const finger = fingers[first] ?? 0
    if (position < 1 || finger < 1) continue
    const covered = [...positions.keys()].filter(
      (string) => positions[string] === position && fingers[string] === finger,
    )
    if (covered.length < 2) continue
    return { first, last: covered.at(-1)!, row: Math.min(position, fretCount), finger, covered }
  }
  return undefined
}
