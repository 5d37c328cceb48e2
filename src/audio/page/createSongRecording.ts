/*
 * Ties the recording of the open song to the transport in both directions. Signals derived from
 * the playback settings decide whether a recording follows the song, and changes of phase or jump
 * count then start, cue, pause, seek or stop the player. The other way round, the place of the
 * sound is handed to the transport as song time, and the end of the recording can stop the song. A
 * count-in runs in the phase `leadIn`: clicks are scheduled first, then the recording is cued to
 * the beat after them. Since opening a file and scheduling clicks take time, the phase is read
 * again after such waits.
 */
import { computed, effect, untracked } from '@preact/signals-core'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { copyPlaybackSettingsWith } from '../../song/model/playbackSettings.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { Transport } from '../../viewer/page/createTransport.ts'
import { countInBeatMilliseconds } from '../model/recordingTempo.ts'
import { elapsedAt, placeAt, playtimeFromRecording } from '../model/songTime.ts'
import type { Clicks } from './createClicks.ts'
import type { Metronome } from './createMetronome.ts'
import type { RecordingPlayer } from './createRecordingPlayer.ts'
import type { SoundTurn } from './createSoundTurn.ts'
import { keepRecordingReady } from './keepRecordingReady.ts'

type Needs = Pick<PageNeeds, 'core' | 'perform' | 'onClose'> & {
  readonly songScreen: Pick<SongScreen, 'openSong'>
  readonly transport: Pick<
    Transport,
    'playbackTransport' | 'transportFollowsLeader' | 'commandTransport' | 'followSound'
  >
  readonly clicks: Clicks
  readonly metronome: Pick<Metronome, 'metronomeTempo' | 'setMetronomeOn'>
  readonly recordingPlayer: RecordingPlayer
  readonly soundTurn: SoundTurn
}

/** In milliseconds. Whoever goes on after a pause hears the next sound, not the last one again. */
const smallestJump = 500
/** In milliseconds. A timer may be early by as much. */
const atOnce = 20
/** In milliseconds. A recording that ends earlier was broken off, and the song goes on without it. */
const endIsNear = 1000

