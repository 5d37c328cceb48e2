/** The sound of a moment, in samples from -1 to 1. The lowest string of a bass needs as many to be heard. */
export const windowLength = 4096

/** How many new samples come until the window is looked at again. */
export const windowStep = 2048

export const tunerSampleRate = 44_100

export interface Pitch {
  readonly frequency: number
  /** From 0 to 1. */
  readonly confidence: number
}

const longestPeriod = windowLength / 2

/** Below this, a dip counts as a period. */
const threshold = 0.2

/** Below this, nobody plays. */
const quietest = 0.01

/**
 * Finds the period after which a sound repeats itself: the YIN method of de Cheveigné and Kawahara. Silence and noise
 * have none.
 */
export function estimatePitch(samples: Float32Array): Pitch | undefined {
  if (samples.length < windowLength || loudness(samples) < quietest) return undefined
  const differences = new Float64Array(longestPeriod)
  let sum = 0
  let best = 0
  for (let lag = 1; lag < longestPeriod; lag++) {
    const difference = differenceAt(samples, lag)
    sum += difference
    differences[lag] = sum > 0 ? (difference * lag) / sum : 1
    if (best > 0 && differences[lag]! >= differences[best]!) break
    if (best > 0 || (lag > 1 && differences[lag]! < threshold)) best = lag
  }
  if (best === 0) return undefined
  const period = refinePeriod(samples, best)
  return { frequency: tunerSampleRate / period, confidence: 1 - differences[best]! }
}

function loudness(samples: Float32Array): number {
  let sum = 0
  for (const sample of samples) sum += sample * sample
  return Math.sqrt(sum / samples.length)
}

function differenceAt(samples: Float32Array, lag: number): number {
  let sum = 0
  for (let index = 0; index < longestPeriod; index++) {
    const difference = samples[index]! - samples[index + lag]!
    sum += difference * difference
  }
  return sum
}

/** Between two samples lie many cents for a high note. Over several periods they lie closer together. */
function refinePeriod(samples: Float32Array, lag: number): number {
  let period = lowestNear(samples, lag)
  for (let count = 2; count * period < longestPeriod - 2; count *= 2)
    period = lowestNear(samples, Math.round(count * period)) / count
  return period
}

/** The lowest point of the parabola through three differences. */
function lowestNear(samples: Float32Array, lag: number): number {
  const [before, at, after] = [lag - 1, lag, lag + 1].map((near) => differenceAt(samples, near)) as [
    number,
    number,
    number,
  ]
  const bend = before - 2 * at + after
  return bend > 0 ? lag + (before - after) / (2 * bend) : lag
}
