/*
 * Checks that free text yields instruments in the order they are named, each once, and nothing for
 * unknown words or blanks.
 */
import { expect, test } from 'vitest'
import { guessMemberInstruments } from './instrument.ts'

test.for([
  ['Gitarre UND Gesang', 'guitar vocals'],
  ['Keys / Backing Vocals', 'piano vocals'],
  ['E-Gitarre, Lead-Gitarre; Akustik-Gitarre', 'guitarElectric guitarLead guitar'],
  ['Kontrabass + Bassgitarre', 'strings bass'],
  ['Panflöte | Querflöte', 'panflute flute'],
  ['Vocals, vocals', 'vocals'],
  ['Gitarre u. Gesang', 'guitar vocals'],
  ['DJ', ''],
  [' ', ''],
])('"%s" is played on: %s', ([plays, instruments]) => {
  expect(guessMemberInstruments(plays!).join(' ')).toBe(instruments)
})
