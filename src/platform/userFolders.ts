/** Paths have their parts joined by "/". */
export interface FolderContent {
  readonly files: readonly string[]
  /** Folders inside that may not be read, such as "lost+found" on a stick. */
  readonly closedFolders: readonly string[]
}

/** Reads folders outside the app's own. Only what the user named may be asked for. */
export interface UserFolders {
  /** All files below it; links are not followed. Fails when the folder itself cannot be read. */
  list(folder: string): Promise<FolderContent>
  read(folder: string, path: string): Promise<Uint8Array>
}
