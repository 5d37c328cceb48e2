/*
 * Gathers the short blocks of the audio thread into windows of `windowStep` samples and posts each
 * full one to the port that arrived as a message.
 */
import { windowStep } from '../model/estimatePitch.ts'

// The sound card calls this every 3 ms and does not wait: it only collects.

declare class AudioWorkletProcessor {
  readonly port: MessagePort
}
declare function registerProcessor(name: string, processor: new () => AudioWorkletProcessor): void

class CollectSamples extends AudioWorkletProcessor {
  #listener: MessagePort | undefined
  #samples = new Float32Array(windowStep)
  #count = 0

  constructor() {
    super()
    this.port.onmessage = ({ data }) => {
      this.#listener = data
    }
  }

  process(inputs: readonly (readonly Float32Array[])[]): boolean {
    const heard = inputs[0]?.[0]
    if (!heard) return true
    this.#samples.set(heard, this.#count)
    this.#count += heard.length
    // The block length must divide `windowStep`: otherwise the count skips this value and `set`
    // throws past the end.
    if (this.#count === windowStep) {
      this.#listener?.postMessage(this.#samples, [this.#samples.buffer])
      // The transfer detached the old buffer.
      this.#samples = new Float32Array(windowStep)
      this.#count = 0
    }
    return true
  }
}

registerProcessor('collect-samples', CollectSamples)
