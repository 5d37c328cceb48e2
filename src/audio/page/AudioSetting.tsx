/*
 * Shows one row with a button that names the song's recording, or offers to add one, and opens the
 * song audio in both cases.
 */
import AudioLines from 'lucide-react/icons/audio-lines'
import { useReading } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { SettingRow } from '../../ui/page/SettingRow.tsx'
import { useTransport } from '../../viewer/page/useTransport.ts'
import { audioName } from '../model/audioName.ts'
import { useSongAudio } from './useSongAudio.ts'

/** Among the settings of how the song plays: its recording, or the way to one. */
export function AudioSetting() {
  const t = useMessages()
  const { openSongAudio } = useSongAudio()
  // Selects just the link out of the transport's state, as the row needs nothing else of it.
  const mediaLink = useReading(useTransport().playbackTransport, ({ settings }) => settings.mediaLink)
  // The empty name is never shown: without a link both the visible text and the accessible label
  // take their other branch.
  const name = mediaLink ? audioName(mediaLink) : ''
  return (
    <SettingRow label={t('Audio')}>
      <Button
        icon={AudioLines}
        aria-label={mediaLink ? t('Audio: {name}', { name }) : undefined}
        onClick={openSongAudio}
      >
        {mediaLink ? name : t('Add audio…')}
      </Button>
    </SettingRow>
  )
}
