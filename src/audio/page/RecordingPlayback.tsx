/*
 * Sets how a recording is played along with the song: its start and end marker, whether it follows
 * the song's transport, and the count-in with its clicks and tempo. Each control passes just its
 * own field to `edit.change`, and the new link arrives as a prop, so no copy is held here.
 * Resetting clears both markers in one change and leaves the other settings alone.
 */
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { MediaLink } from '../../song/model/mediaLink.ts'
import { timeWithTenthsEntry } from '../../ui/model/timeWithTenths.ts'
import { Button } from '../../ui/page/Button.tsx'
import { CountInClicksRow } from '../../ui/page/CountInClicksRow.tsx'
import { CountInTempoRow } from '../../ui/page/CountInTempoRow.tsx'
import { EntryField } from '../../ui/page/EntryField.tsx'
import { FieldPair } from '../../ui/page/FieldPair.tsx'
import { Section } from '../../ui/page/Section.tsx'
import { SwitchRow } from '../../ui/page/SwitchRow.tsx'
import type { AudioEdit } from './createAudioEdit.ts'

/** Where the recording begins and ends, and how the song starts it. */
export function RecordingPlayback({ edit, link }: { readonly edit: AudioEdit; readonly link: MediaLink }) {
  const t = useMessages()
  // Known only once the recording is loaded; until then it may be null.
  const { duration } = useValue(edit.recording)
  // A null marker leaves its field empty, and the placeholder then tells which place applies: 0
  // for the start, the full length for the end.
  const { startMarker, endMarker, countInEnabled, countInClicks, detectedBpm } = link
  // The length stored with the link goes first, so the fields have a limit even before loading. If
  // both are null, the end's placeholder says that the duration is unknown.
  const length = link.sourceDuration ?? duration
  // Besides checking the entries, these rules write the placeholders, so a placeholder looks just
  // like a value typed in the field.
  const rules = timeWithTenthsEntry(length)
  return (
    <Section
      title={t('Playback')}
      actions={
        <Button
          look="quiet"
          disabled={startMarker === null && endMarker === null}
          onClick={() => edit.change({ startMarker: null, endMarker: null })}
        >
          {t('Reset markers')}
        </Button>
      }
    >
      <FieldPair>
        <EntryField
          label={t('Start')}
          placeholder={rules.write(0)}
          value={startMarker}
          rules={rules}
          onCommit={(startMarker) => edit.change({ startMarker })}
        />
        <EntryField
          label={t('End')}
          placeholder={length === null ? t('Unknown duration') : rules.write(length)}
          value={endMarker}
          rules={rules}
          onCommit={(endMarker) => edit.change({ endMarker })}
        />
      </FieldPair>
      <SwitchRow
        label={t('Follow song state')}
        help={t("When the song's transport plays, the attached audio plays too.")}
        checked={link.followSongState}
        onChange={(followSongState) => edit.change({ followSongState })}
      />
      <CountInClicksRow
        enabled={countInEnabled}
        clicks={countInClicks}
        onEnabledChange={(countInEnabled) => edit.change({ countInEnabled })}
        onClicksChange={(countInClicks) => edit.change({ countInClicks })}
      />
      <CountInTempoRow tempo={detectedBpm} onChange={(detectedBpm) => edit.change({ detectedBpm })} />
    </Section>
  )
}
