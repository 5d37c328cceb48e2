export type SqlValue = null | number | bigint | string | Uint8Array

export type SqlRow = Record<string, SqlValue>

/** One open SQLite file. Every call returns at once; values are bound, never joined into the text. */
export interface SqliteConnection {
  exec(sql: string): void
  all(sql: string, values?: readonly SqlValue[]): SqlRow[]
  get(sql: string, values?: readonly SqlValue[]): SqlRow | undefined
  /** Returns how many rows changed. */
  run(sql: string, values?: readonly SqlValue[]): number
  /** Does the work and returns what takes all its changes back, whatever tables they touched. */
  recordUndo(work: () => void): Uint8Array
  /** Rows that were deleted meanwhile stay away. */
  undo(recorded: Uint8Array): void
  /** Writes a whole and consistent copy, even while others write. */
  copyTo(path: string): void
  close(): void
}

export interface Sqlite {
  /** `path` is an absolute path, or ":memory:". */
  open(path: string, options?: { readOnly?: boolean }): SqliteConnection
}

/** SQLite's result code, when the error is one of its own: 11 and 26 mean a damaged file, 13 a full disk. */
export function sqliteCodeOf(error: unknown): number | undefined {
  const code = (error as { errcode?: unknown } | null)?.errcode
  return typeof code === 'number' ? code : undefined
}
