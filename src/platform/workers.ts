/** Runs a heavy, pure job on another thread, so that calls and live values go on. */
export interface Workers {
  /**
   * `module` names a file of the project below `src/`, whose exported function `run` takes the input and answers
   * (or promises) the output. Both are copied as `structuredClone` copies.
   */
  run<Input, Output>(module: string, input: Input): Promise<Output>
}
