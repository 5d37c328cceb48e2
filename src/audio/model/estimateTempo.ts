export interface TempoEstimate {
  /** Beats per minute. */
  readonly bpm: number
  /** From 0 to 1. */
  readonly confidence: number
}

/** Samples a second that the estimate works on: beats need no high tones. */
export const tempoSampleRate = 11_025

const frameLength = 55
const framesPerMinute = (tempoSampleRate / frameLength) * 60
const [fastest, slowest] = [210, 50]

/** The part of a recording that tells its tempo, in seconds: a minute behind the intro. Null when it is too short. */
export function tempoWindow(duration: number | null): { start: number; length: number } | null {
  const start = duration !== null && duration > 30 ? 0.1 * duration : 0
  const end = Math.min(start + 60, duration === null ? Infinity : 0.95 * duration)
  return end - start < 1 ? null : { start, length: end - start }
}

/** Finds the distance at which the onsets of a recording repeat best. Null without any. */
export function estimateTempo(samples: Float32Array): TempoEstimate | null {
  const onsets = onsetStrengths(samples)
  const shortest = Math.max(1, Math.round(framesPerMinute / fastest))
  const longest = Math.min(Math.round(framesPerMinute / slowest), onsets.length - 1)
  if (samples.length < tempoSampleRate || shortest >= longest) return null

  let best = { lag: 0, score: 0 }
  let sum = 0
  for (let lag = shortest; lag <= longest; lag++) {
    // A beat is as likely to be found at half or double its tempo: most songs lie near 120.
    const distance = Math.log(framesPerMinute / lag / 120) / 0.9
    const score = correlation(onsets, lag) * Math.exp(-0.5 * distance ** 2)
    sum += score
    if (score > best.score) best = { lag, score }
  }
  if (best.lag === 0) return null
  const mean = sum / (longest - shortest + 1)
  const confidence = mean > 0 ? Math.min(1, Math.max(0, 1 - mean / best.score)) : 0
  return { bpm: framesPerMinute / best.lag, confidence }
}

/** How much louder each moment is than the one before, around their mean. Empty for silence and steady tones. */
function onsetStrengths(samples: Float32Array): Float64Array {
  const onsets = new Float64Array(Math.floor(samples.length / frameLength))
  let sum = 0
  let before = 0
  for (let frame = 0; frame < onsets.length; frame++) {
    let energy = 0
    for (let index = frame * frameLength; index < (frame + 1) * frameLength; index++)
      energy += samples[index]! ** 2
    const loudness = Math.log(energy / frameLength + 1e-9)
    if (frame > 0) onsets[frame] = Math.max(0, loudness - before)
    before = loudness
    sum += onsets[frame]!
  }
  const mean = sum / onsets.length
  return mean > 0 ? onsets.map((onset) => onset - mean) : new Float64Array(0)
}

function correlation(onsets: Float64Array, lag: number): number {
  let sum = 0
  for (let index = 0; index < onsets.length - lag; index++) sum += onsets[index]! * onsets[index + lag]!
  return sum / (onsets.length - lag)
}
