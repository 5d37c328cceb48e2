import type { Release } from './clock.ts'

/** How a recording sounds. */
export interface RecordingSound {
  /** 1 is as recorded, 2 the loudest. */
  readonly volume: number
  /** Changes the speed and leaves the pitch. */
  readonly speed: number
  readonly semitones: number
}

/** The part that is played, in milliseconds of the file; `end` is null for the file's own end. */
export interface PlayedPart {
  readonly start: number
  readonly end: number | null
  /** Begins at its start again when it has reached its end. */
  readonly isLoop: boolean
}

/** Where a recording was heard at a time of `Clock.steady`. It has moved on at its speed since, which is 0 at rest. */
export interface Playhead {
  readonly position: number
  readonly time: number
  readonly speed: number
}

export interface LoadedRecording {
  /** In milliseconds, where the file knows it. */
  readonly duration: number | null
  /** Nothing on this machine can sound: the recording goes on in silence. */
  readonly isMute: boolean
}

export interface RecordingSamples {
  /** Of the whole file, in seconds, where it knows it. */
  readonly duration: number | null
  /** All channels as one, from -1 to 1. */
  readonly samples: Float32Array
}

export type PlayerEvent =
  | { readonly type: 'moved'; readonly playhead: Playhead }
  /** The end of the played part, or of what the file holds. */
  | { readonly type: 'ended'; readonly position: number }
  /** The player broke down. The next load starts another one. */
  | { readonly type: 'lost' }
  | { readonly type: 'logged'; readonly source: string; readonly level: string; readonly text: string }

/**
 * Plays one recording at a time. Whoever asks for another one while a file is being opened gets that: the earlier call
 * rejects with a `SupersededError`.
 */
export interface Player {
  /** Opens a file, which waits at its start. Files that are no recording reject with an `UnplayableError`. */
  load(file: string, sound: RecordingSound): Promise<LoadedRecording>
  /** From a position, or from where it rests. `at` is a time of `Clock.steady` at which the first sound is heard. */
  play(start?: { readonly from?: number; readonly at?: number }): Promise<void>
  pause(): Promise<void>
  seek(position: number): Promise<void>
  /** Both go on without a gap when they change while the recording plays. */
  changeSound(sound: RecordingSound): Promise<void>
  changePart(part: PlayedPart): Promise<void>
  unload(): Promise<void>
  listen(listener: (event: PlayerEvent) => void): Release

  /** Reads a part of a file, as fast as that goes and beside what plays. Times are in seconds. */
  readSamples(
    file: string,
    part: { readonly start: number; readonly length: number; readonly rate: number },
  ): Promise<RecordingSamples>
}

/** The library that plays is not installed. */
export const missingPlayer = 'MissingPlayerError'
export const unplayableFile = 'UnplayableError'
export const supersededLoad = 'SupersededError'
