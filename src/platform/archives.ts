/** One file of a zip: a text, or a file of the disk by its absolute path. Its name has its parts joined by "/". */
export type ArchiveSource = { readonly name: string } & (
  | { readonly text: string }
  | { readonly location: string }
)

export interface ArchiveEntry {
  /** As it stands in the archive: it may lead anywhere. */
  readonly name: string
  /** Unpacked, in bytes. */
  readonly size: number
}

export interface WritingOptions {
  readonly cancelled?: AbortSignal
  /** Hears how many entries are written. */
  readonly onProgress?: (done: number) => void
}

/** What an archive holds cannot be read, or not be unpacked to where it wants to go. */
export class DamagedArchiveError extends Error {
  override name = 'DamagedArchiveError'
}

/** A zip on the disk. What is damaged, or holds more than it says, is refused when it is read. */
export interface OpenArchive {
  readonly entries: readonly ArchiveEntry[]
  /** For small texts. */
  readText(entry: ArchiveEntry): Promise<string>
  /** Writes an entry to an absolute path, safe from a power cut. Of one that is refused nothing is left. */
  unpack(entry: ArchiveEntry, location: string): Promise<void>
  /** Writes as much of a damaged entry as can be read, and returns whether that is all of it. */
  salvage(entry: ArchiveEntry, location: string): Promise<boolean>
  close(): void
}

/** Zips of any size: nothing is held in memory as a whole. Places are absolute paths, as `locate` gives them. */
export interface Archives {
  /**
   * A file that is gone by the time of its turn is left out. Rejects when it is cancelled; whatever ends it early, part
   * of the archive may be left.
   */
  write(location: string, sources: readonly ArchiveSource[], options?: WritingOptions): Promise<void>
  /** `undefined` for what is no zip. */
  open(location: string): Promise<OpenArchive | undefined>
  /** How many bytes still fit beside this place. */
  room(location: string): Promise<number>
}
