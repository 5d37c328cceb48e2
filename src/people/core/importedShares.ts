import { readAppMeta, writeAppMeta } from '../../db/core/appMeta.ts'
import type { Db } from '../../db/core/db.ts'
import { tryParseDateTime } from '../../db/model/tryParseDateTime.ts'
import type { Clock } from '../../platform/clock.ts'
import { type Fields, isObject, parseFields } from '../model/fields.ts'

interface Needs {
  readonly db: Db
  readonly clock: Pick<Clock, 'now'>
}

/** What came of a share that is in the library, while the server has not heard of it yet. */
export interface TakenShare {
  readonly songs: number
  readonly sender: string
  /** The title of the setlist that came with the songs. */
  readonly setlist?: string
}

const key = 'share_imported_unconfirmed'
const longestWait = 30 * 24 * 3600 * 1000

/**
 * Shares whose songs are here and whose receipt the server may not know of. It offers them again until it does, and then
 * they must not come twice.
 */
export function createImportedShares({ db, clock }: Needs) {
  const read = () => parseFields(readAppMeta(db, key) ?? '')
  const write = (notes: Fields) => {
    const kept = Object.entries(notes).filter(([, note]) => !isExpired(note, clock.now() - longestWait))
    writeAppMeta(db, key, kept.length ? JSON.stringify(Object.fromEntries(kept)) : undefined)
  }
  return {
    find: (id: string): TakenShare | undefined => {
      const notes = read()
      const note = Object.hasOwn(notes, id) ? notes[id] : undefined
      if (!isObject(note)) return undefined
      const { songs, sender, setlist } = note
      return {
        songs: Math.trunc(Number(songs)) || 0,
        sender: typeof sender === 'string' ? sender : '',
        ...(typeof setlist === 'string' && { setlist }),
      }
    },
    /** Belongs into the transaction that writes the songs. */
    add: (id: string, share: TakenShare): void =>
      write({ ...read(), [id]: { at: new Date(clock.now()).toISOString(), ...share } }),
    remove: (id: string): void => {
      const { [id]: removed, ...others } = read()
      if (removed !== undefined) write(others)
    },
  }
}

function isExpired(note: unknown, before: number): boolean {
  const time = isObject(note) ? tryParseDateTime(String(note.at)) : undefined
  return time === undefined || time < before
}
