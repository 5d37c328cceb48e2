/** What the metronome repeats: one bar of clicks. */
export interface MetronomeBar {
  /** Beats per minute. */
  readonly tempo: number
  readonly beats: number
  readonly accentsFirst: boolean
}

export const barSeconds = ({ tempo, beats }: MetronomeBar): number => (60 / tempo) * beats

export const isSameBar = (a: MetronomeBar, b: MetronomeBar): boolean =>
  a.tempo === b.tempo && a.beats === b.beats && a.accentsFirst === b.accentsFirst

const clickSeconds = 0.04
const decaySeconds = 0.012
const loudness = 0.85

/** A short tone. The accent is higher, so that it is heard through a band and not only felt as louder. */
export function renderClick(isAccent: boolean, sampleRate: number): Float32Array<ArrayBuffer> {
  const turn = (2 * Math.PI * (isAccent ? 1600 : 1000)) / sampleRate
  return Float32Array.from(
    { length: Math.round(clickSeconds * sampleRate) },
    (_, index) => Math.sin(turn * index) * Math.exp(-index / (decaySeconds * sampleRate)) * loudness,
  )
}

/**
 * The samples of a bar. It ends between two samples, as a rule: whoever repeats it has to turn at `barSeconds`, or the
 * metronome runs away from the band.
 */
export function renderBar(bar: MetronomeBar, sampleRate: number): Float32Array<ArrayBuffer> {
  const samples = new Float32Array(Math.ceil(barSeconds(bar) * sampleRate) + 1)
  const clicks = [renderClick(false, sampleRate), renderClick(true, sampleRate)] as const
  for (let beat = 0; beat < bar.beats; beat++) {
    const begins = Math.round((beat * 60 * sampleRate) / bar.tempo)
    const click = clicks[beat === 0 && bar.accentsFirst ? 1 : 0]
    samples.set(click.subarray(0, samples.length - begins), begins)
  }
  return samples
}
