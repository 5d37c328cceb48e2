/*
 * Shows a dialog with the shapes a chord can be played with and writes the choice into the song's
 * style. The shapes for the chord, instrument, tuning and capo come from the chords core, pass the
 * shape filter and appear as tiles. Pressing a tile only sets local state; the style changes when
 * Assign, Assign all, Reset or a double click on a tile goes through save. Assignments are read
 * and written with the current transposition steps, so the same steps must go into both
 * directions.
 */
import Plus from 'lucide-react/icons/plus'
import { useRef, useState } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import {
  assignFingeringToAllOccurrences,
  chooseFingering,
  fingeringAssignmentsForSong,
} from '../../chart/model/fingeringAssignments.ts'
import { ChordDiagramTile } from '../../chart/page/ChordDiagramTile.tsx'
import type { ChordFingering } from '../../chords/model/chordFingering.ts'
import { chordInstrumentLabel } from '../../chords/model/chordInstrumentLabel.ts'
import { chordNameInNamingSystem } from '../../chords/model/chordNotation.ts'
import { filterFingerings } from '../../chords/model/chordShapeFilter.ts'
import { normalizeChordName } from '../../chords/model/chordSymbols.ts'
import {
  chordInstrumentFromKey,
  chordTuningById,
  defaultChordTuning,
} from '../../chords/model/chordTunings.ts'
import {
  type ChordPlace,
  fingeringAssignmentFor,
  fingeringOccurrenceKey,
} from '../../chords/model/fingeringChoices.ts'
import { localizedTuningName } from '../../chords/model/tuningNames.ts'
import { CapoLine } from '../../chords/page/CapoLine.tsx'
import { DiagramScaleSlider } from '../../chords/page/DiagramScaleSlider.tsx'
import { PlayShapeButton } from '../../chords/page/PlayShapeButton.tsx'
import { ShapeActions } from '../../chords/page/ShapeActions.tsx'
import { ShapeFilterBar } from '../../chords/page/ShapeFilterBar.tsx'
import { useShapeTools } from '../../chords/page/useShapeTools.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SongDisplayStyle } from '../../song/model/songDisplayStyle.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Tooltip } from '../../ui/page/Tooltip.tsx'
import css from './FingeringPicker.module.css'
import { useSongStyle } from './useSongStyle.ts'
import { useTransposition } from './useTransposition.ts'

type Props = {
  /**
   * The tapped occurrence. Its chord decides which shapes are listed, while the place as a whole
   * is what an assignment of its own is looked up by.
   */
  place: ChordPlace
  /** The places that change along with it, as far as they show the same shape. */
  alike: readonly ChordPlace[]
  onClose(): void
}

