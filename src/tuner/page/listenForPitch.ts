import { type Pitch, tunerSampleRate } from '../model/estimatePitch.ts'
import samplesWorklet from './collectSamplesWorklet.ts?worker&url'

interface Listener {
  /** The microphone of the system when null, and in place of one that is gone. */
  readonly device: string | null
  hear(pitch: Pitch | undefined): void
  /** It was pulled out. */
  lose(): void
}

/** Opens the microphone, which asks the musician the first time, and tells the pitch of what it hears 20 times a second. */
export async function listenForPitch({ device, hear, lose }: Listener): Promise<() => void> {
  const stream = await navigator.mediaDevices.getUserMedia({
    audio: {
      ...(device !== null && { deviceId: { ideal: device } }),
      // Made for speech: they take a string for a noise.
      autoGainControl: false,
      echoCancellation: false,
      noiseSuppression: false,
    },
  })
  const context = new AudioContext({ sampleRate: tunerSampleRate })
  const worker = new Worker(new URL('./pitchWorker.ts', import.meta.url), { type: 'module' })
  const stop = () => {
    for (const track of stream.getTracks()) track.stop()
    worker.terminate()
    void context.close()
  }
  try {
    for (const track of stream.getTracks()) track.addEventListener('ended', lose)
    worker.addEventListener('message', ({ data }) => hear(data))
    await context.audioWorklet.addModule(samplesWorklet)
    const collector = new AudioWorkletNode(context, 'collect-samples', {
      channelCount: 1,
      channelCountMode: 'explicit',
    })
    const road = new MessageChannel()
    worker.postMessage(road.port1, [road.port1])
    collector.port.postMessage(road.port2, [road.port2])
    // Silent itself, but only what leads to the loudspeaker runs.
    context.createMediaStreamSource(stream).connect(collector).connect(context.destination)
    return stop
  } catch (error) {
    stop()
    throw error
  }
}
