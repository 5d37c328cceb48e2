import type { Db } from '../../db/core/db.ts'
import type { Log } from '../../log/core/log.ts'
import { errorLogFields } from '../../log/model/errorKind.ts'
import type { Clock, Release } from '../../platform/clock.ts'

interface Needs {
  readonly db: Db
  readonly clock: Pick<Clock, 'after'>
  readonly log: Pick<Log, 'logBasic'>
  /** Brings songs here and sends them, as far as there is anything to do. */
  readonly share: (signal: AbortSignal) => Promise<void>
}

/** In milliseconds: a band need not hear of each keystroke. */
const pauseOfHand = 2000

/** A pull writes one table after the other. */
const pauseOfPull = 100

const bringSongs = ['band_songs', 'band_keys', 'band_account_memberships']

/** Lets songs travel between a musician and her bands whenever either has changed one, until it is closed. */
export function followSharedSongs({ db, clock, log, share }: Needs): {
  readonly shareNow: () => void
  readonly close: Release
} {
  const ended = new AbortController()
  let isSharing = false
  let isWanted = false
  let stopWaiting: Release = () => {}

  const shareNow = async (): Promise<void> => {
    isWanted = true
    if (isSharing) return
    isSharing = true
    while (isWanted && !ended.signal.aborted) {
      isWanted = false
      await share(ended.signal).catch((error) => {
        // The next sync, or the next change, tries again.
        if (!ended.signal.aborted) log.logBasic('band_songs', 'not shared', errorLogFields(error))
      })
    }
    isSharing = false
  }
  const shareAfter = (pause: number) => {
    stopWaiting()
    stopWaiting = clock.after(pause, () => void shareNow())
  }

  const countOwed = () =>
    db.get<{ count: number }>('SELECT total(changes) AS count FROM owed_band_songs')!.count
  let owed = countOwed()
  const releases = [
    ...bringSongs.map((table) => db.onChange(table, () => shareAfter(pauseOfPull))),
    db.onChange('owed_band_songs', () => {
      const before = owed
      owed = countOwed()
      // What was sent or refused is no reason to send again.
      if (owed > before) shareAfter(pauseOfHand)
    }),
  ]
  return {
    shareNow: () => void shareNow(),
    close: () => {
      ended.abort()
      stopWaiting()
      for (const release of releases) release()
    },
  }
}
