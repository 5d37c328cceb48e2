import { type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { Transport } from '../../viewer/page/createTransport.ts'
import { createClicks } from './createClicks.ts'
import { createMetronome } from './createMetronome.ts'
import { createRecordingPlayer } from './createRecordingPlayer.ts'
import { createSongRecording } from './createSongRecording.ts'
import { createSoundTurn } from './createSoundTurn.ts'
import { MetronomeButton } from './MetronomeButton.tsx'
import { MetronomeSection } from './MetronomePanel.tsx'
import { MetronomeContext } from './useMetronome.ts'

type Needs = PageNeeds & {
  readonly songScreen: SongScreen
  readonly transport: Transport
}

/** What sounds with the open song. */
export function createAudioFeature(needs: Needs) {
  const clicks = createClicks(needs)
  const soundTurn = createSoundTurn(needs)
  const metronome = createMetronome({ ...needs, clicks, soundTurn })
  const recordingPlayer = createRecordingPlayer({ ...needs, soundTurn })
  createSongRecording({ ...needs, clicks, soundTurn, metronome, recordingPlayer })
  return {
    metronome,
    recordingPlayer,
    actions: {
      metronomeToggle: metronome.toggleMetronome,
      metronomeOn: () => metronome.setMetronomeOn(true),
      metronomeOff: () => metronome.setMetronomeOn(false),
    },
    parts: [part(MetronomeContext, metronome)],
    SongBarButtons: MetronomeButton,
    PlaybackSection: MetronomeSection,
  } satisfies PageFeature & Record<string, unknown>
}
