import { chordQualities } from '../src/chords/model/chordQualities.ts'
import { chordPitchClasses, composeChordId } from '../src/chords/model/chordRecord.ts'
import { defaultChordTuning } from '../src/chords/model/chordTunings.ts'
import { generateFingerings } from '../src/chords/model/generateFingerings.ts'

const frame = 16

/** Every chord is asked for once, so that none is answered from memory. */
export async function chordShapes() {
  const tuning = defaultChordTuning('guitar')
  const times: number[] = []
  for (const root of ['C', 'C#', 'D', 'Eb', 'E', 'F', 'F#', 'G', 'Ab', 'A', 'Bb', 'B']) {
    for (const quality of chordQualities.keys()) {
      const chordId = composeChordId(root, quality)
      const pitchClasses = chordPitchClasses(root, quality)
      const start = performance.now()
      generateFingerings({ chordId, pitchClasses, root, instrument: 'guitar', tuning })
      times.push(performance.now() - start)
    }
  }
  times.sort((a, b) => a - b)
  const percentile = (share: number) => times[Math.floor(times.length * share)]!
  const comparedTo = `one frame (${frame} ms); ${times.length} guitar chords`
  return [
    {
      name: 'Shapes of a new chord, median',
      value: percentile(0.5),
      unit: 'ms',
      comparedTo,
      limit: frame / 4,
    },
    {
      name: 'Shapes of a new chord, 95th of 100',
      value: percentile(0.95),
      unit: 'ms',
      comparedTo,
      limit: frame,
    },
  ]
}