/** Chooses how a chord of the open song is played: here, or wherever it stands. */
export function FingeringPicker({ place, alike, onClose }: Props) {
  const t = useMessages()
  const { chords } = useCore()
  const { effectiveSongDisplayStyle, changeSongStyle } = useSongStyle()
  const { effectiveTranspose } = useTransposition()
  const { chordShapeFilter, openChordEditor } = useShapeTools()
  const { chord } = place
  const notation = usePreference('chordNotation')
  const scales = usePreference('chordGridScalesByInstrument')
  const style = useValue(effectiveSongDisplayStyle)
  const steps = useValue(effectiveTranspose)
  const { tuningId, capo } = style
  const instrument = chordInstrumentFromKey(style.instrument)
  // Undefined as long as there is no list yet, which is not the same as an empty list: the
  // messages about missing shapes appear only for a list of length 0.
  const fingerings = useValue(chords.chordFingeringsFor, chord, { instrument, tuningId, capo })
  const assignments = fingeringAssignmentsForSong(style, steps)
  const current = fingeringAssignmentFor(assignments, place)
  // Decides whether Reset has something to undo. With alike places any assignment in force here
  // counts; without them only an entry under this occurrence's own key does, so a shape that
  // reaches the chord by another way leaves Reset disabled.
  const isChosen = alike.length > 0 ? current !== undefined : assignments.has(fingeringOccurrenceKey(place))
  // The id pressed or drawn in this dialog, not stored yet. Undefined means that the user has not
  // chosen, and the selection falls back to what is assigned.
  const [touched, setTouched] = useState<string>()
  const filter = useValue(chordShapeFilter)
  const offered = fingerings && filterFingerings(fingerings, filter)
  // The order matters: a fresh press beats the stored assignment, and that beats the suggestion.
  // Only the suggestion is taken from the filtered list, so a pressed or assigned id stays
  // selected when the filter hides its tile. Undefined, with nothing to offer, disables both
  // assign buttons.
  const selected = touched ?? current ?? firstChoice(offered)?.id
  // A name that cannot be normalized loses the filter bar along with its button for a new diagram,
  // and gets its own message when the list is empty.
  const isKnown = normalizeChordName(chord) !== undefined
  // With a capo at 3 the shape editor and the shape actions get 0 if the preference is on and 3 if
  // it is off. The list of shapes, the capo line and the play button go on using the real capo.
  const shapeCapo = usePreference('capoChartsUseWrittenShape') ? 0 : capo
  // Takes the first focus when the dialog opens, so that no button has it. The list needs its
  // tabIndex of -1 for this, as a plain list cannot be focused.
  const shapes = useRef<HTMLUListElement>(null)
  const draw = async () => {
    // The editor answers with the id of the drawn shape, or with nothing, and then the selection
    // stays as it was. A drawn shape is only selected here; it still has to be assigned.
    const drawn = await openChordEditor({ chord, instrument, tuningId, capo: shapeCapo })
    if (drawn) setTouched(drawn)
  }

  // Picks the assignments out of the style that the model functions return, so its other fields
  // are not written back. The scoped flag goes along with each save. The promise is not awaited,
  // so the dialog can close at once.
  const save = ({ chordFingeringAssignments }: SongDisplayStyle) =>
    void changeSongStyle({ chordFingeringAssignments, chordFingeringAssignmentsScoped: true })
  // Stores a shape for this place and the alike ones, then closes. Reset does not use it because
  // the dialog has to stay open there.
  const apply = (id: string | undefined) => {
    save(chooseFingering(style, steps, place, id, alike))
    onClose()
  }

  return (
    <Dialog
      title={chordNameInNamingSystem(chord, notation)}
      size="wide"
      initialFocus={shapes}
      onDismiss={onClose}
      actions={
        <>
          <Button
            look="quiet"
            disabled={!isChosen}
            onClick={() => {
              // An undefined id takes the assignment away. Clearing the pressed id as well lets
              // the selection fall back to what now applies, instead of holding on to the last
              // tile pressed.
              save(chooseFingering(style, steps, place, undefined, alike))
              setTouched(undefined)
            }}
          >
            {t('Reset', 'general')}
          </Button>
          <Button look="quiet" onClick={onClose}>
            {t('Cancel')}
          </Button>
          <Tooltip text={t('Also changes the occurrences you gave their own shape')}>
            <Button
              disabled={selected === undefined}
              onClick={() => {
                // The assertion holds because the button is disabled while nothing is selected.
                // This call gets the chord rather than the place, since it is not about one
                // occurrence.
                save(assignFingeringToAllOccurrences(style, steps, chord, selected!))
                onClose()
              }}
            >
              {t('Assign all')}
            </Button>
          </Tooltip>
          <Tooltip text={t('Changes only the chord you tapped — the others keep their shape')}>
            <Button look="primary" disabled={selected === undefined} onClick={() => apply(selected)}>
              {t('Assign')}
            </Button>
          </Tooltip>
        </>
      }
    >
      <p className={css.about}>
        <InstrumentName style={style} />
        {capo > 0 && instrument !== 'piano' && (
          <>
            {' · '}
            <CapoLine capo={capo} name={chord} />
          </>
        )}
        {steps !== 0 &&
          ` · ${t('The song is transposed — this diagram applies to the current key. Each key keeps its own diagrams.')}`}
      </p>
      {instrument !== 'piano' && isKnown && (
        <ShapeFilterBar>
          <IconButton icon={Plus} label={t('Create diagram')} onClick={draw} />
        </ShapeFilterBar>
      )}
      {offered?.length === 0 && (
        <p>
          {!isKnown
            ? t("This chord name isn't recognised — shape editor unavailable.")
            : fingerings!.length > 0
              ? t('No chord shapes match the current filters.')
              : t('No shapes saved for this chord yet.')}
        </p>
      )}
      <ul ref={shapes} tabIndex={-1} className={css.shapes}>
        {offered?.map((fingering) => (
          <li
            key={fingering.id}
            className={css.shape}
            onDoubleClick={({ target }) => {
              // Not on the buttons below it.
              if (target instanceof Element && target.closest('[aria-pressed]')) apply(fingering.id)
            }}
          >
            <ChordDiagramTile
              chord={chord}
              style={style}
              scale={(instrument === 'piano' ? 1.4 : 1.6) * (scales[instrument] ?? 1)}
              shape={fingering}
              framed
              selected={fingering.id === selected}
              onPress={() => setTouched(fingering.id)}
            />
            <div className={css.actions}>
              <PlayShapeButton shape={fingering} capo={capo} />
              <ShapeActions shape={fingering} chord={chord} capo={shapeCapo} onDrawn={setTouched} />
            </div>
          </li>
        ))}
      </ul>
      <div className={css.size}>
        <DiagramScaleSlider instrument={instrument} />
      </div>
    </Dialog>
  )
}

/**
 * Adds the tuning in brackets only where it tells something: a piano and an instrument in its
 * default tuning show the bare label. The custom tunings are handed over so that the id of one of
 * them can be found too.
 */
function InstrumentName({ style }: { style: SongDisplayStyle }) {
  const t = useMessages()
  const customTunings = useValue(useCore().chords.customChordTunings)
  const instrument = chordInstrumentFromKey(style.instrument)
  const label = chordInstrumentLabel(t, instrument)
  if (instrument === 'piano' || style.tuningId === defaultChordTuning(instrument).id) return label
  return `${label} (${localizedTuningName(t, chordTuningById(style.tuningId, customTunings))})`
}

/**
 * The first favorite wins over the order of the list: of a, b and c with b and c as favorites it
 * gives b. Without a favorite it gives a, and for an empty or undefined list undefined.
 */
const firstChoice = (fingerings: readonly ChordFingering[] | undefined) =>
  fingerings?.find(({ isFavorite }) => isFavorite) ?? fingerings?.[0]
