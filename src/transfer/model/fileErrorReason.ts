/** What the system says of a file, without its code and the path that stands beside it anyway. */
export const fileErrorReason = (error: unknown): string =>
  (error instanceof Error ? error.message : String(error)).replace(/^E[A-Z]+: |, [a-z]+( '.*')?$/gs, '')
