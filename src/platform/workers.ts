import type { Sqlite } from './sqlite.ts'

/** What a job finds on its thread. */
export interface JobMachine {
  readonly sqlite: Sqlite
  /** Reads a file whose absolute path stands in the input, as `locate` gives it. */
  readFile(location: string): Uint8Array
}

export interface JobLimits {
  /** In milliseconds. After it the job is ended, and fails with a `SlowJobError`. */
  readonly longest: number
  /** Ends the job in the middle. */
  readonly cancelled?: AbortSignal
}

/** Runs a heavy job on another thread, so that calls and live values go on. */
export interface Workers {
  /**
   * `module` names a file of the project below `src/`, whose exported function `run` takes the input and a
   * `JobMachine`, and returns (or promises) the output. Input and output are copied as `structuredClone` copies.
   *
   * Whatever reads a file from outside needs limits: a small one can be made to take for ever. Such jobs leave a thread
   * to all others.
   */
  run<Input, Output>(module: string, input: Input, limits?: JobLimits): Promise<Output>

  /**
   * The same, without limits, for jobs that need much memory or leave something there for the next one, as printing
   * does. Their threads end when none has come for a while, and nothing is left of what they took.
   */
  runApart<Input, Output>(module: string, input: Input): Promise<Output>
}

/** For a file from outside. Even a large songbook takes a few seconds. */
export const fileLimits: JobLimits = { longest: 20_000 }

export class SlowJobError extends Error {
  override name = 'SlowJobError'
  override message = 'This takes too long'
}
