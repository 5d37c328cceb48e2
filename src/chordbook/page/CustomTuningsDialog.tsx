/*
 * Lists the stored tunings of one instrument, from which the musician can pick one to play in,
 * edit or delete it, or add another. The list is read from the core's value of custom tunings and
 * not copied into state here, so it follows that value. Editing and deleting go to the actions in
 * the props, while a press on the row itself answers with its tuning.
 */
import Pencil from 'lucide-react/icons/pencil'
import Plus from 'lucide-react/icons/plus'
import Trash2 from 'lucide-react/icons/trash-2'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import type { ChordInstrument, ChordTuning } from '../../chords/model/chordTunings.ts'
import { sharpNoteNames } from '../../chords/model/noteSpelling.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import type { TuningActions } from './createTuningActions.tsx'

type Props = TuningActions & {
  readonly instrument: ChordInstrument
  /** Hears the tuning to play in. */
  onAnswer(tuning: ChordTuning): void
}

/** The musician's own tunings of an instrument. */
export function CustomTuningsDialog({
  instrument,
  openCustomTuningEditor,
  deleteCustomTuning,
  onAnswer,
}: Props) {
  const t = useMessages()
  // While the value is undefined, neither rows nor the line about having no tunings show. The
  // filter runs before the length is tested, so tunings of other instruments do not keep that line
  // away.
  const tunings = useValue(useCore().chords.customChordTunings)?.filter(
    (tuning) => tuning.instrument === instrument,
  )
  return (
    <Dialog title={t('Custom tunings')} leaveLabel={t('Close')}>
      {tunings?.length === 0 && <p>{t('No custom tunings yet.')}</p>}
      {tunings?.map((tuning) => (
        <ListRow
          key={tuning.id}
          title={<bdi>{tuning.name}</bdi>}
          detail={tuning.openNotes.map((note) => sharpNoteNames[note]).join(' ')}
          onPress={() => onAnswer(tuning)}
          trailing={
            <>
              <IconButton
                icon={Pencil}
                label={t('Edit tuning')}
                onClick={() => void openCustomTuningEditor(instrument, tuning)}
              />
              <IconButton
                icon={Trash2}
                label={t('Delete', 'general')}
                onClick={() => void deleteCustomTuning(tuning)}
              />
            </>
          }
        />
      ))}
      <Button icon={Plus} onClick={() => void openCustomTuningEditor(instrument)}>
        {t('Add tuning')}
      </Button>
    </Dialog>
  )
}
