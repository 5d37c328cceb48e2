/*
 * Takes notes from a fretboard or a piano keyboard and lists the chords that they may form. Which
 * input shows depends on the instrument of the tuning; both end up as notes and a bass, from which
 * the matches are worked out anew on each render. Pressing a match answers with its root, quality
 * and bass.
 */
import { useState } from 'react'
import {
  type ChordEditorState,
  clearChordShape,
  newChordEditorState,
} from '../../chords/model/chordEditorState.ts'
import { chordFinderInput } from '../../chords/model/chordFinderInput.ts'
import { chordNameInNamingSystem } from '../../chords/model/chordNotation.ts'
import { chordSymbolWithBass } from '../../chords/model/chordSymbols.ts'
import type { ChordTuning } from '../../chords/model/chordTunings.ts'
import { recognizeChords } from '../../chords/model/recognizeChords.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Chip } from '../../ui/page/Chip.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import type { LookedUpChord } from '../model/chordHistory.ts'
import { BaseFretStepper } from './BaseFretStepper.tsx'
import css from './FindChordDialog.module.css'
import { FretboardPad } from './FretboardPad.tsx'
import { type HeldKeys, NotePad, noKeys } from './NotePad.tsx'

type Props = { readonly tuning: ChordTuning; onAnswer(chord: LookedUpChord): void }

/** Names the chord that a hand holds. */
export function FindChordDialog({ tuning, onAnswer }: Props) {
  const t = useMessages()
  const notation = usePreference('chordNotation')
  const isPiano = tuning.instrument === 'piano'
  // The function runs on the first render only, so a tuning that changes while the dialog stays
  // mounted does not start a new shape.
  const [shape, setShape] = useState<ChordEditorState>(() => newChordEditorState('finder', '', tuning))
  const [keys, setKeys] = useState<HeldKeys>(noKeys)
  // Both states exist for any instrument, but only one is read. The keys already carry notes and
  // bass; a fretboard shape needs its tuning to be turned into them.
  const { notes, bass } = isPiano ? keys : chordFinderInput(shape, tuning)
  // Nothing found, as with no notes at all, leads to the hint to add more. Exact matches are shown
  // as selected chips. Names follow the preferred notation, while the answer carries the plain
  // parts, with null for a missing bass.
  const found = recognizeChords(notes, bass)

  return (
    <Dialog
      title={t('Find chord')}
      leaveLabel={t('Close')}
      actions={
        <Button
          look="quiet"
          disabled={notes.length === 0}
          onClick={() => {
            // Clears both inputs, which spares asking for the instrument; the one that is not in
            // use is empty anyway.
            setShape(clearChordShape(shape))
            setKeys(noKeys)
          }}
        >
          {t('Clear', 'chord finder')}
        </Button>
      }
    >
      <p className={css.hint}>
        {isPiano
          ? t("Pick the notes you're playing; the matching chord names appear below.")
          : t("Tap the fretboard to place the notes you're holding; the matching chord names appear below.")}
      </p>
      {isPiano ? (
        <NotePad keys={keys} onChange={setKeys} />
      ) : (
        <>
          <FretboardPad undecidedIsSilent state={shape} tuning={tuning} onChange={setShape} />
          <div className={css.base}>
            <BaseFretStepper state={shape} onChange={setShape} />
          </div>
        </>
      )}
      <h3 className={css.title}>{t('Matches')}</h3>
      <div className={css.matches} role="status">
        {found.length === 0 && <p className={css.hint}>{t('Add more notes to identify a chord.')}</p>}
        {found.map((chord) => (
          <Chip
            key={chordSymbolWithBass(chord)}
            selected={chord.kind === 'exact'}
            onPress={() => onAnswer({ root: chord.root, quality: chord.quality, bass: chord.bass ?? null })}
          >
            {chordNameInNamingSystem(chordSymbolWithBass(chord), notation)}
          </Chip>
        ))}
      </div>
    </Dialog>
  )
}
