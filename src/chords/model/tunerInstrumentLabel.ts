/*
 * Gives the translated name of a tuner instrument, from a table or, for basses and banjos, from
 * one message with a string count.
 */
import type { Messages } from '../../l10n/model/messages.ts'
import type { TunerInstrument } from './tunerTunings.ts'

const labels = {
  allNotes: 'All Notes (chromatic)',
  guitar: 'Guitar',
  baritoneGuitar: 'Baritone Guitar',
  ukulele: 'Ukulele',
  mandolin: 'Mandolin',
  violin: 'Violin / Fiddle',
  viola: 'Viola',
  cello: 'Cello',
  doubleBass: 'Double Bass',
  dulcimer: 'Mountain Dulcimer',
  lute: 'Lute (Renaissance)',
  bouzouki: 'Bouzouki',
  cavaquinho: 'Cavaquinho',
  cuatro: 'Cuatro',
  tres: 'Tres (Cuban)',
  oud: 'Oud',
  charango: 'Charango',
  saz: 'Saz / Bağlama',
  balalaika: 'Balalaika',
  domra: 'Domra',
  shamisen: 'Shamisen',
} as const

export function tunerInstrumentLabel(t: Messages, instrument: TunerInstrument): string {
  switch (instrument) {
    case 'bass4':
    case 'bass5':
    case 'bass6':
      // The count is the last character of the key, so 'bass5' gives 5; this works only for a
      // single digit.
      return t('Bass ({count}-string)', { count: Number(instrument.at(-1)) })
    case 'banjo4':
    case 'banjo5':
      return t('Banjo ({count}-string)', { count: Number(instrument.at(-1)) })
    default:
      // Each instrument without a case above needs its entry in the table.
      return t(labels[instrument])
  }
}
