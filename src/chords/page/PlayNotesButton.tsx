import Volume2 from 'lucide-react/icons/volume-2'
import { useValue } from '../../bridge/page/useValue.ts'
import { Button } from '../../ui/page/Button.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { useRunning } from '../../ui/page/useRunning.ts'
import type { ChordInstrument } from '../model/chordTunings.ts'
import { type ChordSound, WithChordSound } from './WithChordSound.tsx'

type Props = {
  readonly label: string
  readonly notes: readonly number[]
  /** Without one they sound together. */
  readonly instrument?: ChordInstrument
  readonly disabled?: boolean
  /** Where it is what the screen is about. */
  readonly showsLabel?: boolean
}

/** Lets a chord be heard; it is not there while nothing can be heard. */
export const PlayNotesButton = (props: Props) => (
  <WithChordSound>{(sound) => <Play {...props} sound={sound} />}</WithChordSound>
)

function Play(props: Props & { readonly sound: ChordSound }) {
  const { label, notes, instrument, disabled, showsLabel, sound } = props
  const [isRunning, play] = useRunning(() => sound.playChordNotes(notes, instrument))
  const button = { icon: Volume2, disabled, busy: useValue(sound.busy) && isRunning, onClick: play }
  return showsLabel ? <Button {...button}>{label}</Button> : <IconButton {...button} label={label} />
}
