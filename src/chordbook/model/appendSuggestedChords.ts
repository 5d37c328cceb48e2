/*
 * Finds up to two chords for a section and puts them at its end. Scale chords on roots that the
 * section lacks come first; once each root of the scale is there, a single secondary dominant is
 * offered instead. The key is read from the section's chords, and from the workspace where they
 * give none.
 */
import { chordSubstitutions } from '../../chords/model/chordSubstitutions.ts'
import { diatonicSevenths, diatonicTriads } from '../../chords/model/diatonicChords.ts'
import { notePitchClass } from '../../chords/model/noteSpelling.ts'
import { withVoiceLeading } from './generateProgression.ts'
import {
  chordsOfSection,
  type ProgressionChord,
  type ProgressionSection,
  type ProgressionWorkspace,
  progressionKey,
  replaceSectionChords,
} from './progression.ts'

const mostSuggestions = 2

/** Lengthens a section by chords that fit its key and are not there yet. */
export function appendSuggestedChords(
  progression: ProgressionWorkspace,
  section: ProgressionSection,
  newId: () => string,
): ProgressionWorkspace {
  const chords = chordsOfSection(progression, section)
  const added = suggestChordsForSection(chords, progression).map(
    ({ root, quality }): ProgressionChord => ({
      id: newId(),
      root,
      quality,
      section,
      beats: 4,
      octaveShift: 0,
    }),
  )
  // The same object tells the caller that nothing was found.
  if (added.length === 0) return progression
  // The old chords go through voice leading too, so their octave shifts are set anew.
  return replaceSectionChords(progression, section, withVoiceLeading([...chords, ...added]))
}

function suggestChordsForSection(
  chords: readonly ProgressionChord[],
  { key, minor, complexity }: ProgressionWorkspace,
): readonly Pick<ProgressionChord, 'root' | 'quality'>[] {
  const found = progressionKey(chords)
  // A found key of Am gives the tonic A and the mode minor.
  const tonic = found?.replace(/m$/, '') ?? key
  const mode = (found ? found.endsWith('m') : minor) ? 'minor' : 'major'
  // Pitch classes make C# and Db one root. Quality does not count here: a C7 also keeps the plain
  // C of the scale out.
  const used = new Set(chords.map(({ root }) => notePitchClass(root)))
  const scale = (complexity === 'simple' ? diatonicTriads : diatonicSevenths)(tonic, mode)
  const unused = scale.filter(({ root }) => !used.has(notePitchClass(root)))
  if (unused.length > 0) return unused.slice(0, mostSuggestions)

  // The whole scale is there already: from now on dominants lead back into it.
  const known = new Set(chords.map(({ root, quality }) => `${notePitchClass(root)} ${quality}`))
  // Here quality counts: G major in the section does not keep out G7, the dominant of C.
  const approaches = chords.flatMap(({ root, quality }) =>
    chordSubstitutions(root, quality).filter(({ reason }) => reason === 'secondaryDominant'),
  )
  return approaches
    .filter(({ root, quality }) => !known.has(`${notePitchClass(root)} ${quality}`))
    .slice(0, 1)
}
