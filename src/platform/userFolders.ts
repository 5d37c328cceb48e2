/** Reads folders outside the app's own. Only what the user named may be asked for. */
export interface UserFolders {
  /** The paths of all files below it, parts joined by "/"; links are not followed. Fails when it cannot be read. */
  list(folder: string): Promise<string[]>
  read(folder: string, path: string): Promise<Uint8Array>
}
