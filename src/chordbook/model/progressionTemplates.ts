import type { ProgressionGenre } from './progression.ts'

export interface ProgressionStep {
  /** 1 to 7 of the scale. */
  readonly degree: number
  readonly isLowered: boolean
  /** Without it the scale decides. */
  readonly quality?: '7' | 'major'
  readonly beats: number
}

export interface ProgressionTemplate {
  readonly minor: boolean
  /** How often it is drawn, compared to the others of its genre. */
  readonly weight: number
  readonly steps: readonly ProgressionStep[]
}

/** "b7M": the lowered seventh degree as a major chord; "57": the fifth as a dominant; "1:8": eight beats long. */
const progressionTemplatesByGenre: Readonly<Record<ProgressionGenre, readonly string[]>> = {
  pop: [
    'major 5 1 5 6 4',
    'major 3 6 4 1 5',
    'major 2 1 6 4 5',
    'major 1 1 4 5 4',
    'minor 3 1 6 3 7',
    'minor 2 1 7 6 7',
  ],
  rock: ['major 4 1 b7M 4 1', 'major 2 1 4 5', 'major 1 1 5 6 4', 'minor 3 1 6 7 1', 'minor 2 1 7 6 57'],
  blues: ['major 5 17 17 17 17 47 47 17 17 57 47 17 57', 'major 3 17 47 17 57', 'minor 4 1 4 1 57'],
  jazz: ['major 5 2 5 1:8', 'major 3 2 5 1 6', 'major 2 3 67 2 5', 'minor 3 2 57 1:8'],
  folk: ['major 4 1 4 1 5', 'major 3 1 5 4 1', 'major 2 6 4 1 5', 'minor 3 1 7 6 7', 'minor 2 1 4 1 57'],
  funk: ['major 3 17:8 17:8', 'major 2 2 5', 'minor 3 1:8 1:8', 'minor 2 1 4'],
  country: ['major 4 1 4 5 1', 'major 2 1 5 6 4', 'minor 2 1 6 7 1', 'minor 2 1 4 57 1'],
}

/** The patterns of a genre in this mode, or all of them when it has none. */
export function selectProgressionTemplates(genre: ProgressionGenre, minor: boolean): ProgressionTemplate[] {
  const all = progressionTemplatesByGenre[genre].map(readTemplate)
  const ofMode = all.filter((template) => template.minor === minor)
  return ofMode.length > 0 ? ofMode : all
}

function readTemplate(text: string): ProgressionTemplate {
  const [mode, weight, ...steps] = text.split(' ')
  return { minor: mode === 'minor', weight: Number(weight), steps: steps.map(readStep) }
}

function readStep(text: string): ProgressionStep {
  const [, lowered, degree, quality, beats] = /^(b?)(\d)([7M]?)(?::(\d))?$/.exec(text)!
  return {
    degree: Number(degree),
    isLowered: lowered !== '',
    ...(quality && { quality: quality === '7' ? '7' : 'major' }),
    beats: Number(beats ?? 4),
  }
}
