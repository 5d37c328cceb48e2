import { estimatePitch, windowLength } from '../model/estimatePitch.ts'

const samples = new Float32Array(windowLength)

/** The page hands over where the samples come from, and hears what pitch they have. */
addEventListener('message', ({ data: source }: MessageEvent<MessagePort>) => {
  source.onmessage = ({ data: latest }: MessageEvent<Float32Array>) => {
    samples.copyWithin(0, latest.length)
    samples.set(latest, samples.length - latest.length)
    postMessage(estimatePitch(samples))
  }
})
