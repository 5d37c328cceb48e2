/*
 * Fills the sections of a progression with chords drawn by chance. For each section a template is
 * picked by weight, its steps become chords of the key, and complexity and mood colour their
 * qualities. Complex wishes may then get an extra or a replaced chord, and voice leading comes
 * last because it depends on the final chords. Chance comes in through the random argument alone,
 * so a fixed function repeats the same chords.
 */
import { chordIntervals } from '../../chords/model/chordQualities.ts'
import { chordSubstitutions } from '../../chords/model/chordSubstitutions.ts'
import { diatonicSevenths, diatonicTriads } from '../../chords/model/diatonicChords.ts'
import { flatNoteNames, notePitchClass, toPitchClass } from '../../chords/model/noteSpelling.ts'
import {
  chordMidiNotes,
  isMinorMood,
  type ProgressionChord,
  type ProgressionGenre,
  type ProgressionWorkspace,
  progressionSections,
} from './progression.ts'
import {
  type ProgressionStep,
  type ProgressionTemplate,
  selectProgressionTemplates,
} from './progressionTemplates.ts'

/** From 0 up to, but without, 1. */
export type Random = () => number

const randomKeys = ['C', 'Db', 'D', 'Eb', 'E', 'F', 'F#', 'G', 'Ab', 'A', 'Bb', 'B']

const tempos: Readonly<Record<ProgressionGenre, number>> = {
  pop: 110,
  rock: 120,
  blues: 80,
  jazz: 130,
  folk: 100,
  funk: 104,
  country: 110,
}

/** Every section gets new chords; the key is drawn too, unless the musician chose one. */
export function generateProgression(
  progression: ProgressionWorkspace,
  random: Random,
  newId: () => string,
): ProgressionWorkspace {
  const { keyFixed, genre, tempo, tempoLocked } = progression
  const key = keyFixed ? progression.key : pick(randomKeys, random)
  // Each section is drawn by itself, so voice leading starts afresh in each. The drawn chords
  // carry "verse" as a placeholder until their real section is set here.
  const chords = progressionSections(progression).flatMap((section) =>
    drawSectionProgression({ ...progression, key }, random, newId).map((chord) => ({ ...chord, section })),
  )
  return { ...progression, key, chords, tempo: tempoLocked ? tempo : tempos[genre] }
}

function drawSectionProgression(
  request: ProgressionWorkspace,
  random: Random,
  newId: () => string,
): ProgressionChord[] {
  const { genre, mood, complexity, key, minor } = request
  const template = pickTemplate(selectProgressionTemplates(genre, minor), isMinorMood(mood), random)
  const mode = minor ? 'minor' : 'major'
  // These genres have sevenths even when simple; colourQuality then leaves them as they are.
  const hasSevenths = complexity !== 'simple' || ['blues', 'jazz', 'funk'].includes(genre)
  const scale = (hasSevenths ? diatonicSevenths : diatonicTriads)(key, mode)
  // A lowered step moves the root down a semitone and spells it flat: the seventh degree of C
  // turns from B into Bb. The quality is that of the template, or else that of the degree before
  // lowering.
  const chords = template.steps.map((step): ProgressionChord => {
    // Degrees count from 1, the scale from 0.
    const { root, quality } = scale[step.degree - 1]!
    return {
      id: newId(),
      root: step.isLowered ? flatNoteNames[toPitchClass(notePitchClass(root) - 1)]! : root,
      quality: colourQuality(step.quality ?? quality, step, request, random),
      section: 'verse',
      beats: step.beats,
      octaveShift: 0,
    }
  })
  return withVoiceLeading(complexity === 'complex' ? addComplexSubstitutions(chords, random, newId) : chords)
}

/** Dark songs like to begin away from home, bright ones to pass the dominant. */
function pickTemplate(
  templates: readonly ProgressionTemplate[],
  isDark: boolean,
  random: Random,
): ProgressionTemplate {
  // Of two templates with weight 1, where just the first passes the dominant, a bright song gives
  // them 1.4 and 1, so the first has a chance of 1.4 in 2.4.
  const weighted = templates.map((template) => {
    const { weight, steps } = template
    const fits = isDark ? steps[0]!.degree !== 1 : steps.some(({ degree }) => degree === 5)
    return { template, weight: weight * (fits ? (isDark ? 1.3 : 1.4) : 1) }
  })
  // The draw is used up weight by weight. With weights 1.4 and 1, a random 0.5 gives 1.2 and ends
  // in the first; 0.7 gives 1.68, leaves 0.28 and ends in the second.
  let rest = random() * weighted.reduce((sum, { weight }) => sum + weight, 0)
  for (const { template, weight } of weighted) {
    rest -= weight
    if (rest <= 0) return template
  }
  // Rounding can leave a tiny rest after the last weight.
  return templates.at(-1)!
}

