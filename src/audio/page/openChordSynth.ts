import type { PlayedChord } from '../model/chordStrokes.ts'

export type ToSynth =
  /** First, with the address of the sounds and the frames of a second. */
  { readonly bank: string; readonly rate: number } | { readonly id: number; readonly chord: PlayedChord }

export type FromSynth =
  | { readonly type: 'ready' }
  /** There are no sounds to be had. */
  | { readonly type: 'lost'; readonly reason: string }
  | { readonly type: 'failed'; readonly id: number; readonly reason: string }
  | {
      readonly type: 'piece'
      readonly id: number
      /** In frames from the start of the chord. */
      readonly start: number
      readonly left: Float32Array<ArrayBuffer>
      readonly right: Float32Array<ArrayBuffer>
    }

export interface ChordSynth {
  send(message: ToSynth): void
  close(): void
}

/** Renders chords beside the page. */
export function openChordSynth(hear: (message: FromSynth) => void): ChordSynth {
  const worker = new Worker(new URL('./chordSynthWorker.ts', import.meta.url), { type: 'module' })
  worker.addEventListener('message', ({ data }: MessageEvent<FromSynth>) => hear(data))
  worker.addEventListener('error', ({ message }) => hear({ type: 'lost', reason: message }))
  return { send: (message) => worker.postMessage(message), close: () => worker.terminate() }
}
