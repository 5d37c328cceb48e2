import { computed, effect, type ReadonlySignal, untracked } from '@preact/signals-core'
import { createKeeper } from '../../bridge/model/keepIdentity.ts'
import { mirrorOf } from '../../bridge/page/remote.ts'
import { copyPlaybackSettingsWith } from '../../song/model/playbackSettings.ts'
import { afterPaint } from '../../ui/page/afterPaint.ts'
import { type LeaderMetronome, type LeaderPlay, type LeaderScreen, playNow } from '../model/leaderScreen.ts'
import type { ShownSession } from '../model/liveSession.ts'
import type { LiveNeeds } from './liveNeeds.ts'

type Needs = LiveNeeds & {
  readonly session: ReadonlySignal<ShownSession | undefined>
  readonly leads: ReadonlySignal<boolean>
  readonly follows: ReadonlySignal<boolean>
  readonly distance: ReadonlySignal<number | null>
  readonly leaderScreen: ReadonlySignal<LeaderScreen | null | undefined>
}

/** Of the song. What is nearer than this comes from the way between the devices, and the text must not twitch. */
const smallestStep = 0.004

/** Shows in this window what the leader shows. */
export function followInWindow(needs: Needs) {
  const { core, browser, shell, songScreen, theater, transport, songList, setlists, metronome, onClose } =
    needs
  const { session, follows, distance } = needs
  const { selectedSongId, openSong } = songScreen
  const screen = computed(() =>
    follows.value && browser.isLastInFront.value ? (needs.leaderScreen.value ?? null) : null,
  )
  const follow = (change: () => void) => onClose(effect(change))

  follow(() => {
    transport.transportFollowsLeader.value = follows.value
  })

  const ledSongId = computed(() => screen.value?.songId ?? undefined)
  /** A song that has not arrived yet opens when it does. */
  const ledSong = computed(() => {
    const id = ledSongId.value
    const song = id === undefined ? undefined : mirrorOf(core.songs.song, id).value
    return song && song.deletedAt === null ? id : undefined
  })
  const ledTab = computed(() => screen.value?.tab)
  let ledTo: string | undefined
  const showLedSong = (): void => {
    const id = ledSong.peek()
    if (id === undefined) return
    ledTo = id
    if (selectedSongId.peek() !== id) songScreen.selectSong(id)
    if (ledTab.peek() === 'songs') shell.bringCentreToFront()
  }
  follow(() => {
    if (ledTab.value) shell.showTab(ledTab.value)
  })
  follow(() => {
    if (ledSong.value !== undefined)
      untracked(() => {
        showLedSong()
        if (ledTab.peek()) shell.showTab(ledTab.peek()!)
      })
  })
  const isLedOnStage = computed(() => screen.value?.isOnStage)
  follow(() => {
    const on = isLedOnStage.value
    if (on !== undefined) untracked(() => theater.setTheaterMode(on, { followsLeader: true }))
  })
  let before = selectedSongId.peek()
  onClose(
    selectedSongId.subscribe((id) => {
      const isOther = id !== before && id !== ledSongId.peek() && id !== ledTo
      before = id
      // What she has opened by herself, the leader's next step would take away.
      if (isOther && ledSongId.peek() !== undefined) void core.live.setFollowing(false).catch(() => {})
    }),
  )

  const ledSteps = computed(() => screen.value?.transposeSteps)
  follow(() => {
    const [songId, steps] = [ledSongId.value, ledSteps.value]
    songScreen.leaderTransposition.value =
      songId !== undefined && steps !== undefined ? { songId, steps } : undefined
  })

  const isLedSongOpen = computed(
    () => openSong.value?.id !== undefined && openSong.value.id === ledSongId.value,
  )
  const keepPlay = createKeeper<LeaderPlay | undefined>()
  const ledPlay = computed(() => keepPlay(screen.value?.play))
  /** Plays the song where the leader does. */
  const catchUp = (): void => {
    const led = screen.peek()
    if (!led || !isLedSongOpen.peek()) return
    const { commandTransport, playbackTransport } = transport
    const { settings } = playbackTransport.peek()
    const playbackDuration = 1000 * led.playSeconds
    if (playbackDuration > 0 && settings.playbackDuration !== playbackDuration)
      commandTransport({ type: 'change', settings: copyPlaybackSettingsWith(settings, { playbackDuration }) })
    const { phase, position, leadInMilliseconds, runs } = playNow(led, Date.now() + (distance.peek() ?? 0))
    if (leadInMilliseconds > 0 && phase === 'running') {
      commandTransport({ type: 'followLeader', leadInMilliseconds, position })
      return
    }
    // A leader who turns the pages by hand would be left behind by the clock.
    commandTransport({ type: 'followPhase', phase: phase === 'running' && !runs ? 'paused' : phase })
    const { position: here, detachedFromLeader } = playbackTransport.peek()
    const isResting = phase === 'idle' || phase === 'ended'
    if (!isResting && !detachedFromLeader && Math.abs(position - here) > smallestStep)
      commandTransport({ type: 'seek', position })
  }
  const playSeconds = computed(() => screen.value?.playSeconds)
  follow(() => {
    // A song that has just opened begins anew before it can be moved.
    if (ledPlay.value && playSeconds.value !== undefined && isLedSongOpen.value) queueMicrotask(catchUp)
  })
  follow(() => {
    // So does its text: it lies at its start when it is drawn, and tells so with the next frame.
    if (isLedSongOpen.value) afterPaint(() => afterPaint(catchUp))
  })

  const ledFilter = computed(() => screen.value?.filterId)
  follow(() => {
    const setlistId = ledFilter.value
    if (setlistId === undefined) return
    untracked(() => songList.filter.peek().setlistId !== setlistId && songList.changeFilter({ setlistId }))
  })
  const setlistId = computed(() => (follows.value ? (session.value?.setlistId ?? undefined) : undefined))
  follow(() => {
    if (setlistId.value !== undefined) untracked(() => setlists.selectSetlist(setlistId.value))
  })
  const ledEntry = computed(() => {
    const entryId = follows.value ? session.value?.entryId : undefined
    const entry = setlists.entries.value?.find(({ id }) => id === entryId)
    // The row tells it later than the leader's screen does.
    return entry?.songId === ledSong.value ? entry : undefined
  })
  follow(() => {
    const entry = ledEntry.value
    if (entry) untracked(() => setlists.selectEntry(entry))
  })

  const keepBeat = createKeeper<LeaderMetronome | null | undefined>()
  const beat = computed(() => keepBeat(screen.value?.metronome))
  let lastBeat: LeaderMetronome | null = null
  follow(() => {
    const [bar, ahead] = [beat.value, distance.value]
    if (bar === undefined || ahead === null) return
    lastBeat = bar
    untracked(() => {
      if (!bar) return metronome.conductMetronome(undefined, false)
      const findBegin = () => bar.startsAt - ahead - Date.now() + performance.now()
      metronome.conductMetronome({ bar, findBegin }, true)
    })
  })
  // The leader's clicks end with the session, and not with the leader's turn.
  let wasIn = false
  follow(() => {
    const isOver = wasIn && !follows.value && !needs.leads.value
    wasIn = follows.value
    if (isOver) untracked(() => metronome.conductMetronome(undefined, false))
  })

  let blocked = transport.transportCommandBlockedCount.peek()
  onClose(
    transport.transportCommandBlockedCount.subscribe((count) => {
      if (count === blocked) return
      blocked = count
      const message = needs.messages.peek()(
        'The leader starts and stops the song. Turn off “Follow leader” to play on your own.',
      )
      needs.snackBars.showAppSnackBar({ area: 'band_live', message, replace: true })
    }),
  )

  return {
    /** What clicks for all, for who leads from now on. */
    followedMetronome: () => lastBeat,

    /** To where the leader is in the song, for who has moved away from there. */
    returnToLeader: (): void => {
      const led = screen.peek()
      if (!led) return
      const { position } = playNow(led, Date.now() + (distance.peek() ?? 0))
      transport.commandTransport({ type: 'rejoinLeader', position })
      showLedSong()
    },
  }
}
