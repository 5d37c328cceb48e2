/** In minutes; the two manual ones have none. */
const minutes = {
  offNeverAsk: -1,
  off: 0,
  min5: 5,
  hour1: 60,
  day1: 1440,
  week1: 10080,
  month1: 43200,
} as const

export type SyncInterval = keyof typeof minutes

export const syncIntervals = Object.keys(minutes) as readonly SyncInterval[]

export const minutesOfSyncInterval = (interval: SyncInterval): number => minutes[interval]

/** Anything else counts as manual. */
export const syncIntervalFromMinutes = (stored: number): SyncInterval =>
  syncIntervals.find((interval) => minutes[interval] === stored) ?? 'off'
