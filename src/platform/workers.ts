import type { Sqlite } from './sqlite.ts'

/** What a job finds on its thread. */
export interface JobMachine {
  readonly sqlite: Sqlite
  /** Reads a file whose absolute path stands in the input, as `locate` gives it. */
  readFile(location: string): Uint8Array
}

/** Runs a heavy job on another thread, so that calls and live values go on. */
export interface Workers {
  /**
   * `module` names a file of the project below `src/`, whose exported function `run` takes the input and a
   * `JobMachine`, and returns (or promises) the output. Input and output are copied as `structuredClone` copies.
   */
  run<Input, Output>(module: string, input: Input): Promise<Output>
}
