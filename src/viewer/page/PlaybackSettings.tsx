import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePagePreferences, usePreference } from '../../state/page/usePreference.ts'
import { durationEntry } from '../../ui/model/minutesSeconds.ts'
import { countEntry } from '../../ui/model/wholeNumber.ts'
import { EntryField } from '../../ui/page/EntryField.tsx'
import { FieldPair } from '../../ui/page/FieldPair.tsx'
import { Select } from '../../ui/page/Select.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { SwitchRow } from '../../ui/page/SwitchRow.tsx'
import { theaterAdvanceModes } from '../model/theaterAdvanceMode.ts'
import { useSongScreen } from './useSongScreen.ts'

/** How the open song plays, and how songs move on while they do. */
export function PlaybackSettings() {
  const t = useMessages()
  const { playbackTransport, changePlaybackSettings } = useSongScreen()
  const { playbackDuration, leadTimeSeconds, autoScrollback } = useValue(playbackTransport).settings
  const { changePreferences } = usePagePreferences()
  const advanceMode = usePreference('theaterAdvanceMode')
  const modes = {
    autoscroll: [
      t('Continuous autoscroll'),
      t('During playback the song scrolls smoothly from top to bottom over its playback duration.'),
    ],
    autoPageTurn: [
      t('Automatic page-turn'),
      t(
        'During playback the song holds still and turns a full page at a time, splitting the playback duration evenly across pages.',
      ),
    ],
    manualPageTurn: [
      t('Manual page-turn'),
      t(
        'The song turns a full page at a time, only on your input — keyboard, on-screen arrows, screen double-tap, footswitch, or MIDI.',
      ),
    ],
    manualHalfPageTurn: [
      t('Manual 1/2 page-turn'),
      t(
        'The song turns half a page at a time, only on your input — keyboard, on-screen arrows, screen double-tap, footswitch, or MIDI. The bottom half of the previous view stays in sight after each turn.',
      ),
    ],
  } as const

  return (
    <>
      <FieldPair>
        <EntryField
          label={t('Playtime', 'song')}
          unit={t('min')}
          placeholder={t('e.g. 3, 120 or 3:45')}
          value={playbackDuration}
          rules={durationEntry}
          onCommit={(playbackDuration) => changePlaybackSettings({ playbackDuration })}
        />
        <EntryField
          label={t('Lead time')}
          unit={t('sec')}
          inputMode="numeric"
          value={leadTimeSeconds}
          rules={countEntry}
          onCommit={(leadTimeSeconds) => changePlaybackSettings({ leadTimeSeconds })}
        />
      </FieldPair>
      <SwitchRow
        label={t('Automatic scrollback')}
        checked={autoScrollback}
        onChange={(autoScrollback) => changePlaybackSettings({ autoScrollback })}
      />
      <SettingRow label={t('Advance mode')} help={modes[advanceMode][1]}>
        <Select
          label={t('Advance mode')}
          options={theaterAdvanceModes.map((mode) => ({ value: mode, label: modes[mode][0] }))}
          value={advanceMode}
          onChange={(theaterAdvanceMode) => void changePreferences({ theaterAdvanceMode })}
        />
      </SettingRow>
    </>
  )
}
