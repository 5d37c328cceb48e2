import type { UnixSeconds } from './columns.ts'

/** The time now, as the database holds it. */
export const unixSeconds = (clock: { now(): number }): UnixSeconds => Math.floor(clock.now() / 1000)
