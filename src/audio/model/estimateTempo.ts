import { clamp } from '../../ui/model/clamp.ts'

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
const mostBeats = 8
/** About 150 Hz. */
const lowPass = 0.08

/** The part of a recording that tells its tempo, in seconds: a minute behind the intro. Null when it is too short. */
export function tempoWindow(duration: number | null): { start: number; length: number } | null {
  const start = duration !== null && duration > 30 ? 0.1 * duration : 0
  const end = Math.min(start + 60, duration === null ? Infinity : 0.95 * duration)
  return end - start < 1 ? null : { start, length: end - start }
}

/** Finds the distance at which the onsets of a recording repeat best, over several beats. Null without any. */
export function estimateTempo(samples: Float32Array): TempoEstimate | null {
  const onsets = onsetStrengths(samples)
  const shortest = Math.round(framesPerMinute / fastest)
  const longest = Math.min(Math.round(framesPerMinute / slowest), onsets.length - 1)
  if (samples.length < tempoSampleRate || shortest >= longest) return null
  const beats = clamp(Math.floor(onsets.length / longest) - 1, 1, mostBeats)
  const repeats = Float64Array.from({ length: beats * (longest + 1) + 1 }, (_, lag) =>
    lag < onsets.length ? correlation(onsets, lag) : 0,
  )

  let best = { lag: 0, score: 0 }
  let sum = 0
  for (let lag = shortest; lag <= longest; lag++) {
    let score = 0
    for (let beat = 1; beat <= beats; beat++) score += repeats[strongestNear(repeats, lag, beat)]!
    // A beat is as likely to be found at half or double its tempo: most songs lie near 120.
    const distance = Math.log(framesPerMinute / lag / 120) / 0.9
    score *= Math.exp(-0.5 * distance ** 2)
    sum += score
    if (score > best.score) best = { lag, score }
  }
  if (best.lag === 0) return null
  const mean = sum / (longest - shortest + 1)
  const confidence = mean > 0 ? clamp(1 - mean / best.score, 0, 1) : 0
  return { bpm: (framesPerMinute * beats) / strongestNear(repeats, best.lag, beats), confidence }
}

/** A beat ends between two frames, so after several ones the lag may be off by some. */
function strongestNear(repeats: Float64Array, lag: number, beats: number): number {
  const reach = beats >> 1
  let best = lag * beats
  for (let near = lag * beats - reach; near <= lag * beats + reach; near++)
    if (repeats[near]! > repeats[best]!) best = near
  return best
}

/** Drums lie low and high. What begins in one of both is an onset, however loud the other goes on. */
function onsetStrengths(samples: Float32Array): Float64Array {
  const frames = Math.floor(samples.length / frameLength)
  const bands = [new Float64Array(frames), new Float64Array(frames)] as const
  let low = 0
  for (let index = 0; index < frames * frameLength; index++) {
    low += lowPass * (samples[index]! - low)
    const frame = Math.floor(index / frameLength)
    bands[0][frame]! += low ** 2
    bands[1][frame]! += (samples[index]! - low) ** 2
  }
  const onsets = new Float64Array(frames)
  for (const energy of bands) {
    const mean = energy.reduce((sum, value) => sum + value, 0) / frames
    if (!(mean > 1e-9)) continue
    const loudness = smooth(energy).map((value) => Math.log(1 + (10 * value) / mean))
    for (let frame = 4; frame < frames; frame++) {
      const rise = loudness[frame]! + loudness[frame - 1]! - loudness[frame - 3]! - loudness[frame - 4]!
      onsets[frame]! += Math.max(0, rise - 0.3)
    }
  }
  const mean = onsets.reduce((sum, value) => sum + value, 0) / frames
  return mean > 1e-6 ? onsets.map((onset) => onset - mean) : new Float64Array(0)
}

/** Chords that sound on tremble in each frame, but hardly over 40 milliseconds. */
function smooth(energy: Float64Array): Float64Array {
  let sum = 0
  return energy.map((value, frame) => {
    sum += value - (energy[frame - 8] ?? 0)
    return Math.max(0, sum / 8)
  })
}

function correlation(onsets: Float64Array, lag: number): number {
  let sum = 0
  for (let index = 0; index < onsets.length - lag; index++) sum += onsets[index]! * onsets[index + lag]!
  return sum / (onsets.length - lag)
}
