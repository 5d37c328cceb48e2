/*
 * Shows a form for the play time, lead time and automatic scrollback of the open song, followed by
 * the choice of how to advance. Values are read out of the transport and go back through
 * applyPlaybackSettingsChange, so the form itself holds no settings. Sections from the song tools
 * are placed between the two fields and the switch.
 */
import { useReading } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { AddedParts } from '../../shell/page/AddedParts.tsx'
import { playDuration } from '../../song/model/playbackSettings.ts'
import { durationEntry } from '../../ui/model/minutesSeconds.ts'
import { countEntry } from '../../ui/model/wholeNumber.ts'
import { EntryField } from '../../ui/page/EntryField.tsx'
import { FieldPair } from '../../ui/page/FieldPair.tsx'
import { SwitchRow } from '../../ui/page/SwitchRow.tsx'
import { AdvanceModeChoice } from './AdvanceModeChoice.tsx'
import { useSongTools } from './useSongTools.ts'
import { useTransport } from './useTransport.ts'

/** How the open song plays, and how songs move on while they do. */
export function PlaybackSettings() {
  const t = useMessages()
  const { playbackTransport, applyPlaybackSettingsChange } = useTransport()
  const settings = useReading(playbackTransport, ({ settings }) => settings)
  // The play time is missing here because playDuration works it out from the settings as a whole.
  const { leadTimeSeconds, autoScrollback } = settings
  // Each control hands over just the one setting it edits, so committing the lead time does not
  // send along a play time. The entry rules differ too: the play time takes minutes or minutes and
  // seconds, the lead time a count of seconds.
  return (
    <>
      <FieldPair>
        <EntryField
          label={t('Playtime', 'song')}
          unit={t('min')}
          placeholder={t('e.g. 3, 120 or 3:45')}
          value={playDuration(settings)}
          rules={durationEntry}
          onCommit={(playbackDuration) => applyPlaybackSettingsChange({ playbackDuration })}
        />
        <EntryField
          label={t('Lead time')}
          unit={t('sec')}
          inputMode="numeric"
          value={leadTimeSeconds}
          rules={countEntry}
          onCommit={(leadTimeSeconds) => applyPlaybackSettingsChange({ leadTimeSeconds })}
        />
      </FieldPair>
      <AddedParts parts={useSongTools().playbackSections} />
      <SwitchRow
        label={t('Automatic scrollback')}
        checked={autoScrollback}
        onChange={(autoScrollback) => applyPlaybackSettingsChange({ autoScrollback })}
      />
      <AdvanceModeChoice />
    </>
  )
}
