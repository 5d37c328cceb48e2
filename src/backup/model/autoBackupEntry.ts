import { compactTimestamp } from '../../db/model/compactTimestamp.ts'

/** A copy that the app made by itself. */
export interface AutoBackupEntry {
  /**
   * "update": it was made before a new version ran. "repair": songs that were on the server alone when this library became
   * that of the account. "catchUp": the library that this device had before it took over a repaired one.
   */
  readonly reason: 'update' | 'repair' | 'catchUp'
  readonly name: string
  /** The version of the app that ran until then; empty for the other reasons. */
  readonly version: string
  /** As the list shows it, on the clock of that day. */
  readonly date: string
}

const pattern =
  /^vellario_(?:v(?<version>.+)|pre-repair(?<cloud>-cloud)?)_(?<day>\d{8})[T_](?<time>\d{4})(?:\d\d)?\.db$/

export const backupDatabaseFileName = (version: string, now: number): string =>
  `vellario_v${version.replace(/[^A-Za-z0-9_.-]/g, '_')}_${compactTimestamp(now).slice(0, -2)}.db`

/** The newest first. Files with other names are none of these. */
export const automaticBackups = (names: readonly string[]): AutoBackupEntry[] =>
  names
    .flatMap((name): AutoBackupEntry[] => {
      const { version = '', cloud, day, time } = pattern.exec(name)?.groups ?? {}
      if (!day || !time) return []
      const date = `${day.replace(/(....)(..)/, '$1-$2-')} ${time.replace(/(..)/, '$1:')}`
      return [{ name, reason: version ? 'update' : cloud ? 'repair' : 'catchUp', version, date }]
    })
    .sort((a, b) => (a.date < b.date ? 1 : -1))
