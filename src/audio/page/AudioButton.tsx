/*
 * Renders the button for the open song's recording, and next to it a button that ends a loop while
 * a region is looped. The transport says whether there is a recording and whether a leader rules
 * the playback; the recording's state gives the phase, mute, loop and problem. From these come
 * icon, label and press action: a press mutes or unmutes while the recording is playing or paused,
 * and opens the song audio otherwise. A long press opens it in either case.
 */
import AudioLines from 'lucide-react/icons/audio-lines'
import CircleAlert from 'lucide-react/icons/circle-alert'
import Lock from 'lucide-react/icons/lock'
import Repeat from 'lucide-react/icons/repeat'
import Volume2 from 'lucide-react/icons/volume-2'
import VolumeX from 'lucide-react/icons/volume-x'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { useFileFetch } from '../../shell/page/useFileFetch.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { useTransport } from '../../viewer/page/useTransport.ts'
import { recordingProblemText } from './recordingProblemText.ts'
import { useSongAudio } from './useSongAudio.ts'

/** Shows that the open song has a recording, and how it is with it. While it plays, a press mutes it. */
export function AudioButton() {
  const t = useMessages()
  const songAudio = useSongAudio()
  const { songHasRecording, transportFollowsLeader } = useTransport()
  const hasRecording = useValue(songHasRecording)
  /** The leader's recording sounds for all. */
  const isLocked = useValue(transportFollowsLeader)
  const recording = useValue(songAudio.recording)
  const mayFetchFiles = useValue(useFileFetch().mayFetchFiles)
  const { phase, isMuted, loopedRegionId, problem } = recording
  // This return must stay below the hooks, since React needs the same hooks in the same order on
  // each render.
  if (!hasRecording) return null
  // A text here replaces the label and makes the button inactive, so that a press leads to the
  // song audio, where the trouble is explained, and not to the mute switch.
  const trouble = recordingProblemText(t, recording, mayFetchFiles)
  // Loading and counting in are not active: the button then keeps its general label, and
  // `selected` is undefined instead of false.
  const isActive = !trouble && (phase === 'playing' || phase === 'paused')
  const activeLabel = isMuted ? t('Unmute audio (long-press to edit)') : t('Mute audio (long-press to edit)')
  return (
    <>
      {loopedRegionId && (
        <IconButton icon={Repeat} label={t('Stop loop')} selected onClick={songAudio.stopLoop} />
      )}
      <IconButton
        icon={
          isLocked
            ? Lock
            : problem
              ? CircleAlert
              : isMuted || trouble
                ? VolumeX
                : isActive
                  ? Volume2
                  : AudioLines
        }
        label={trouble ?? (isActive ? activeLabel : t('Song audio'))}
        disabled={isLocked}
        look={problem ? 'danger' : 'quiet'}
        selected={isActive ? !isMuted : undefined}
        busy={phase === 'loading'}
        onClick={isActive ? songAudio.toggleSongAudioMute : songAudio.openSongAudio}
        onLongPress={songAudio.openSongAudio}
      />
    </>
  )
}
