/*
 * Shows an audio edit as a dialog and reports how it was answered. The edit holds the state that
 * the sections read and change; applying and removing go out through onAnswer. Until the edit has
 * a link, only the source section appears and the primary button stays disabled.
 */
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { AudioSource } from './AudioSource.tsx'
import type { AudioEdit } from './createAudioEdit.ts'
import { LoopRegions } from './LoopRegions.tsx'
import { RecordingPlayback } from './RecordingPlayback.tsx'
import { RecordingRow } from './RecordingRow.tsx'
import { RecordingSound } from './RecordingSound.tsx'
import { SongFacts } from './SongFacts.tsx'

/**
 * The callback hears of these two answers only; leaving by cancelling is left to Dialog.
 */
type Props = { readonly edit: AudioEdit; onAnswer(answer: 'apply' | 'remove'): void }

/** Everything about the recording that plays along with the open song. */
export function SongAudioDialog({ edit, onAnswer }: Props) {
  const t = useMessages()
  // Subscribed here, so that taking a recording brings up the sections that need a link.
  const link = useValue(edit.link)
  return (
    <Dialog
      title={t('Song audio')}
      fromPopover
      dismissible="escape"
      leaveLabel={t('Cancel')}
      actions={
        <Button look="primary" disabled={!link} onClick={() => onAnswer('apply')}>
          {t('Apply')}
        </Button>
      }
    >
      <AudioSource edit={edit} onRemove={() => onAnswer('remove')} />
      {link && (
        <>
          <RecordingRow edit={edit} link={link} />
          <RecordingSound link={link} onChange={edit.change} />
          <LoopRegions edit={edit} link={link} />
          <RecordingPlayback edit={edit} link={link} />
          <SongFacts edit={edit} link={link} />
        </>
      )}
    </Dialog>
  )
}
