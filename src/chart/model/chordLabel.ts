import { type ChordNotation, chordNameInNamingSystem } from '../../chords/model/chordNotation.ts'
import { isKnownChordName } from '../../chords/model/chordSymbols.ts'
import { type ChordPlace, fingeringOccurrenceKey } from '../../chords/model/fingeringChoices.ts'

/** What stands above the lyric for a bracket: the chord as the musician reads it, or a remark such as [*slower]. */
export function chordLabel(
  place: ChordPlace,
  notation: ChordNotation,
  voicingSubscripts: ReadonlyMap<string, number>,
): string {
  if (!isKnownChordName(place.chord)) return place.chord.replace(/^\*/, '')
  const name = chordNameInNamingSystem(place.chord, notation)
  const voicing = voicingSubscripts.size > 0 && voicingSubscripts.get(fingeringOccurrenceKey(place))
  return voicing ? name + subscript(voicing) : name
}

export const subscript = (number: number) =>
  String(number).replace(/\d/g, (digit) => String.fromCharCode(0x2080 + Number(digit)))
