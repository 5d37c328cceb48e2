/*
 * Lets a musician pick pitch classes from a row of chips and mark one of them as the bass. The pad
 * keeps no state: a chip works out the next set from the keys it was given and hands it to
 * onChange, so the owner has to pass that set back in before anything changes on screen.
 */
import Music from 'lucide-react/icons/music'
import { noteNameInSystem } from '../../chords/model/chordNotation.ts'
import { sharpNoteNames } from '../../chords/model/noteSpelling.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { Chip } from '../../ui/page/Chip.tsx'
import { useLongPress } from '../../ui/page/useLongPress.ts'
import css from './NotePad.module.css'

/** Pitch classes that are held, and which of them lies lowest. */
export interface HeldKeys {
  readonly notes: readonly number[]
  readonly bass: number | undefined
}

export const noKeys: HeldKeys = { notes: [], bass: undefined }

type Props = { readonly keys: HeldKeys; readonly onChange: (keys: HeldKeys) => void }

/** The notes that a pianist holds. */
export function NotePad({ keys, onChange }: Props) {
  const t = useMessages()
  return (
    <>
      <div className={css.notes}>
        {sharpNoteNames.map((name, note) => (
          <Note key={name} name={name} note={note} keys={keys} onChange={onChange} />
        ))}
      </div>
      <p className={css.hint}>{t('Long-press a selected note to mark it as the bass.')}</p>
    </>
  )
}

/**
 * The number stored in HeldKeys is the index of the name in sharpNoteNames, so the spelling shown
 * can follow the preference without touching what is held.
 */
function Note({ name, note, keys, onChange }: Props & { readonly name: string; readonly note: number }) {
  const notation = usePreference('chordNotation')
  const { notes, bass } = keys
  const isHeld = notes.includes(note)
  // A note that isn't held gets no long press, which keeps the bass among the notes. The gesture
  // also undoes itself: with notes [0, 4, 7] and bass 4, a long press on 4 leaves the bass
  // undefined.
  const longPress = useLongPress(
    isHeld ? () => onChange({ notes, bass: bass === note ? undefined : note }) : undefined,
  )
  // Letting go of the bass note clears the bass as well, or it would name a note that isn't held.
  // A new note goes to the end, so the array follows the order of presses and not the pitch.
  const toggle = () =>
    onChange(
      isHeld
        ? { notes: notes.filter((other) => other !== note), bass: bass === note ? undefined : bass }
        : { notes: [...notes, note], bass },
    )
  return (
    <span {...longPress}>
      <Chip selected={isHeld} icon={bass === note ? Music : undefined} onPress={toggle}>
        {noteNameInSystem(name, notation)}
      </Chip>
    </span>
  )
}
