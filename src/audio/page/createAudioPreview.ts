/*
 * Plays a link's recording on its own, after pausing the transport and switching the metronome
 * off. play opens the recording and starts it, directly or through countIn; toggle goes by the
 * player's phase to start, pause or call off. stop leaves the player alone unless play was called
 * here since the last stop.
 */
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { MediaLink } from '../../song/model/mediaLink.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { Transport } from '../../viewer/page/createTransport.ts'
import { countInBeatMilliseconds } from '../model/recordingTempo.ts'
import type { Clicks } from './createClicks.ts'
import type { Metronome } from './createMetronome.ts'
import type { RecordingPlayer } from './createRecordingPlayer.ts'

export type PreviewNeeds = Pick<PageNeeds, 'core'> & {
  readonly songScreen: Pick<SongScreen, 'openSong'>
  readonly transport: Pick<Transport, 'transportIsRunning' | 'commandTransport'>
  readonly clicks: Clicks
  readonly metronome: Pick<Metronome, 'metronomeTempo' | 'setMetronomeOn'>
  readonly recordingPlayer: RecordingPlayer
}

/** Plays a recording without its song, while somebody sets how it is to sound. */
export function createAudioPreview(needs: PreviewNeeds) {
  const { transport, clicks, metronome, recordingPlayer } = needs
  const { recording } = recordingPlayer
  const { openSong } = needs.songScreen
  let cancelCountIn: (() => void) | undefined
  /** Otherwise what sounds is the song. */
  let hasPlayed = false

  const startPlace = ({ startMarker, endMarker }: MediaLink): number => {
    const [start, end] = [
      startMarker ?? 0,
      endMarker ?? recording.peek().duration ?? Number.POSITIVE_INFINITY,
    ]
    // With markers at 10 and 60, a rest at 25 goes on from 25, while 5 or 60 leads back to 10. The
    // end itself is excluded, since nothing is left to play there.
    const place = recordingPlayer.restingPlace()
    return place >= start && place < end ? place : start
  }

  const countIn = async (link: MediaLink, from: number): Promise<void> => {
    const tempo = openSong.peek()?.tempo || metronome.metronomeTempo.peek()
    const { beats, cancel } = await clicks.countIn(link.countInClicks, countInBeatMilliseconds(link, tempo))
    // The last of the beats is where the recording sets in, on the clock of performance.now. If it
    // is 2000 ms away, the player is told after 2000 ms that it has begun.
    const firstBeat = beats.at(-1)!
    const timer = setTimeout(recordingPlayer.hasBegun, firstBeat - performance.now())
    cancelCountIn = () => {
      clearTimeout(timer)
      cancel()
    }
    await recordingPlayer.play({ from, at: firstBeat })
  }

  const play = async (link: MediaLink, from?: number): Promise<void> => {
    transport.commandTransport({ type: 'pause' })
    metronome.setMetronomeOn(false)
    hasPlayed = true
    // Read before open, which may change the phase. Whoever goes on after a pause or names a place
    // gets no count-in.
    const goesOn = recording.peek().phase === 'paused' || from !== undefined
    if (!(await recordingPlayer.open(link))) return
    const place = from ?? startPlace(link)
    if (link.countInEnabled && !goesOn) await countIn(link, place)
    else await recordingPlayer.play({ from: place })
  }

  return {
    play,

    toggle: async (link: MediaLink): Promise<void> => {
      const { phase } = recording.peek()
      if (phase === 'countingIn') {
        cancelCountIn?.()
        await recordingPlayer.stop()
      } else if (phase !== 'playing') await play(link)
      else if (transport.transportIsRunning.peek()) transport.commandTransport({ type: 'pause' })
      else await recordingPlayer.pause()
    },

    stop: async (): Promise<void> => {
      cancelCountIn?.()
      if (hasPlayed) await recordingPlayer.stop()
      hasPlayed = false
    },
  }
}
