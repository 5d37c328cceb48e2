/*
 * Shows one chord of a progression as a list item that is both a drag source and a drop target. A
 * drag carries the whole chord as its payload; the row it is dropped on finds its own place and
 * asks the model to move the chord there. Moves, changes of length and deletions all go through
 * builder.changeProgression as functions from the current progression to the next, so the row
 * keeps no copy of its own.
 */
import GripVertical from 'lucide-react/icons/grip-vertical'
import X from 'lucide-react/icons/x'
import { useRef } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { chordNameInNamingSystem } from '../../chords/model/chordNotation.ts'
import { PlayNotesButton } from '../../chords/page/PlayNotesButton.tsx'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { DragCard } from '../../ui/page/drag/DragCard.tsx'
import { payloadWith } from '../../ui/page/drag/payloadWith.ts'
import { useDragSource } from '../../ui/page/drag/useDragSource.ts'
import { useDropTarget } from '../../ui/page/drag/useDropTarget.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Stepper } from '../../ui/page/Stepper.tsx'
import {
  chordMidiNotes,
  chordsOfSection,
  moveProgressionChord,
  type ProgressionChord,
  progressionChordName,
  setProgressionChordBeats,
} from '../model/progression.ts'
import type { ProgressionBuilder } from './createProgressionBuilder.tsx'
import css from './ProgressionRow.module.css'

type Props = { readonly chord: ProgressionChord; readonly builder: ProgressionBuilder }

/** One chord, to be moved, lengthened and removed. */
export function ProgressionRow({ chord, builder }: Props) {
  const t = useMessages()
  const notation = usePreference('chordNotation')
  // The row whose id equals this one is marked through data-playing. The mark falls back to
  // undefined and not to false, because React would write false out as an attribute and a selector
  // for its mere presence would then match.
  const playingId = useValue(builder.playingId)
  const { id, section, beats } = chord
  const name = chordNameInNamingSystem(progressionChordName(chord), notation)
  const row = useRef<HTMLLIElement>(null)
  const handle = useRef<HTMLSpanElement>(null)
  // The grip alone starts a drag, which leaves the stepper and the buttons of the row free for
  // ordinary presses. The drop target below is the whole row.
  useDragSource(handle, {
    payload: { progressionChord: chord } satisfies DraggedChord,
    holdTime: 0,
    preview: () => <DragCard>{name}</DragCard>,
  })
  useDropTarget(row, {
    // Chords move within their own section: a verse chord held over a chorus row is refused. The
    // first check has to stay in front, since the payload may come from another kind of drag and
    // have no progressionChord to read.
    accepts: (payload): payload is DraggedChord =>
      isDraggedChord(payload) && payload.progressionChord.section === section,
    onDrop: ({ progressionChord }) =>
      builder.changeProgression((progression) => {
        // Counted within the section and not within the whole progression, and looked up at the
        // time of the drop. Dropping on the third verse chord gives place 2, whatever other
        // sections hold.
        const place = chordsOfSection(progression, section).findIndex((each) => each.id === id)
        return moveProgressionChord(progression, section, progressionChord.id, place)
      }),
  })
  // Returns a handler for one step up or down from the beats that were rendered. The range isn't
  // checked here; it is kept below by leaving out a handler, so at 1 beat there is no decrease and
  // at 8 beats no increase.
  const stepBeats = (step: number) => () =>
    builder.changeProgression((progression) => setProgressionChordBeats(progression, id, beats + step))

  return (
    <li ref={row} className={css.row} data-playing={playingId === id || undefined}>
      <span ref={handle} className={css.handle}>
        <GripVertical />
      </span>
      <span className={css.chord}>
        <strong>{name}</strong>
        <span className={css.beats}>{t('{count} beats', { count: beats })}</span>
      </span>
      <PlayNotesButton label={t('Play chord', 'chord diagram')} notes={chordMidiNotes(chord)} />
      <Stepper
        onDecrease={beats > 1 ? stepBeats(-1) : undefined}
        onIncrease={beats < 8 ? stepBeats(1) : undefined}
      />
      <IconButton
        icon={X}
        label={t('Delete', 'general')}
        onClick={() =>
          builder.changeProgression((progression) => ({
            ...progression,
            chords: progression.chords.filter((each) => each.id !== id),
          }))
        }
      />
    </li>
  )
}

/**
 * What a dragged row carries. The property name has to match the string given to payloadWith, or
 * the rows won't recognise each other's chords.
 */
interface DraggedChord {
  readonly progressionChord: ProgressionChord
}

const isDraggedChord = payloadWith<DraggedChord>('progressionChord')