/** Plays the recording of the open song together with its text. */
export function createSongRecording(needs: Needs) {
  const { core, perform, onClose, clicks, metronome, recordingPlayer } = needs
  const { openSong } = needs.songScreen
  const { playbackTransport, transportFollowsLeader, commandTransport, followSound } = needs.transport
  const settings = computed(() => playbackTransport.value.settings)
  const link = computed(() => settings.value.mediaLink)
  /** Set while the recording plays and rests with the song. In a live session only the leader's one sounds. */
  const followed = computed(() =>
    link.value?.followSongState && !transportFollowsLeader.value ? link.value : undefined,
  )
  const phase = computed(() => playbackTransport.value.phase)
  const jumpCount = computed(() => playbackTransport.value.jumpCount)
  const openSongId = computed(() => openSong.value?.id)
  const run = (work: () => Promise<unknown>): void => void perform('playRecording', work)

  // Leaves the settings alone when there is no link or no playtime can be derived. Reading with
  // `peek` keeps callers from depending on these signals.
  const takePlaytime = (): void => {
    const { playbackDuration, mediaLink } = settings.peek()
    const { duration } = recordingPlayer.recording.peek()
    const taken = mediaLink && playtimeFromRecording(mediaLink, playbackDuration, duration)
    if (taken)
      commandTransport({
        type: 'change',
        settings: copyPlaybackSettingsWith(settings.peek(), { playbackDuration: taken }),
      })
  }

  // Receives `link` rather than `followed`, so a recording that does not follow the song is made
  // ready too.
  keepRecordingReady({ ...needs, link, run, takePlaytime })

  // The clicks before the song stand in the transport, which counts them.
  const countIn = computed(() => {
    const now = followed.value
    if (!now?.countInEnabled) return undefined
    // A missing or zero tempo falls back to the metronome's.
    const tempo = openSong.value?.tempo || metronome.metronomeTempo.value
    return { beats: now.countInClicks, beatMilliseconds: countInBeatMilliseconds(now, tempo) }
  })
  onClose(
    effect(() => {
      // Read only for the dependency: the next song may have equal settings, and its count-in must
      // still be sent.
      void openSongId.value
      const { beats = 0, beatMilliseconds = 0 } = countIn.value ?? {}
      untracked(() => commandTransport({ type: 'setCountIn', beats, beatMilliseconds }))
    }),
  )

  const play = async (wasPaused: boolean): Promise<void> => {
    const now = followed.peek()
    if (!now) return
    metronome.setMetronomeOn(false)
    // Taken before the wait. With the file already open the sound starts where the song stood at
    // the press; otherwise the present place is used.
    const pressed = playbackTransport.peek()
    const wasOpen = recordingPlayer.isOpen(now)
    if (!(await recordingPlayer.open(now)) || phase.peek() !== 'playing') return
    // The song has gone on while the file was opened.
    const from = recordingPlayer.startFor(placeAt(now, wasOpen ? pressed : playbackTransport.peek()))
    // Resting at 61,200 with the song at 61,500 differs by 300, so the player goes on where it
    // rests. A difference of 700 makes it start from the new place.
    const goesOn = wasPaused && Math.abs(from - recordingPlayer.restingPlace()) < smallestJump
    await recordingPlayer.play(goesOn ? {} : { from })
    takePlaytime()
  }

  /** The clicks that are on their way, and the time of the beat after them. */
  let counting: { readonly firstBeat: number; readonly cancel: () => void } | undefined
  const cancelCountIn = (): void => {
    counting?.cancel()
    counting = undefined
  }
  // Also runs when somebody jumps during the count-in: the place in the recording changes, the
  // moment of its start does not.
  const cue = async (): Promise<void> => {
    const now = followed.peek()
    if (!now || !counting) return
    const from = recordingPlayer.startFor(placeAt(now, playbackTransport.peek()))
    await recordingPlayer.play({ from, at: counting.firstBeat })
  }
  const countSongIn = async (): Promise<void> => {
    const { countInBeats, countInBeatMilliseconds } = playbackTransport.peek()
    const now = followed.peek()
    if (countInBeats === 0 || !now) return
    metronome.setMetronomeOn(false)
    // Without a playable recording the clicks are still heard and the song begins after them; only
    // the cue is left out.
    const isReady = await recordingPlayer.open(now)
    if (phase.peek() !== 'leadIn') return
    const { beats, cancel } = await clicks.countIn(countInBeats, countInBeatMilliseconds)
    // With 4 beats, the indexes 0 to 3 send `countBeat` and index 4 sends `finishLeadIn`.
    const timers = beats.map((time, beat) =>
      setTimeout(
        () => commandTransport({ type: beat < countInBeats ? 'countBeat' : 'finishLeadIn' }),
        time - performance.now(),
      ),
    )
    counting = {
      firstBeat: beats.at(-1)!,
      cancel: () => {
        cancel()
        for (const timer of timers) clearTimeout(timer)
      },
    }
    // If the phase changed while the clicks were being scheduled, its subscriber found no
    // `counting` to cancel, so that is made up for here.
    if (phase.peek() !== 'leadIn') cancelCountIn()
    else if (isReady) await cue()
  }

  let before = phase.peek()
  onClose(
    phase.subscribe((now) => {
      const [earlier, counted] = [before, counting]
      before = now
      // `subscribe` calls back at once with the present value, which is no change.
      if (now === earlier) return
      const isCued = recordingPlayer.recording.peek().phase === 'countingIn'
      // With the first beat at 5,000, a change to `playing` at 4,985 counts as the end of the
      // count-in, since 4,980 has passed. One at 4,970 cuts the clicks short and starts the
      // recording afresh.
      const isCounted = counted !== undefined && performance.now() > counted.firstBeat - atOnce
      if (now !== 'playing' || !isCounted) cancelCountIn()
      counting = undefined
      // A recording that was cued and counted in is already scheduled, so it is only told that it
      // has begun; `play` would start it a second time.
      if (now === 'leadIn') run(countSongIn)
      else if (now === 'playing' && isCued && isCounted) recordingPlayer.hasBegun()
      else if (now === 'playing') run(() => play(earlier === 'paused'))
      else if (followed.peek()) run(now === 'paused' ? recordingPlayer.pause : recordingPlayer.stop)
    }),
  )

  let jumps = jumpCount.peek()
  onClose(
    jumpCount.subscribe((count) => {
      const now = followed.peek()
      if (count === jumps) return
      // Noted even when no recording follows, so that an old jump is not taken for a new one
      // later.
      jumps = count
      if (!now) return
      if (phase.peek() === 'leadIn') run(cue)
      else if (phase.peek() === 'playing')
        run(() => recordingPlayer.seek(placeAt(now, playbackTransport.peek())))
    }),
  )

  followSound((time) => {
    const place = recordingPlayer.placeAt(time)
    const now = followed.peek()
    return place === undefined || !now ? undefined : elapsedAt(now, place)
  })

  recordingPlayer.onEnded((position) => {
    // Without its recording the song goes on.
    if (position === null || !followed.peek() || phase.peek() !== 'playing') return
    // Of 180,000 milliseconds, an end at 179,200 stops the song, while one at 120,000 is only
    // logged. With an unknown length any end counts as the real one.
    const { duration } = recordingPlayer.recording.peek()
    if (duration === null || position >= duration - endIsNear)
      commandTransport({ type: 'stop', atEnd: !settings.peek().autoScrollback })
    else core.app.logBasic('media', 'recording ended before the song').catch(() => {})
  })
}
