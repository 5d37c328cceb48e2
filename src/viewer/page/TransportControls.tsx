/*
 * Draws two independent groups from one transport state: buttons that play, pause and stop, and a
 * position slider with its clock and playback settings. State comes in from `useTransport`, and
 * presses and drags go back to it as commands. While this device follows a leader the buttons
 * disappear, but the position group stays.
 */
import ArrowUpToLine from 'lucide-react/icons/arrow-up-to-line'
import Pause from 'lucide-react/icons/pause'
import Play from 'lucide-react/icons/play'
import { Suspense } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { lazyScreen } from '../../shell/page/lazyScreen.tsx'
import { playDuration } from '../../song/model/playbackSettings.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Popover } from '../../ui/page/Popover.tsx'
import { Slider } from '../../ui/page/Slider.tsx'
import { useSettledValue } from '../../ui/page/useSettledValue.ts'
import { formatPlayClock, transportReadout } from '../model/formatPlayClock.ts'
import { isTransportRunning } from '../model/transport.ts'
import css from './TransportControls.module.css'
import { useTheater } from './useTheater.ts'
import { useTransport } from './useTransport.ts'

/**
 * Loaded through an import of its own, so its place in the popover needs the `Suspense` around it;
 * without that, waiting for it could blank the controls as well.
 */
const PlaybackSettings = lazyScreen(async () => (await import('./PlaybackSettings.tsx')).PlaybackSettings)

/**
 * `showsTime` and `showsElapsedTime` count only together with `showsPosition`. Even without
 * `showsElapsedTime` the readout appears during the lead-in.
 */
type Props = { showsStop: boolean; showsPosition: boolean; showsTime: boolean; showsElapsedTime: boolean }

/** Plays and stops the open song, and shows how far it is and how long it plays. */
export function TransportControls({ showsStop, showsPosition, showsTime, showsElapsedTime }: Props) {
  const t = useMessages()
  const { theaterMode, theaterPagePosition } = useTheater()
  const { playbackTransport, transportFollowsLeader, applyTransportCommand, commandTransport } =
    useTransport()
  const state = useSettledValue(playbackTransport)
  const followsLeader = useValue(transportFollowsLeader)
  // All three come from the same state, so the icon, the readout and the slider describe the same
  // moment.
  const { phase, position, settings } = state
  const { pageCount } = useValue(theaterPagePosition)
  const isTheater = useValue(theaterMode)
  // Splits the slider into pages only in theater mode: with 4 pages it gets 4 parts there, and 1
  // anywhere else or with another advance mode.
  const turnsPages = usePreference('theaterAdvanceMode') === 'autoPageTurn'
  // Positions are fractions of the whole song, from 0 to 1: with a play duration of 240, a slider
  // at 0.25 is worded as the clock for 60. `held` is true for each drag and false for the final
  // change, so the transport can tell a finger still moving from one that has let go.
  const scrub = (held: boolean) => (position: number) => commandTransport({ type: 'scrub', position, held })

  return (
    <>
      {!followsLeader && (
        <>
          {showsStop && (
            <IconButton
              icon={ArrowUpToLine}
              label={t('Stop & scroll back')}
              shortcut={{ key: '.', control: true }}
              onClick={() => applyTransportCommand('stop')}
            />
          )}
          <IconButton
            icon={isTransportRunning(phase) ? Pause : Play}
            label={t('Play / Pause')}
            shortcut={{ key: ' ' }}
            onClick={() => applyTransportCommand('playPause')}
          />
        </>
      )}
      {showsPosition && (
        <>
          {(showsElapsedTime || phase === 'leadIn') && (
            <output className={css.time} data-lead-in={phase === 'leadIn' || undefined}>
              {transportReadout(state)}
            </output>
          )}
          <Slider
            label={t('Position', 'song view')}
            value={position}
            minimum={0}
            maximum={1}
            step={0.001}
            parts={isTheater && turnsPages ? pageCount : 1}
            wording={(position) => formatPlayClock(position * playDuration(settings))}
            onDrag={scrub(true)}
            onChange={scrub(false)}
          />
          {showsTime && (
            <Popover
              title={t('Playback')}
              trigger={
                <Button
                  look="quiet"
                  aria-label={`${t('Playback')}: ${formatPlayClock(playDuration(settings))}`}
                >
                  <span className={css.playTime}>{formatPlayClock(playDuration(settings))}</span>
                </Button>
              }
            >
              <Suspense>
                <PlaybackSettings />
              </Suspense>
            </Popover>
          )}
        </>
      )}
    </>
  )
}
