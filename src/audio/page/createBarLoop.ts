import { barSeconds, isSameBar, type MetronomeBar, renderBar } from '../model/metronomeBar.ts'

interface Turn {
  readonly bar: MetronomeBar
  /** When its first beat sounds, or would have. */
  readonly begins: number
  readonly source: AudioBufferSourceNode
}

/** The sound card has to know a little earlier. */
const notice = 0.02

/** Nobody hears two clicks so close to each other as two. */
const together = 0.004
/** What is further off the beat does not wait for the end of its bar. */
const apart = 0.04

/**
 * Repeats a bar on the clock of the sound itself, which no busy or hidden page can disturb. All times are seconds of
 * the context.
 */
export function createBarLoop(context: BaseAudioContext, output: AudioNode) {
  /** The bar that sounds, and the one that takes its place at its end. */
  let turns: readonly Turn[] = []

  const begin = (bar: MetronomeBar, at: number, from = 0): Turn => {
    const samples = renderBar(bar, context.sampleRate)
    const buffer = context.createBuffer(1, samples.length, context.sampleRate)
    buffer.copyToChannel(samples, 0)
    const source = context.createBufferSource()
    source.buffer = buffer
    source.loop = true
    source.loopEnd = barSeconds(bar)
    source.connect(output)
    source.start(at, from % barSeconds(bar))
    return { bar, begins: at - from, source }
  }

  const stop = (): void => {
    for (const { source } of turns) source.stop()
    turns = []
  }

  const turnAt = (time: number) => turns.findLast(({ begins }) => begins <= time) ?? turns[0]

  return {
    stop,
    isRunning: (): boolean => turns.length > 0,

    /** Begins at a moment to come, or at once; `from` seconds into the bar, for who joins a metronome that runs. */
    start: (bar: MetronomeBar, at: number = context.currentTime, from = 0): void => {
      stop()
      turns = [begin(bar, at, from)]
    },

    /** The bar under way is played to its end. */
    change: (bar: MetronomeBar): void => {
      const soon = context.currentTime + notice
      const now = turnAt(soon)
      if (!now || isSameBar(turns.at(-1)!.bar, bar)) return
      for (const turn of turns) if (turn !== now) turn.source.stop()
      const length = barSeconds(now.bar)
      const end = now.begins + Math.ceil((soon - now.begins) / length) * length
      now.source.stop(end)
      turns = [now, begin(bar, end)]
    },

    /** Plays the bars of a metronome elsewhere, one of which begins at this time, whether it is to come or gone by. */
    follow: (bar: MetronomeBar, begins: number): void => {
      const soon = context.currentTime + notice
      const now = turns.find((turn) => turn.begins <= soon && turn === turnAt(soon))
      const length = barSeconds(bar)
      const next = begins > soon ? begins : begins + Math.ceil((soon - begins) / length) * length
      const isAlike = now !== undefined && isSameBar(now.bar, bar)
      const off = isAlike ? Math.abs(((next - now.begins + length / 2) % length) - length / 2) : apart
      for (const turn of turns) if (turn !== now) turn.source.stop()
      turns = now ? [now] : []
      if (isAlike && off < together) return
      if (begins > soon || off < apart) {
        now?.source.stop(next)
        turns = [...turns, begin(bar, next)]
        return
      }
      stop()
      turns = [begin(bar, soon, soon - begins)]
    },

    /** The beat of its bar that sounds at a time, from 0, and when the next one does. */
    beatAt: (time: number): { readonly beat: number; readonly nextAt: number } | undefined => {
      const turn = turnAt(time)
      if (!turn || time < turn.begins) return undefined
      const { tempo, beats } = turn.bar
      // What is a beat must not count as the moment before it.
      const count = Math.floor(((time - turn.begins) * tempo) / 60 + 0.001)
      return { beat: count % beats, nextAt: turn.begins + ((count + 1) * 60) / tempo }
    },
  }
}
