/*
 * Checks chord diagrams without rendering them: paintChordDiagram returns plain drawing steps, and
 * the helpers here pick out circles, texts and rounded boxes. Each test changes a few fields of
 * the shared options or shapes by spreading them into a new object, so the tests don't influence
 * each other. The small numbers used as colours tell which role a mark was painted in.
 */
import { expect, test } from 'vitest'
import { defaultChordTuning } from './chordTunings.ts'
import type { ChordDiagramShape } from './diagramBarre.ts'
import type { DrawingStep } from './drawing.ts'
import { type ChordDiagramOptions, paintChordDiagram } from './paintChordDiagram.ts'

/**
 * With no background colour no box is painted behind the diagram, so the boxes that remain are the
 * nut, a capo or a bar.
 */
const colors = {
  background: null,
  ink: 1,
  line: 2,
  nut: 3,
  dot: 4,
  root: 5,
  bass: 6,
  accent: 4,
  onAccent: 7,
}

const options: ChordDiagramOptions = {
  width: 100,
  height: 130,
  fretCount: 4,
  capo: 0,
  colors,
  tuning: defaultChordTuning('guitar'),
  showNoteNames: false,
  showFingerNumbers: false,
}

const openC: ChordDiagramShape = { positions: [-1, 3, 2, 0, 1, 0], fingers: [0, 3, 2, 0, 1, 0], baseFret: 1 }
const barreF: ChordDiagramShape = {
  positions: [1, 3, 3, 2, 1, 1],
  fingers: [1, 3, 4, 2, 1, 1],
  baseFret: 1,
  barreStrings: [0, 4, 5],
  barreFret: 1,
}

/** The colours of what is drawn on each string: a filled dot, or the ring above the nut. */
function marks(steps: readonly DrawingStep[]): Record<string, number | undefined> {
  const circles = steps.filter((step) => step.kind === 'circle')
  const lines = steps.filter((step) => step.kind === 'line')
  // Only the strings are lines with the same x at both ends; frets run across and the cross of a
  // muted string is slanted. A circle's x is looked up among them exactly, which works because
  // both come from the same calculation. Muted strings have no circle and so no entry.
  const strings = lines.filter((line) => line.from[0] === line.to[0]).map((line) => line.from[0])
  return Object.fromEntries(
    circles.map((circle) => [strings.indexOf(circle.center[0]), circle.fill ?? circle.outline?.color]),
  )
}

const texts = (steps: readonly DrawingStep[]) =>
  steps.filter((step) => step.kind === 'text').map((step) => step.text)

/**
 * The plain nut has no radius and is not counted; a capo would be.
 */
const bars = (steps: readonly DrawingStep[]) => steps.filter((step) => step.kind === 'box' && step.radius)

test('root and bass stand out, and a bass that is the root counts as root', () => {
  const withRoot = { ...options, rootPitchClass: 0 }
  expect(marks(paintChordDiagram(openC, options))).toEqual({ 1: 4, 2: 4, 3: 1, 4: 4, 5: 1 })
  // The strings 1 and 4 both sound C. String 1 is also the lowest that sounds, yet it gets 5 for
  // the root and not 6 for the bass.
  expect(marks(paintChordDiagram(openC, withRoot))).toEqual({ 1: 5, 2: 4, 3: 1, 4: 5, 5: 1 })

  const overG = { ...openC, positions: [3, 3, 2, 0, 1, 0] }
  // The third fret of the low E string is G, so string 0 becomes the bass while C on string 1
  // stays the root.
  expect(marks(paintChordDiagram(overG, withRoot))).toMatchObject({ 0: 6, 1: 5 })
  // With a capo on the second fret the same hand plays D.
  expect(marks(paintChordDiagram(openC, { ...options, capo: 2, rootPitchClass: 2 }))).toMatchObject({ 1: 5 })
})

test('the high first string of a ukulele is not its bass', () => {
  const ukulele = { ...options, tuning: defaultChordTuning('ukulele'), rootPitchClass: 5 }
  const openF = { positions: [2, 0, 1, 0], fingers: [2, 0, 1, 0], baseFret: 1 }
  // The strings sound A, C, F, A. C on string 1 is the lowest note although string 0 comes first,
  // so it is the bass, and F on string 2 is the root.
  expect(marks(paintChordDiagram(openF, ukulele))).toEqual({ 0: 4, 1: 6, 2: 5, 3: 1 })
})

test('a barre is one bar with one number, under the dots of root and bass', () => {
  const steps = paintChordDiagram(barreF, { ...options, rootPitchClass: 5 })
  expect(bars(steps)).toHaveLength(1)
  expect(texts(steps)).toEqual(['1'])
  // String 4 has no entry: its C is neither root nor bass, so the bar stands for it. The strings 0
  // and 5 sound F and keep their dots on top of the bar.
  expect(marks(steps)).toEqual({ 0: 5, 1: 4, 2: 5, 3: 4, 5: 5 })

  // A white number at the end of the bar would stand half on white paper.
  const numbered = paintChordDiagram(barreF, { ...options, showFingerNumbers: true })
  // The bar is painted before the single dots, so its 1 comes first; the others follow from string
  // to string.
  expect(texts(numbered)).toEqual(['1', '3', '4', '2'])
})

test('strings held by one finger get a bar that nobody stored', () => {
  const openA = { positions: [-1, 0, 2, 2, 2, 0], fingers: [0, 0, 1, 1, 1, 0], baseFret: 1 }
  const steps = paintChordDiagram(openA, options)
  expect(bars(steps)).toHaveLength(1)
  // The three fretted strings lie under the bar, so only the open ones leave a circle.
  expect(marks(steps)).toEqual({ 1: 1, 5: 1 })

  const twoStrings = { positions: [-1, 0, 2, 2, 1, 0], fingers: [0, 0, 2, 2, 1, 0], baseFret: 1 }
  expect(texts(paintChordDiagram(twoStrings, { ...options, showFingerNumbers: true }))).toEqual(['2', '1'])
})

test('no fretted string vanishes when its barre cannot be drawn', () => {
  for (const barre of [{ barreStrings: [0] }, { barreFret: 9 }, { barreFret: null }]) {
    const steps = paintChordDiagram({ ...barreF, ...barre }, options)
    expect(bars(steps)).toHaveLength(0)
    // Without a bar nothing covers the strings 0, 4 and 5, so each of them must get its own dot.
    expect(Object.keys(marks(steps))).toHaveLength(6)
  }
})

test('above the first frets a number takes the place of the nut, and names stand below the strings', () => {
  const high = { positions: [-1, -2, 1, 1, 1, 3], fingers: [], baseFret: 5 }
  const steps = paintChordDiagram(high, { ...options, showNoteNames: true })
  expect(steps.some((step) => step.kind === 'box')).toBe(false)
  // Positions count from the base fret: 1 on the D string is the fifth fret, G. The muted string
  // and the undecided one, -2, have no name.
  expect(texts(steps)).toEqual(['5', 'G', 'C', 'E', 'B'])
})

test.each([
  [100, 130],
  [24, 30],
  [600, 800],
])('everything stays inside a diagram of %d by %d', (width, height) => {
  const size = { width, height, showNoteNames: true, showFingerNumbers: true }
  for (const step of paintChordDiagram(barreF, { ...options, ...size })) {
    if (step.kind !== 'circle') continue
    const [x, y] = step.center
    expect(x - step.radius).toBeGreaterThan(0)
    expect(x + step.radius).toBeLessThan(width)
    expect(y + step.radius).toBeLessThan(height)
  }
})
