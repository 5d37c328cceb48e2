/** How a run came down: told by the process that had started it and outlived it. */
export interface ExitRecord {
  /** "SIGKILL", or "exit" where it ended by itself. */
  readonly reason: string
  readonly status: number | null
  /** Milliseconds since 1970. */
  readonly time: number
}

export const describeExit = ({ reason, status, time }: ExitRecord): string =>
  [
    '--- Last exit ---',
    `reason: ${reason}`,
    `at: ${new Date(time).toISOString()}`,
    ...(status === null ? [] : [`status: ${status}`]),
  ].join('\n')
