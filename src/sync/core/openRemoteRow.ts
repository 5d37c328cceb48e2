import type { E2eeKeyring } from '../../account/core/e2eeKeyring.ts'
import { encryptedColumns } from '../../db/model/encryptedColumns.ts'
import { isNonOpaqueBase64, looksLikeCiphertext } from '../../db/model/looksLikeCiphertext.ts'
import type { RemoteRow, ServerValue } from './syncServer.ts'

export interface OpenedRow {
  readonly row: RemoteRow
  /** Another key has closed some of it. */
  readonly isUnreadable: boolean
  /** Columns of which the server has only a piece. They are empty now, and the server should hear of it. */
  readonly damaged: readonly string[]
}

const emptyWhenDamaged: Readonly<Record<string, ServerValue>> = { artist: '', album: null }

/**
 * A row as the server has sent it, with its columns opened. Only what arrives without opening is judged: many a word that
 * a musician types looks like ciphertext.
 */
export async function openRemoteRow(keyring: E2eeKeyring, table: string, row: RemoteRow): Promise<OpenedRow> {
  const opened: Record<string, ServerValue> = {}
  const damaged: string[] = []
  let isUnreadable = false
  const open = async (column: string) => {
    const closed = row[column]
    if (typeof closed !== 'string' || closed === '') return
    const text = await keyring.decryptColumnValue(closed)
    if (text !== undefined) opened[column] = text
    else if (looksLikeCiphertext(closed)) isUnreadable = true
    else if (table === 'songs' && column in emptyWhenDamaged && isNonOpaqueBase64(closed)) {
      opened[column] = emptyWhenDamaged[column]!
      damaged.push(column)
    }
  }
  await Promise.all(encryptedColumns(table).map(open))
  return { row: { ...row, ...opened } as RemoteRow, isUnreadable, damaged }
}
