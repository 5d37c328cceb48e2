import Volume2 from 'lucide-react/icons/volume-2'
import { useValue } from '../../bridge/page/useValue.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { type ChordSound, WithChordSound } from './WithChordSound.tsx'

type Props = { readonly label: string; readonly notes: readonly number[]; readonly disabled?: boolean }

/** Lets a chord be heard; it is not there while nothing can be heard. */
export const PlayNotesButton = (props: Props) => (
  <WithChordSound>{(sound) => <Play {...props} sound={sound} />}</WithChordSound>
)

function Play({ label, notes, disabled, sound }: Props & { readonly sound: ChordSound }) {
  return (
    <IconButton
      icon={Volume2}
      label={label}
      disabled={disabled}
      busy={useValue(sound.busy)}
      onClick={() => void sound.playChordNotes(notes)}
    />
  )
}