function colourQuality(
  quality: string,
  { degree }: ProgressionStep,
  { complexity, genre, mood }: ProgressionWorkspace,
  random: Random,
): string {
  const intervals = chordIntervals(quality)
  // A flat fifth without a perfect one: such a chord keeps its quality in any mood.
  const isDiminished = intervals.includes(6) && !intervals.includes(7)
  if (complexity === 'simple' || isDiminished) return quality
  const isMajor = intervals.includes(4)
  const isMinor = intervals.includes(3)
  // Tested apart from other major chords, because a sixth or a major seventh would take away its
  // pull.
  const isDominant = isMajor && intervals.includes(10)
  const either = (first: string, second: string) => pick([first, second], random)

  // Goes before the mood, which has no say in complex jazz.
  if (complexity === 'complex' && genre === 'jazz') {
    if (isDominant) return either('13', '9')
    return isMajor ? 'maj9' : isMinor ? 'min9' : quality
  }
  switch (mood) {
    case 'happy':
      return isMajor && !isDominant ? either('6', 'add9') : quality
    case 'sad':
      return isMinor ? either('min9', 'min7') : quality
    case 'powerful':
      // Neither quality has a third, so in a minor key these degrees lose their minor sound too.
      return (degree === 1 || degree === 4) && !isDominant ? either('5', 'sus4') : quality
    case 'dreamy':
      if (isDominant) return '9'
      return isMajor ? either('maj9', 'add9') : isMinor ? 'min9' : quality
    case 'dark':
      return isMinor ? 'min7' : quality
    case 'uplifting':
      if (isDominant) return quality
      return isMajor ? either('add9', 'maj7') : isMinor ? 'min7' : quality
  }
}

/** Now and then a chord is led to by its own dominant, or a dominant comes from the other side. */
function addComplexSubstitutions(
  chords: readonly ProgressionChord[],
  random: Random,
  newId: () => string,
): readonly ProgressionChord[] {
  if (chords.length < 2) return chords
  let changed = chords
  if (random() < 0.6) {
    // From 1 to the last index, so the opening chord stays the first. With four chords, 0.5 gives
    // 1 + 1 = 2.
    const place = 1 + Math.floor(random() * (chords.length - 1))
    const target = chords[place]!
    const approach = chordSubstitutions(target.root, target.quality).find(
      ({ reason }) => reason === 'secondaryDominant',
    )
    if (approach) {
      const { root, quality } = approach
      // The new chord copies the beats of its target, which makes the section longer, and needs an
      // id of its own.
      changed = changed.toSpliced(place, 0, { ...target, id: newId(), root, quality })
    }
  }
  if (random() >= 0.4) return changed
  // The first dominant in order; it can be the one that was just put in.
  const place = changed.findIndex(({ quality }) => {
    const intervals = chordIntervals(quality)
    return intervals.includes(4) && intervals.includes(10)
  })
  // Undefined when the search gave -1; then the chords stay as they are.
  const dominant = changed[place]
  const substitute =
    dominant &&
    chordSubstitutions(dominant.root, dominant.quality).find(({ reason }) => reason === 'tritoneSub')
  if (!dominant || !substitute) return changed
  return changed.with(place, { ...dominant, root: substitute.root, quality: substitute.quality })
}

/** Each chord lies in the octave that is nearest to the one before. */
export function withVoiceLeading(chords: readonly ProgressionChord[]): ProgressionChord[] {
  // The mean pitch of the chord before, with its shift. The first chord is measured against itself
  // and so stays at 0.
  let before: number | undefined
  return chords.map((chord) => {
    const notes = chordMidiNotes({ ...chord, octaveShift: 0 })
    // A chord without notes is passed over; the next one is compared with the last that had some.
    if (notes.length === 0) return { ...chord, octaveShift: 0 }
    const mean = notes.reduce((sum, note) => sum + note, 0) / notes.length
    const distance = (shift: number) => Math.abs(mean + shift - (before ?? mean))
    // With 64 before and a mean of 75 now, the shifts -12, 0 and 12 leave distances of 1, 11 and
    // 23, so -12 wins. In a tie the lower shift stays.
    const octaveShift = [-12, 0, 12].reduce((best, shift) =>
      distance(shift) < distance(best) ? shift : best,
    )
    before = mean + octaveShift
    return { ...chord, octaveShift }
  })
}

/**
 * The list must not be empty, and random must stay below 1.
 */
const pick = <Value>(values: readonly Value[], random: Random): Value =>
  values[Math.floor(random() * values.length)]!
