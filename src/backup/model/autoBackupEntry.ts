import { compactTimestamp } from '../../db/model/compactTimestamp.ts'

/** A copy that the app made by itself when it was updated. */
export interface AutoBackupEntry {
  /**
   * "update": it was made before a new version ran. "repair": songs that were on the server alone when this library became
   * that of the account. "catchUp": the library that this device had before it took over a repaired one.
   */
  readonly reason: 'update' | 'repair' | 'catchUp'
  readonly name: string
  /** The version of the app that ran until then. */
  readonly version: string
  /** As the list shows it, on the clock of that day. */
  readonly date: string
}

const pattern = /^vellario_v(.+)_(\d{4})(\d{2})(\d{2})T(\d{2})(\d{2})\.db$/

export const backupDatabaseFileName = (version: string, now: number): string =>
  `vellario_v${version.replace(/[^A-Za-z0-9_.-]/g, '_')}_${compactTimestamp(now).slice(0, -2)}.db`

/** The newest first. Files with other names are none of these. */
export const automaticBackups = (names: readonly string[]): AutoBackupEntry[] =>
  names
    .flatMap((name): AutoBackupEntry[] => {
      const [, version, year, month, day, hour, minute] = pattern.exec(name) ?? []
      return version
        ? [{ name, reason: 'update', version, date: `${year}-${month}-${day} ${hour}:${minute}` }]
        : []
    })
    .sort((a, b) => (a.date < b.date ? 1 : -1))
