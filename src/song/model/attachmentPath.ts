/** Inside the app's own folder; it holds one folder for each song, named by the song's id. */
const attachmentsFolder = 'song_attachments'

/** One folder or file, and nothing outside of where it is put. */
const isPlainName = (name: string) =>
  !['', '.', '..'].includes(name) && !['/', '\\', '\0'].some((character) => name.includes(character))

/** Stored paths may hold the separators of another system. */
export function normalizeAttachmentPath(path: string): string {
  return path
    .split(/[\\/]/)
    .filter((segment) => segment !== '')
    .join('/')
}

/** The path in its normal form, or null when it leads out of the folder of attachments: it may come from outside. */
export function safeAttachmentPath(path: string): string | null {
  const normal = normalizeAttachmentPath(path)
  const [folder, ...names] = normal.split('/')
  return folder === attachmentsFolder && names.length > 0 && names.every(isPlainName) ? normal : null
}

/** The folder of a song's files, or null for an id that names no folder of its own. */
export function songAttachmentFolder(songId: string): string | null {
  return isPlainName(songId) ? `${attachmentsFolder}/${songId}` : null
}

/** Where the encrypted copy lies in the cloud's bucket, or null for an id that would leave the account's folder. */
export function remoteAttachmentObjectPath(accountId: string, songId: string): string | null {
  return isPlainName(accountId) && isPlainName(songId) ? `${accountId}/${songId}/original.bin` : null
}
