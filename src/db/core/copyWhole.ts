import type { Sqlite } from '../../platform/sqlite.ts'
import { takeBackUnfinishedWrite } from './takeBackUnfinishedWrite.ts'

/**
 * Copies the library as it is at one moment, while it goes on being used, to a path where nothing stands. Half of an
 * import that is under way belongs into no copy.
 */
export function copyWhole(sqlite: Sqlite, from: string, to: string): void {
  const library = sqlite.open(from)
  try {
    library.copyTo(to)
  } finally {
    library.close()
  }
  const copy = sqlite.open(to)
  try {
    takeBackUnfinishedWrite(copy, { logEvent: () => {} })
  } finally {
    copy.close()
  }
}
