import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { CountInClicksRow } from '../../ui/page/CountInClicksRow.tsx'
import { CountInTempoRow } from '../../ui/page/CountInTempoRow.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { Section } from '../../ui/page/Section.tsx'
import { SwitchRow } from '../../ui/page/SwitchRow.tsx'
import { AudioSource } from './AudioSource.tsx'
import type { AudioEdit } from './createAudioEdit.ts'
import { LoopRegions } from './LoopRegions.tsx'
import { PlayedPart } from './PlayedPart.tsx'
import { RecordingRow } from './RecordingRow.tsx'
import { RecordingSound } from './RecordingSound.tsx'

type Props = { readonly edit: AudioEdit; onAnswer(answer: 'apply' | 'remove'): void }

/** Everything about the recording that plays along with the open song. */
export function SongAudioDialog({ edit, onAnswer }: Props) {
  const t = useMessages()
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
          <PlayedPart edit={edit} link={link} />
          <LoopRegions edit={edit} link={link} />
          <Section title={t('Playback')}>
            <SwitchRow
              label={t('Follow song state')}
              help={t("When the song's transport plays, the attached audio plays too.")}
              checked={link.followSongState}
              onChange={(followSongState) => edit.change({ followSongState })}
            />
            <CountInClicksRow
              enabled={link.countInEnabled}
              clicks={link.countInClicks}
              onEnabledChange={(countInEnabled) => edit.change({ countInEnabled })}
              onClicksChange={(countInClicks) => edit.change({ countInClicks })}
            />
            <CountInTempoRow
              tempo={link.detectedBpm}
              onChange={(detectedBpm) => edit.change({ detectedBpm })}
            />
          </Section>
        </>
      )}
    </Dialog>
  )
}
