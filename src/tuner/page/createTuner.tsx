/*
 * Builds the tuner's state and commands. Stored preferences, overlaid by the instrument of the
 * open song, give the settings, and these give the tuning that a heard pitch is measured against.
 * Opening the window starts an effect that holds the microphone until the window closes. Pitches
 * flow through `hear` into the reading, failures into the problem. Setters write to the
 * preferences, from where the new values come back through the signals.
 */
import { computed, effect, type ReadonlySignal, signal, untracked } from '@preact/signals-core'
import {
  currentTunerTuning,
  selectTunerInstrument,
  type TunerMode,
  type TunerSettings,
  tunerTuningIdForChordTuning,
} from '../../chords/model/tunerSettings.ts'
import { type TunerInstrument, tunerPresetTunings } from '../../chords/model/tunerTunings.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { SongStyle } from '../../viewer/page/createSongStyle.ts'
import type { Pitch } from '../model/estimatePitch.ts'
import type { TunerPlace } from '../model/tunerPlace.ts'
import { nextReading, silentReading, type TunerReading } from '../model/tunerReading.ts'

/** Why nothing can be heard. */
export type MicrophoneProblem = 'refused' | 'missing' | 'busy'

type Needs = Pick<PageNeeds, 'core' | 'dialogs' | 'preference' | 'changePreferences' | 'asActions'> & {
  readonly songStyle: Pick<SongStyle, 'effectiveSongDisplayStyle'>
}

export type Tuner = ReturnType<typeof createTuner>

const tunerInstrumentsOfSongs: Readonly<Record<string, TunerInstrument>> = {
  guitar: 'guitar',
  ukulele: 'ukulele',
  mandolin: 'mandolin',
  banjo: 'banjo5',
}

/** Hears what a musician plays, and how far it is from where it should be. */
export function createTuner({ core, dialogs, preference, changePreferences, asActions, songStyle }: Needs) {
  const device = preference('tunerInputDevice')
  const [instrument, tuningId] = [preference('tunerInstrument'), preference('tunerTuningId')]
  const [mode, referenceA4] = [preference('tunerMode'), preference('tunerReferenceA4')]

  /** What the open song is played on. It is kept only when something else is set. */
  const ofSong = signal<Pick<TunerSettings, 'instrument' | 'tuningId'> | undefined>(undefined)
  // The song replaces instrument and tuning only; mode and reference pitch come from the
  // preferences even then.
  const settings = computed((): TunerSettings => {
    const chosen = ofSong.value ?? { instrument: instrument.value, tuningId: tuningId.value }
    return { ...chosen, mode: mode.value, referenceA4: referenceA4.value }
  })
  const tuning = computed(() => currentTunerTuning(settings.value))

  const reading = signal(silentReading)
  const problem = signal<MicrophoneProblem | null>(null)
  const attempts = signal(0)

  const hear = (pitch: Pitch | undefined): void => {
    // Looked up anew for each pitch, so another tuning counts from the next pitch on, without
    // opening the microphone again.
    const target = { tuning: tuning.peek(), referenceA4: referenceA4.peek() }
    reading.value = nextReading(reading.peek(), pitch, target)
  }

  /** The returned function ends it, also while the musician is still asked. */
  const listen = (device: string | null): (() => void) => {
    // Until the microphone is open, `stop` does nothing. If the window closes during that wait,
    // this flag makes `begin` close the microphone as soon as it arrives; without it, the
    // microphone would stay on.
    let isOver = false
    let stop = () => {}
    const begin = async () => {
      const { listenForPitch } = await import('./listenForPitch.ts')
      stop = await listenForPitch({ device, hear, lose: () => fail('missing') })
      if (isOver) stop()
    }
    const fail = (reason: MicrophoneProblem) => {
      // A failure that comes after the end must not overwrite what a newer attempt shows.
      if (isOver) return
      problem.value = reason
      reading.value = silentReading
    }
    problem.value = null
    begin().catch((error) => {
      // A log that fails must not become an unhandled rejection.
      core.app.logBasic('tuner', 'no microphone', { error: String(error) }).catch(() => {})
      fail(problemOf(error))
    })
    return () => {
      isOver = true
      stop()
      reading.value = silentReading
    }
  }

  const change = (next: TunerSettings): void => {
    // The callers have read `settings` before this, so `next` already holds the song's instrument
    // and stores it with the changed value.
    ofSong.value = undefined
    void changePreferences({
      tunerInstrument: next.instrument,
      tunerTuningId: next.tuningId,
      tunerMode: next.mode,
      tunerReferenceA4: next.referenceA4,
    })
  }

  return {
    isOffered: preference('tunerFeatureEnabled'),
    tunerSettings: settings,
    tunerTuning: tuning,
    tunerReading: reading as ReadonlySignal<TunerReading>,
    microphoneProblem: problem as ReadonlySignal<MicrophoneProblem | null>,

    listenAgain: (): void => {
      // The number itself means nothing: the effect of the open window reads it, so a new value
      // makes it listen once more.
      attempts.value += 1
    },

    setTunerInstrument: (instrument: TunerInstrument): void =>
      change(selectTunerInstrument(settings.peek(), instrument, tunerPresetTunings(instrument)[0]!.id)),
    setTunerTuning: (tuningId: string): void => change({ ...settings.peek(), tuningId }),
    setTunerMode: (mode: TunerMode): void => change({ ...settings.peek(), mode }),
    setTunerReferencePitch: (referenceA4: number): void => change({ ...settings.peek(), referenceA4 }),

    // Goes past `change`, as the window's place does: neither turns the song's instrument into the
    // stored one.
    setTunerInputDevice: (tunerInputDevice: string | null): void =>
      void changePreferences({ tunerInputDevice }),
    keepTunerPlace: ({ left, top, width, height }: TunerPlace): void =>
      void changePreferences({
        tunerWindowLeft: left,
        tunerWindowTop: top,
        tunerWindowWidth: width,
        tunerWindowHeight: height,
      }),

    ...asActions({
      /** It listens only while it is open. */
      openTunerForSong: async (): Promise<void> => {
        const { TunerWindow } = await import('./TunerWindow.tsx')
        const song = songStyle.effectiveSongDisplayStyle.peek()
        // A song on "banjo" gives "banjo5"; an instrument that is not in the table gives
        // "allNotes".
        ofSong.value = selectTunerInstrument(
          settings.peek(),
          tunerInstrumentsOfSongs[song.instrument] ?? 'allNotes',
          tunerTuningIdForChordTuning(song.tuningId),
        )
        const stop = effect(() => {
          // Read only to subscribe, so that `listenAgain` runs the effect again.
          void attempts.value
          const chosen = device.value
          // The effect keeps the returned function as its cleanup: another device first closes the
          // old microphone, then opens the new one. `untracked` keeps signals read while starting
          // from becoming further triggers.
          return untracked(() => listen(chosen))
        })
        try {
          await dialogs.show<void>(() => <TunerWindow />)
        } finally {
          // Ends the effect and with it the microphone, also when showing the window fails.
          stop()
        }
      },
    }),
  }
}

/** Browsers tell by these names what went wrong. Without a secure address they have no microphones at all. */
function problemOf(error: unknown): MicrophoneProblem {
  // Anything unnamed here counts as missing, such as the TypeError thrown where
  // `navigator.mediaDevices` does not exist.
  const name = error instanceof Error ? error.name : ''
  if (name === 'NotAllowedError' || name === 'SecurityError') return 'refused'
  return name === 'NotReadableError' || name === 'AbortError' ? 'busy' : 'missing'
}
