import { batch, computed, effect, type ReadonlySignal, signal, untracked } from '@preact/signals-core'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { recordTempoTap, tempoFromTaps } from '../../ui/model/tapTempo.ts'
import { clampTempo } from '../../ui/model/tempo.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import type { Transport } from '../../viewer/page/createTransport.ts'
import type { MetronomeBar } from '../model/metronomeBar.ts'
import type { Clicks } from './createClicks.ts'
import type { RecordingPlayer } from './createRecordingPlayer.ts'
import type { SoundTurn } from './createSoundTurn.ts'

type Needs = Pick<
  PageNeeds,
  | 'core'
  | 'messages'
  | 'snackBars'
  | 'preference'
  | 'preferencesArrived'
  | 'changePreferences'
  | 'asActions'
  | 'onClose'
> & {
  readonly songScreen: Pick<SongScreen, 'openSong'>
  readonly transport: Pick<Transport, 'playbackTransport' | 'applyPlaybackSettingsChange'>
  readonly clicks: Clicks
  readonly soundTurn: SoundTurn
  readonly recordingPlayer: Pick<RecordingPlayer, 'isSounding'>
}

/** Has several devices keep one time. */
export interface Conductor {
  /** What everybody plays; without it each bar is the musician's own. */
  readonly bar?: MetronomeBar
  /** When one of the bars begins, as a time of the window. */
  readonly findBegin: (bar: MetronomeBar) => number
}

export type Metronome = ReturnType<typeof createMetronome>

/** Keeps the time of the open song, whether or not the song plays. */
export function createMetronome(needs: Needs) {
  const { core, preference, preferencesArrived, changePreferences, clicks, soundTurn, onClose } = needs
  const { openSong } = needs.songScreen
  const { playbackTransport, applyPlaybackSettingsChange } = needs.transport
  const isOffered = preference('metronomeFeatureEnabled')
  const isLeftOn = preference('metronomeEnabled')
  const lastTempo = preference('metronomeLastBpm')

  const isOn = signal(false)
  const tempo = signal(lastTempo.peek())
  const settings = computed(() => playbackTransport.value.settings)
  const conductor = signal<Conductor | undefined>(undefined)
  const bar = computed(
    (): MetronomeBar =>
      conductor.value?.bar ?? {
        tempo: tempo.value,
        beats: settings.value.metronomeTimeSignatureNumerator,
        accentsFirst: settings.value.metronomeAccentEnabled,
      },
  )

  // Each song brings its own tempo; one that has none is played in that of the song before.
  const openSongId = computed(() => openSong.value?.id)
  onClose(
    effect(() => {
      if (openSongId.value === undefined) tempo.value = lastTempo.value
      else tempo.value = untracked(() => clampTempo(openSong.value?.tempo || tempo.value))
    }),
  )

  onClose(preference('metronomeVolume').subscribe(clicks.setClickVolume))
  onClose(
    effect(() => {
      const [next, conducted] = [bar.value, conductor.value]
      if (!isOn.value) clicks.stopBar()
      else if (conducted)
        clicks.playSharedBar(
          next,
          untracked(() => conducted.findBegin(next)),
        )
      else clicks.playBar(next)
    }),
  )

  const setMetronomeOn = (on: boolean): void => {
    if (on === isOn.peek()) return
    // Two times at once would throw the band out.
    if (on && needs.recordingPlayer.isSounding.peek()) {
      const message = needs.messages.peek()('Metronome is unavailable while audio playback is on.')
      needs.snackBars.showAppSnackBar({ area: 'media', message, milliseconds: 2000, replace: true })
      return
    }
    if (on) soundTurn.take()
    isOn.value = on
    void changePreferences({ metronomeEnabled: on })
  }

  soundTurn.onTaken(() => {
    isOn.value = false
  })
  const mayRun = computed(() => isLeftOn.value && isOffered.value)
  onClose(
    mayRun.subscribe((may) => {
      if (!may) setMetronomeOn(false)
    }),
  )
  // The metronome of last time goes on, unless it does so in another window.
  const isReady = computed(() => preferencesArrived.value && soundTurn.isKnown.value)
  onClose(
    isReady.subscribe((ready) => {
      if (ready && mayRun.peek() && soundTurn.isFree()) setMetronomeOn(true)
    }),
  )

  const keepTempo = (next: number): void => {
    tempo.value = next
    void changePreferences({ metronomeLastBpm: next })
  }
  let taps: readonly number[] = []

  return {
    isOffered,
    metronomeOn: isOn as ReadonlySignal<boolean>,
    metronomeTempo: computed(() => conductor.value?.bar?.tempo ?? tempo.value),
    /** The beat that is heard now, from 0; `null` while the metronome rests. */
    metronomeBeat: clicks.beat,

    /** Nobody's own settings change: what a leader has switched on does not click at the next start. */
    conductMetronome: (next: Conductor | undefined, on = isOn.peek()): void => {
      const isHeard = on && isOffered.peek() && !needs.recordingPlayer.isSounding.peek()
      if (isHeard && !isOn.peek()) soundTurn.take()
      batch(() => {
        conductor.value = next
        isOn.value = isHeard
      })
    },

    setMetronomeOn,
    toggleMetronome: (): void => setMetronomeOn(!isOn.peek()),

    setMetronomeTempo: (next: number): void => {
      taps = []
      keepTempo(clampTempo(next))
    },

    /** The second tap gives a tempo, and the bar begins with each tap from then on. */
    tapMetronomeTempo: (time: number): void => {
      taps = recordTempoTap(taps, time)
      const tapped = tempoFromTaps(taps)
      if (tapped !== null) keepTempo(tapped)
      if (tapped !== null && isOn.peek() && !conductor.peek()) clicks.restartBar(bar.peek())
      else clicks.playClick()
    },

    /** What a hand on the slider hears before it lets go. */
    previewMetronomeVolume: clicks.setClickVolume,

    ...needs.asActions({
      setMetronomeVolume: (volume: number) => changePreferences({ metronomeVolume: volume }),
      setMetronomeTimeSignature: (beats: number, noteValue: number) =>
        applyPlaybackSettingsChange({
          metronomeTimeSignatureNumerator: beats,
          metronomeTimeSignatureDenominator: noteValue,
        }),
      setMetronomeAccent: (on: boolean) => applyPlaybackSettingsChange({ metronomeAccentEnabled: on }),
      saveMetronomeTempo: async (): Promise<void> => {
        const song = openSong.peek()
        if (song) await core.songs.setSongTempo(song.id, tempo.peek())
      },
    }),
  }
}
