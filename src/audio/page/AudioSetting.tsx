import AudioLines from 'lucide-react/icons/audio-lines'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { useTransport } from '../../viewer/page/useTransport.ts'
import { useSongAudio } from './useSongAudio.ts'

/** Among the settings of how the song plays: its recording, or the way to one. */
export function AudioSetting() {
  const t = useMessages()
  const { openSongAudio } = useSongAudio()
  const { mediaLink } = useValue(useTransport().playbackTransport).settings
  return (
    <Button icon={AudioLines} onClick={openSongAudio}>
      {mediaLink ? t('Audio: {name}', { name: mediaLink.label ?? mediaLink.identifier }) : t('Add audio…')}
    </Button>
  )
}
