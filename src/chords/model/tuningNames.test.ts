/*
 * Checks that names of tunings are translated phrase by phrase while unknown parts stay. The first
 * test uses a made-up locale whose marks reveal which phrase was recognized; the second runs the
 * built-in names of the tuner and the chord diagrams through the English texts and expects them
 * back unchanged.
 */
import { expect, test } from 'vitest'
import { createLocaleMessages, english } from '../../l10n/model/messages.ts'
import { chordInstruments, chordTuningsForInstrument } from './chordTunings.ts'
import { tunerInstrumentLabel } from './tunerInstrumentLabel.ts'
import { tunerInstruments, tunerPresetTunings } from './tunerTunings.ts'
import { localizeTuningNameText } from './tuningNames.ts'

// Short marks in place of a language show which phrases were found.
const marked = createLocaleMessages('de', {
  'Open {note}': '<offen {note}>',
  '{note} Standard': '<Normal {note}>',
  'Standard|tuning': '<Normal>',
  'Whole Step Down': '<Ganzton>',
  '{count}-Course {note}': '<{note}: {count} Chöre>',
  'course {course} octave': '<Oktave im {course}. Chor>',
  '–4th': '<Quarte tiefer>',
  'Bass|instrument': '<Bass>',
})

// In "Standard (GCEAE, course 3 octave)" the title and the two details are looked up separately:
// "GCEAE" is no known phrase and stays, while the 3 moves into the translation. The "6-Course G"
// row swaps note and count, so values must be filled in by name, not by position. "open g" shows
// that case matters.
test.each([
  ['Open G / Bluegrass (gDGBD)', '<offen G> / Bluegrass (gDGBD)'],
  ['B Standard (BEADF#B, –4th)', '<Normal B> (BEADF#B, <Quarte tiefer>)'],
  ['Standard (GCEAE, course 3 octave)', '<Normal> (GCEAE, <Oktave im 3. Chor>)'],
  ['Whole Step Down / D Standard (DGCFAD)', '<Ganzton> / <Normal D> (DGCFAD)'],
  ['6-Course G (GCFADG)', '<G: 6 Chöre> (GCFADG)'],
  ['Bass (EAD)', '<Bass> (EAD)'],
  ['DADGAD', 'DADGAD'],
  ['open g', 'open g'],
])('%s is translated phrase by phrase', (name, localized) => {
  expect(localizeTuningNameText(marked, name)).toBe(localized)
})

test('English shows every name as it stands', () => {
  const tunings = [
    ...tunerInstruments.flatMap(tunerPresetTunings),
    ...chordInstruments.flatMap((instrument) => chordTuningsForInstrument(instrument)),
  ]
  // Also catches a name that is taken apart at its separators and put together differently.
  for (const { name } of tunings) expect(localizeTuningNameText(english, name)).toBe(name)
  expect(tunerInstruments.map((instrument) => tunerInstrumentLabel(english, instrument))).toContain(
    'Bass (5-string)',
  )
})
