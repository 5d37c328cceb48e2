import Pause from 'lucide-react/icons/pause'
import Play from 'lucide-react/icons/play'
import Square from 'lucide-react/icons/square'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Slider } from '../../ui/page/Slider.tsx'
import { playClock, transportReadout } from '../model/playClock.ts'
import { isTransportRunning } from '../model/transport.ts'
import css from './TransportControls.module.css'
import { useSettledValue } from './useSettledValue.ts'
import { useSongScreen } from './useSongScreen.ts'

/** Plays and stops the open song, and shows how far it is. */
export function TransportControls() {
  const t = useMessages()
  const { playbackTransport, transportFollowsLeader, applyTransportCommand, commandTransport } =
    useSongScreen()
  const state = useSettledValue(playbackTransport)
  const followsLeader = useValue(transportFollowsLeader)
  const { phase, position, settings } = state
  const scrub = (held: boolean) => (position: number) => commandTransport({ type: 'scrub', position, held })

  return (
    <div className={css.controls}>
      {!followsLeader && (
        <>
          <IconButton
            icon={isTransportRunning(phase) ? Pause : Play}
            label={t('Play / Pause')}
            shortcut={{ key: ' ' }}
            onClick={() => applyTransportCommand('playPause')}
          />
          <IconButton
            icon={Square}
            label={t('Stop', 'general')}
            shortcut={{ key: '.', control: true }}
            onClick={() => applyTransportCommand('stop')}
          />
        </>
      )}
      <output className={css.time} data-lead-in={phase === 'leadIn' || undefined}>
        {transportReadout(state)}
      </output>
      <Slider
        label={t('Position', 'song view')}
        value={position}
        minimum={0}
        maximum={1}
        step={0.001}
        wording={(position) => playClock(position * settings.playbackDuration)}
        onDrag={scrub(true)}
        onChange={scrub(false)}
      />
      <span className={css.time}>{playClock(settings.playbackDuration)}</span>
    </div>
  )
}
