/*
 * Tests the tempo estimate on synthetic drums, on input without a beat, and the choice of the part
 * to listen to.
 */
import { expect, test } from 'vitest'
import { estimateTempo, tempoSampleRate, tempoWindow } from './estimateTempo.ts'

/** Drums on each beat and a lighter one between them, over a chord that sounds on. */
function drums(tempo: number, seconds: number): Float32Array {
  const tone = (time: number, pitch: number) => 0.2 * Math.sin((2 * Math.PI * pitch * time) / tempoSampleRate)
  const samples = Float32Array.from({ length: seconds * tempoSampleRate }, (_, time) =>
    [98, 123.5, 146.8].reduce((sum, pitch) => sum + tone(time, pitch), 0),
  )
  // In samples: at 120 beats a minute, 30 * 11025 / 120 = 2756.25. The fraction is kept and only
  // each hit is rounded, so that errors don't add up.
  const halfBeat = (30 * tempoSampleRate) / tempo
  // Even hits are the loud beats, odd ones the light strokes between. The last hit may reach past
  // the end, where a typed array ignores writes.
  for (let hit = 0; hit * halfBeat < samples.length; hit++)
    for (let index = 0; index < 800; index++)
      samples[Math.round(hit * halfBeat) + index]! +=
        (hit % 2 ? 0.2 : 0.8) * Math.sin(index / 9) * Math.exp(-index / 200)
  return samples
}

test.each([62, 74, 98.5, 120, 140, 190])(
  '%d beats a minute are found, or half or double as many',
  (tempo) => {
    const found = estimateTempo(drums(tempo, 20))!
    const ratio = found.bpm / tempo
    // Half and double the tempo count as right: 60 found for 120 gives a ratio of 0.5, which
    // matches exactly. The nearest of the three must be within 2 percent.
    expect(Math.min(...[0.5, 1, 2].map((times) => Math.abs(ratio / times - 1)))).toBeLessThan(0.02)
  },
)

test('silence, a steady tone and a moment have no tempo', () => {
  expect(estimateTempo(new Float32Array(5 * tempoSampleRate))).toBeNull()
  // The tone has an onset only where it begins, and nothing later repeats it.
  expect(estimateTempo(new Float32Array(5 * tempoSampleRate).fill(0.5))).toBeNull()
  // 0.9 seconds hold fewer samples than the one second that the estimate needs.
  expect(estimateTempo(drums(120, 0.9))).toBeNull()
})

test('the minute behind the intro is looked at', () => {
  // A tenth of 300 seconds is skipped. For 20 seconds nothing is skipped, but the last twentieth
  // is left out.
  expect(tempoWindow(300)).toEqual({ start: 30, length: 60 })
  expect(tempoWindow(20)).toEqual({ start: 0, length: 19 })
  expect(tempoWindow(null)).toEqual({ start: 0, length: 60 })
  expect(tempoWindow(1)).toBeNull()
})
