/*
 * Turns a drawn shape into the notes it sounds, from its tuning and the capo, and hands them to
 * PlayNotesButton, which draws nothing while no sound is available.
 */
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { ChordFingering } from '../model/chordFingering.ts'
import { chordTuningById } from '../model/chordTunings.ts'
import { fingeringNotes } from '../model/fingeringNotes.ts'
import { PlayNotesButton } from './PlayNotesButton.tsx'

type Props = { readonly shape: ChordFingering; readonly capo: number }

/** Lets a shape be heard on its instrument. */
export function PlayShapeButton({ shape, capo }: Props) {
  const t = useMessages()
  const customTunings = useValue(useCore().chords.customChordTunings)
  // The custom tunings have to be passed along because a shape may refer to one of the musician's
  // own tunings by id.
  const tuning = chordTuningById(shape.tuningId, customTunings)
  return (
    <PlayNotesButton
      label={t('Play this voicing')}
      notes={fingeringNotes(shape, tuning, capo)}
      instrument={shape.instrument}
    />
  )
}
