import { fsyncSync } from 'node:fs'
import type { PGlite } from '@electric-sql/pglite'

/**
 * PostgreSQL asks the system to put each commit on the disk, but this build of it forgets to pass that on: what was
 * answered could be gone after a power failure, and the rest damaged.
 */
export function writeThrough(pglite: PGlite): void {
  const { NODEFS } = pglite.Module as unknown as { NODEFS: { stream_ops: Record<string, unknown> } }
  NODEFS.stream_ops.fsync = ({ nfd }: { nfd: number }) => fsyncSync(nfd)
}
