import { type ReadonlySignal, signal } from '@preact/signals-core'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { type MetronomeBar, renderClick } from '../model/metronomeBar.ts'
import { createBarLoop } from './createBarLoop.ts'
import { createSoundOutput } from './createSoundOutput.ts'

type Needs = Pick<PageNeeds, 'browser' | 'onClose'>

export type Clicks = ReturnType<typeof createClicks>

/** In milliseconds. The clocks of two sound cards go apart by as much as a bar in an evening. */
const listenAgain = 10_000

/** The clicks of a window: the metronome's bar, taps and what counts a song in. */
export function createClicks({ browser, onClose }: Needs) {
  const sound = createSoundOutput({ browser, onClose })
  const { restSoon } = sound
  const beat = signal<number | null>(null)
  let volume = 1
  let opened: ReturnType<typeof open> | undefined
  let beatTimer: ReturnType<typeof setTimeout> | undefined
  /** A bar that others play as well, and when it begins, as a time of the window. */
  let shared: { readonly bar: MetronomeBar; readonly begins: number } | undefined
  let sharedTimer: ReturnType<typeof setTimeout> | undefined

  const open = (context: AudioContext) => {
    const output = context.createGain()
    output.gain.value = volume
    output.connect(context.destination)
    const [plain, accent] = [false, true].map((isAccent) => {
      const samples = renderClick(isAccent, context.sampleRate)
      const buffer = context.createBuffer(1, samples.length, context.sampleRate)
      buffer.copyToChannel(samples, 0)
      return buffer
    })
    // A window that was not touched yet is silent, and its clock stands.
    context.addEventListener('statechange', () => {
      followBeats()
      void playTogether()
    })
    return { context, output, plain: plain!, accent: accent!, loop: createBarLoop(context, output) }
  }

  const wake = () => {
    const context = sound.wake()
    opened ??= open(context)
    return opened
  }

  /** Shows each beat when it is heard, which is later than the sound card got it. */
  const followBeats = (): void => {
    clearTimeout(beatTimer)
    const { context, loop } = opened!
    const now = heardTime(context)
    const heard = context.state === 'running' ? loop.beatAt(now) : undefined
    beat.value = heard?.beat ?? null
    const wait = heard ? heard.nextAt - now : 0.05
    if (context.state === 'running' && loop.isRunning()) beatTimer = setTimeout(followBeats, wait * 1000)
  }

  const playTogether = async (): Promise<void> => {
    clearTimeout(sharedTimer)
    const wanted = shared
    if (!wanted || opened?.context.state !== 'running') return
    const clock = await readOutputClock(opened.context)
    if (wanted !== shared) return
    opened.loop.follow(wanted.bar, (wanted.begins - clock(0)) / 1000)
    followBeats()
    sharedTimer = setTimeout(playTogether, listenAgain)
  }
  const playAlone = (): void => {
    shared = undefined
    clearTimeout(sharedTimer)
  }

  const stopBar = (): void => {
    playAlone()
    if (!opened) return
    opened.loop.stop()
    followBeats()
    restSoon()
  }

  const play = (buffer: AudioBuffer, at = 0): AudioBufferSourceNode => {
    const { context, output } = opened!
    const source = context.createBufferSource()
    source.buffer = buffer
    source.connect(output)
    source.start(at)
    return source
  }

  onClose(() => {
    clearTimeout(beatTimer)
    clearTimeout(sharedTimer)
  })

  return {
    /** The beat of the bar that is heard now, from 0; `null` while the metronome is silent. */
    beat: beat as ReadonlySignal<number | null>,

    /** From 0 to 1. */
    setClickVolume: (next: number): void => {
      volume = next
      opened?.output.gain.setTargetAtTime(next, opened.context.currentTime, 0.01)
    },

    /** Begins at once. What sounds already goes over to another bar at its end. */
    playBar: (bar: MetronomeBar): void => {
      playAlone()
      const { loop } = wake()
      if (loop.isRunning()) loop.change(bar)
      else loop.start(bar)
      followBeats()
    },

    /** Plays it together with other devices: one of its bars begins at a time of the window. */
    playSharedBar: (bar: MetronomeBar, begins: number): void => {
      shared = { bar, begins }
      wake()
      void playTogether()
    },

    /** Begins the bar anew now, as a tap asks for it. */
    restartBar: (bar: MetronomeBar): void => {
      playAlone()
      wake().loop.start(bar)
      followBeats()
    },

    stopBar,

    playClick: (): void => {
      const { plain, loop } = wake()
      play(plain)
      if (!loop.isRunning()) restSoon()
    },

    /**
     * Counts a song in, with all clicks given to the sound card at once. Returns when each of them is heard, and last
     * when the song's first beat is to be, as times of the window. A window that may not sound counts in silence.
     */
    countIn: async (beats: number, milliseconds: number): Promise<CountIn> => {
      const { context, plain, accent } = wake()
      const clock = await readOutputClock(context)
      const first = context.currentTime + beforeCountIn
      const times = Array.from({ length: beats + 1 }, (_, beat) => first + (beat * milliseconds) / 1000)
      const sources = times.slice(0, beats).map((time, beat) => play(beat === 0 ? accent : plain, time))
      restSoon(beats * milliseconds)
      return {
        beats: times.map((time) => clock(time)),
        cancel: () => {
          for (const source of sources) source.stop()
        },
      }
    },
  }
}

interface CountIn {
  readonly beats: readonly number[]
  readonly cancel: () => void
}

/** In seconds, so that the first click is on its way before it is due. */
const beforeCountIn = 0.05

/** In milliseconds. A sound card that does not start by then has nothing to say. */
const patience = 500

/** Says when a time of the sound is heard, in times of the window. */
async function readOutputClock(context: AudioContext): Promise<(time: number) => number> {
  const asked = performance.now()
  while (performance.now() < asked + patience) {
    const { contextTime = 0, performanceTime = 0 } = context.getOutputTimestamp()
    // After a rest, what it says at first is from before.
    if (context.state === 'running' && performanceTime > asked - 100)
      return (time) => performanceTime + 1000 * (time - contextTime)
    await new Promise((resolve) => setTimeout(resolve, 5))
  }
  const [heard, now] = [context.currentTime, performance.now()]
  return (time) => now + 1000 * (time - heard)
}

/** What is heard now, on the clock of the sound. */
function heardTime(context: AudioContext): number {
  const { contextTime = 0, performanceTime = 0 } = context.getOutputTimestamp()
  return performanceTime > 0
    ? contextTime + (performance.now() - performanceTime) / 1000
    : context.currentTime - context.baseLatency
}
