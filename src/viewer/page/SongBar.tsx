import { useRef } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { tourAnchor } from '../../shell/model/tourAnchor.ts'
import { useHasRoom } from '../../ui/page/useHasRoom.ts'
import { PageTurns } from './PageTurns.tsx'
import css from './SongBar.module.css'
import { TheaterSwitch } from './TheaterSwitch.tsx'
import { TransportControls } from './TransportControls.tsx'
import { useAwake } from './useAwake.ts'
import { useSetlistSteps } from './useSetlistSteps.ts'
import { useSongLayers } from './useSongLayers.ts'
import { useSongTools } from './useSongTools.ts'
import { useTheater } from './useTheater.ts'
import { useTransport } from './useTransport.ts'

/** In rem. A phone on stage has room for buttons only; one with large letters has none for the time. */
const roomOnStage = 40
const roomForAllButtons = 24
const roomForTime = 20.5
const roomForStop = 17
const roomForElapsedTime = 28
const roomForButton = 2.75

/** What plays the open song. It has a place of its own beside the song, where it never covers a word. */
export function SongBar({ hasSong }: { hasSong: boolean }) {
  const bar = useRef<HTMLElement>(null)
  const isTheater = useValue(useTheater().theaterMode)
  const isAwake = useAwake()
  const { SetlistBar } = useSetlistSteps()
  const { BarButtons } = useSongLayers()
  const { songBarButtons } = useSongTools()
  const hasRoom = useHasRoom(bar, roomOnStage)
  const { songHasRecording, transportFollowsLeader } = useTransport()
  const isBandPlaying = Boolean(useValue(useCore().live.status)?.sessions.length)
  // For who follows a leader, fewer buttons stand before it.
  const followsLeader = useValue(transportFollowsLeader)
  const addsLive = isBandPlaying && !followsLeader
  const added = [useValue(songHasRecording), addsLive].filter(Boolean).length * roomForButton
  const hasRoomForAll = useHasRoom(bar, roomForAllButtons + added)
  const showsStop = useHasRoom(bar, roomForStop + added)
  const showsTime = useHasRoom(bar, roomForTime + added)
  const showsElapsedTime = useHasRoom(bar, roomForElapsedTime + added)
  return (
    <footer
      ref={bar}
      className={css.bar}
      data-theater={isTheater || undefined}
      data-resting={(isTheater && !isAwake) || undefined}
    >
      <SetlistBar />
      <div className={css.controls} {...tourAnchor('statusBarPlayback')}>
        {hasSong && (
          <TransportControls
            showsPosition={!isTheater || hasRoom}
            // On stage there is no slider that leads back.
            showsStop={isTheater || showsStop}
            showsTime={showsTime}
            showsElapsedTime={showsElapsedTime}
          />
        )}
        {hasSong && <PageTurns hasRoom={hasRoom} />}
        {hasSong &&
          songBarButtons.map((Button, index) => (
            <Button key={String(index)} isNarrow={!isTheater && !hasRoomForAll} />
          ))}
        <BarButtons />
        {/* Another window can delete the song that is in theater mode. */}
        {(hasSong || isTheater) && <TheaterSwitch />}
      </div>
    </footer>
  )
}
