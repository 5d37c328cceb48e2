import { useValue } from '../../bridge/page/useValue.ts'
import { AudioButton } from './AudioButton.tsx'
import { AudioSetting } from './AudioSetting.tsx'
import { MetronomeButton } from './MetronomeButton.tsx'
import { MetronomePanel } from './MetronomePanel.tsx'
import { useMetronome } from './useMetronome.ts'

/** In the bar that plays the open song. */
export const AudioSongBarButtons = () => (
  <>
    <AudioButton />
    <MetronomeButton />
  </>
)

/** Among the other settings of how the song plays. */
export const AudioPlaybackSection = () => (
  <>
    {useValue(useMetronome().isOffered) && <MetronomePanel />}
    <AudioSetting />
  </>
)
