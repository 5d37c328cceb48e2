/*
 * Turns an instrument key into the text that the given `t` returns for its English label.
 */
import type { Messages } from '../../l10n/model/messages.ts'
import type { ChordInstrument } from './chordTunings.ts'

const labels = {
  guitar: 'Guitar',
  ukulele: 'Ukulele',
  mandolin: 'Mandolin',
  banjo: 'Banjo',
  piano: 'Piano',
} as const

export function chordInstrumentLabel(t: Messages, instrument: ChordInstrument): string {
  return t(labels[instrument])
}
