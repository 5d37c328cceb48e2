/*
 * Publishes what the leading window shows, so that others can follow it. Signals for tab, song,
 * playback, metronome and filter are gathered into one screen value, and an effect hands it to
 * core.live.show when it changes while this window leads. Playback is thinned out first, because
 * its position keeps moving. The metronome is given findBegin to learn when a bar starts; the
 * answer is also recorded in beat and so goes out with the screen.
 */
import { computed, effect, type ReadonlySignal, signal, untracked } from '@preact/signals-core'
import { barSeconds, isSameBar, type MetronomeBar } from '../../audio/model/metronomeBar.ts'
import { createKeeper } from '../../bridge/model/keepIdentity.ts'
import { playDuration } from '../../song/model/playbackSettings.ts'
import type { LeaderMetronome, LeaderPlay, LeaderScreen } from '../model/leaderScreen.ts'
import type { LiveNeeds } from './liveNeeds.ts'

type Needs = LiveNeeds & {
  readonly leads: ReadonlySignal<boolean>
  /** What is added to the time of this machine to have the server's. */
  readonly distance: ReadonlySignal<number | null>
  readonly followedMetronome: () => LeaderMetronome | null
}

/** In milliseconds. By then everybody has heard that a bar begins. */
const notice = 500
/** Of the song. Time alone moves those who follow as well. */
const smallestStep = 0.05

/** Shows the others what the window in front shows. */
export function leadFromWindow(needs: Needs): void {
  const { core, browser, shell, songScreen, theater, transposition, transport, songList, setlists } = needs
  const { leads, distance, metronome, uiPreferences, onClose } = needs
  // With several windows open, just the one last in front publishes.
  const isLeading = computed(() => leads.value && browser.isLastInFront.value)
  const serverTime = () => Date.now() + (distance.peek() ?? 0)

  const { playbackTransport } = transport
  const runs = computed(() => !uiPreferences.value.theaterAdvanceMode.startsWith('manual'))
  let told: (LeaderPlay & { readonly jumpCount: number }) | undefined
  const play = computed((): LeaderPlay => {
    const { phase, position, jumpCount, leadInMillisecondsLeft, ...state } = playbackTransport.value
    // The beat counted last still counts as left. With 4 beats of 500 ms, 0 or 1 played leaves 4
    // and so 2000 ms, while 3 played leaves 2 and so 1000 ms.
    const clicksLeft = state.countInBeats - Math.max(0, state.countInBeatsPlayed - 1)
    const next = {
      phase: phase === 'stopped' ? 'idle' : phase === 'paused' ? 'paused' : 'running',
      position,
      leadInMilliseconds:
        phase !== 'leadIn' ? 0 : leadInMillisecondsLeft || clicksLeft * state.countInBeatMilliseconds,
      runs: runs.value,
      at: serverTime(),
      jumpCount,
    } as const
    // Measured from the position last told, so small moves add up: after 0.20 was told, 0.24 is
    // held back and 0.26 counts as moved.
    const isMoved =
      !told ||
      Math.abs(position - told.position) >= smallestStep ||
      // Where a resting song is scrolled, everybody reads for herself.
      (jumpCount !== told.jumpCount && next.phase === 'running' && !state.scrubbing) ||
      next.leadInMilliseconds > 0 !== told.leadInMilliseconds > 0
    // On the first run told is undefined, so the phase differs and told gets set, which the return
    // below relies on. Later runs without news return the same object, and the signals built on
    // this one stay at rest.
    const isNews =
      next.phase !== told?.phase || next.runs !== told.runs || (isMoved && next.phase === 'running')
    if (isNews) told = next
    return told!
  })

  const beat = signal<LeaderMetronome | null>(null)
  /** The next bar begins where the one before it ends, so that a new tempo takes nobody off the beat. */
  const findBegin = (bar: MetronomeBar): number => {
    const earliest = serverTime() + notice
    const before = beat.peek()
    const startsAt = before ? nextBegin(before, bar, earliest) : earliest
    const { metronomeTimeSignatureDenominator: noteValue } = playbackTransport.peek().settings
    const { tempo, beats, accentsFirst } = bar
    beat.value = { startsAt: Math.round(startsAt), tempo, beats, accentsFirst, noteValue }
    // Turns server time into the clock of performance.now(): a start at 10500, with server time
    // 10000 and a clock of 3000, gives 3500.
    return startsAt - serverTime() + performance.now()
  }
  // A signal of its own, so that a corrected distance does not restart the effect below; it reruns
  // just when a distance appears or goes.
  const hasTime = computed(() => distance.value !== null)
  onClose(
    effect(() => {
      if (!isLeading.value || !hasTime.value) return
      untracked(() => {
        // Whoever takes the lead over goes on with what clicks.
        beat.value = metronome.metronomeOn.peek() ? needs.followedMetronome() : null
        metronome.conductMetronome({ findBegin })
      })
      return () => {
        beat.value = null
        metronome.conductMetronome(undefined)
      }
    }),
  )

  onClose(
    metronome.metronomeOn.subscribe((isOn) => {
      // With the bar forgotten, the next start begins afresh after the notice and not on the old
      // grid.
      if (!isOn) beat.value = null
    }),
  )

  const keep = createKeeper<LeaderScreen>()
  const openSong = computed(() => songScreen.openSong.value?.id ?? null)
  const playSeconds = computed(() => playDuration(playbackTransport.value.settings) / 1000)
  const screen = computed(() =>
    keep({
      tab: shell.activeMainTab.value,
      isOnStage: theater.theaterMode.value,
      songId: openSong.value,
      transposeSteps: transposition.effectiveTranspose.value,
      playSeconds: playSeconds.value,
      play: play.value,
      metronome: metronome.metronomeOn.value ? beat.value : null,
      filterId: songList.filter.value.setlistId,
    }),
  )
  const setlistId = computed(() => setlists.selectedSetlistId.value ?? null)
  const entryId = computed(() => setlists.selectedSetlistEntryId.value ?? null)

  const isPrivate = signal(false)
  onClose(
    effect(() => {
      if (!isLeading.value) return
      const shown = core.live.show(screen.value, { setlistId: setlistId.value, entryId: entryId.value })
      shown.then((how) => (isPrivate.value = how === 'private')).catch(() => {})
    }),
  )
  onClose(
    effect(() => {
      if (!isLeading.value || !isPrivate.value || !transport.transportIsRunning.value) return
      // Read untracked, so that a change of language alone does not show the notice again.
      const message = untracked(() => needs.messages.value)(
        'This song is in none of the band’s setlists. The others in the session do not see it.',
      )
      needs.snackBars.showAppSnackBar({ area: 'band_live', message, milliseconds: 4000, replace: true })
    }),
  )
}

/** When a bar begins after this time, if the metronome went on as before. */
function nextBegin(before: LeaderMetronome, bar: MetronomeBar, earliest: number): number {
  // An unchanged bar keeps its start, even one long past, since the same grid goes on.
  if (isSameBar(before, bar)) return before.startsAt
  // Whole bars of the old length are added until the earliest time is reached: from 1000, with
  // bars of 2000 ms and an earliest time of 6200, three bars give 7000.
  const length = 1000 * barSeconds(before)
  return before.startsAt + Math.max(0, Math.ceil((earliest - before.startsAt) / length)) * length
}
