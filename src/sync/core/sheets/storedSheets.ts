import type { SheetSession } from './sheetSession.ts'

export const sheetBucket = 'song-attachments'

/** `undefined` when the server shows no such file: it is gone, or not for this account. */
export async function readStoredSheet(
  { client, signal }: SheetSession,
  object: string,
): Promise<Uint8Array<ArrayBuffer> | undefined> {
  const { data, error } = await client.storage.from(sheetBucket).download(object, {}, { signal })
  if (!error) return new Uint8Array(await data.arrayBuffer())
  if (error.status === 404 || ['404', 'not_found'].includes(error.statusCode ?? '')) return undefined
  throw error
}

export async function writeStoredSheet(
  { client }: SheetSession,
  object: string,
  box: Uint8Array,
): Promise<void> {
  const { error } = await client.storage
    .from(sheetBucket)
    .upload(object, box, { upsert: true, cacheControl: '3600', contentType: 'application/octet-stream' })
  if (error) throw error
}

/** Whether the file is gone indeed. What an ended session may not see, the server calls missing too. */
export async function isStoredSheetGone({ client, userId }: SheetSession, object: string): Promise<boolean> {
  const { data } = await client.auth.getUser()
  if (data.user?.id !== userId) return false
  const { data: exists, error } = await client.storage.from(sheetBucket).exists(object)
  if (error && ![400, 404].includes(error.status ?? 0)) throw error
  return !exists
}
