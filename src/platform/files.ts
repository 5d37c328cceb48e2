export interface FileEntry {
  /** Relative to the folder that was asked, parts joined by "/". */
  readonly path: string
  readonly kind: 'file' | 'folder'
  readonly size: number
  /** Milliseconds since 1970. */
  readonly modified: number
}

/** As it was when it was opened, whatever happens to its path meanwhile. */
export interface OpenFile extends Pick<FileEntry, 'size' | 'modified'> {
  /** Reads it to its end, and closes it. Whoever does not begin calls `close`. */
  readonly parts: AsyncIterable<Uint8Array>
  close(): Promise<void>
}

/**
 * A folder and all below it. Paths are relative, with "/"; one that would leave the folder is refused.
 * Reading what is not there returns `undefined`; removing it does nothing.
 */
export interface Folder {
  read(path: string): Promise<Uint8Array | undefined>
  readText(path: string): Promise<string | undefined>
  /** For a file that the memory should not hold as a whole. */
  open(path: string): Promise<OpenFile | undefined>
  /** The SHA-256 of a file in lower-case hexadecimal digits. Nobody waits for a large one but the caller. */
  digest(path: string): Promise<string | undefined>
  /** Whole or not at all: written beside, flushed, then renamed into place. Content may also come in pieces. */
  write(path: string, content: Uint8Array | string | AsyncIterable<Uint8Array>): Promise<void>
  append(path: string, text: string): Promise<void>
  list(path?: string, options?: { deep?: boolean }): Promise<FileEntry[]>
  entry(path: string): Promise<FileEntry | undefined>
  rename(from: string, to: string): Promise<void>
  remove(path: string): Promise<void>
  /** The absolute path, only for what opens files by itself: SQLite, a player, a picker's start. */
  locate(path: string): string
}

/** For the few steps that must be done before anything else may run, such as the swap of the library's file. */
export interface BlockingFolder {
  has(path: string): boolean
  size(path: string): number
  /** Milliseconds since 1970. */
  modified(path: string): number
  read(path: string, length?: number): Uint8Array | undefined
  /** `ownerOnly` keeps other users of the machine from reading it. */
  write(path: string, content: Uint8Array | string, options?: { ownerOnly?: boolean }): void
  append(path: string, text: string): void
  names(path?: string): string[]
  rename(from: string, to: string): void
  copy(from: string, to: string): void
  remove(path: string): void
}

export interface AppFolder extends Folder {
  readonly blocking: BlockingFolder
}

/** The user's own documents, and what the app keeps for itself. */
export interface Files {
  readonly documents: AppFolder
  readonly support: AppFolder
}

class PathOutsideError extends Error {
  override name = 'PathOutsideError'
}

/** Cleans a relative path and refuses one that would leave its folder. */
export function innerPath(path: string): string {
  const parts: string[] = []
  for (const part of path.split('/')) {
    if (part === '' || part === '.') continue
    if (part === '..' || part.includes('\\') || part.includes('\0') || /^[A-Za-z]:$/.test(part))
      throw new PathOutsideError(`Not a path inside the folder: ${path}`)
    parts.push(part)
  }
  return parts.join('/')
}
