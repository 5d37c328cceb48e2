/*
 * Builds the parts that make sound, wires them together and returns what the page offers of them.
 * The order of creation matters: clicks and the sound turn need none of the others, the player
 * takes the turn, the metronome takes all three, and the two song parts take the whole set. The
 * same instances are passed on, so these parts work on one player and one metronome.
 */
import AudioLines from 'lucide-react/icons/audio-lines'
import { ChordSoundContext } from '../../chords/page/WithChordSound.tsx'
import { type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import type { SongDrafts } from '../../viewer/page/createSongDrafts.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { Transport } from '../../viewer/page/createTransport.ts'
import { AudioPlaybackSection, AudioSongBarButtons } from './AudioParts.tsx'
import { createChordSound } from './createChordSound.ts'
import { createClicks } from './createClicks.ts'
import { createMetronome } from './createMetronome.ts'
import { createRecordingPlayer } from './createRecordingPlayer.ts'
import { createSongAudio } from './createSongAudio.tsx'
import { createSongRecording } from './createSongRecording.ts'
import { createSoundTurn } from './createSoundTurn.ts'
import { MetronomeContext } from './useMetronome.ts'
import { SongAudioContext } from './useSongAudio.ts'

type Needs = PageNeeds & {
  readonly drafts: SongDrafts
  readonly songScreen: SongScreen
  readonly transport: Transport
}

/** What sounds with the open song. */
export function createAudioFeature(needs: Needs) {
  const clicks = createClicks(needs)
  const soundTurn = createSoundTurn(needs)
  const recordingPlayer = createRecordingPlayer({ ...needs, soundTurn })
  // Shares its soundTurn with the player above; with one each, neither could learn of the other
  // through it.
  const metronome = createMetronome({ ...needs, clicks, soundTurn, recordingPlayer })
  const parts = { clicks, soundTurn, metronome, recordingPlayer }
  // Called for what it sets up with the shared parts; its result is not kept.
  createSongRecording({ ...needs, ...parts })
  const songAudio = createSongAudio({ ...needs, ...parts })
  return {
    metronome,
    recordingPlayer,
    songAudio,
    songTools: [{ icon: AudioLines, label: (t) => t('Song audio'), run: songAudio.openSongAudio }],
    actions: {
      metronomeToggle: metronome.toggleMetronome,
      // These two name the state they want, so unlike the toggle they do not depend on the present
      // one.
      metronomeOn: () => metronome.setMetronomeOn(true),
      metronomeOff: () => metronome.setMetronomeOn(false),
    },
    parts: [
      part(ChordSoundContext, createChordSound(needs)),
      part(MetronomeContext, metronome),
      part(SongAudioContext, songAudio),
    ],
    SongBarButtons: AudioSongBarButtons,
    PlaybackSection: AudioPlaybackSection,
  } satisfies PageFeature & Record<string, unknown>
}
