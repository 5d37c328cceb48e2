import type { Log } from '../../log/core/log.ts'
import { classifyErrorKind } from '../../log/model/errorKind.ts'
import type { Clock, Release } from '../../platform/clock.ts'

interface Needs {
  readonly clock: Pick<Clock, 'after'>
  readonly log: Pick<Log, 'logBasic'>
}

/** In milliseconds; the last one stays. */
const pauses = [2000, 5000, 15_000, 30_000, 60_000]

/** Begins what a machine without a network refuses, and tries again until it works. Returns what ends it. */
export function keepTrying(
  { clock, log }: Needs,
  name: string,
  begin: () => Promise<Release>,
  failures = 0,
): Release {
  let isEnded = false
  let end: Release = () => {}
  begin().then(
    (release) => {
      log.logBasic('lan_sync', `${name} started`)
      if (isEnded) release()
      else end = release
    },
    (error) => {
      log.logBasic('lan_sync', `${name} failed`, { kind: classifyErrorKind(error) })
      if (isEnded) return
      const pause = pauses[Math.min(failures, pauses.length - 1)]!
      end = clock.after(pause, () => {
        end = keepTrying({ clock, log }, name, begin, failures + 1)
      })
    },
  )
  return () => {
    isEnded = true
    end()
  }
}
