import { fsyncSync } from 'node:fs'
import type { PGlite } from '@electric-sql/pglite'

interface Inner {
  readonly NODEFS: { readonly stream_ops: Record<string, unknown> }
  _PostgresMainLoopOnce(): void
}

/**
 * Two faults of this build of PostgreSQL, by which songs could be lost: it does not put commits on the disk, and what
 * breaks it down looks like a success. Returns what broke it down, if anything has.
 */
export function mendPglite(pglite: PGlite): () => unknown {
  const inner = pglite.Module as unknown as Inner
  inner.NODEFS.stream_ops.fsync = ({ nfd }: { nfd: number }) => fsyncSync(nfd)

  let breakdown: unknown
  const run = inner._PostgresMainLoopOnce
  inner._PostgresMainLoopOnce = () => {
    try {
      run()
    } catch (error) {
      // Its own way out of a statement that failed has a status.
      if (typeof (error as { status?: unknown }).status !== 'number') breakdown ??= error
      throw error
    }
  }
  return () => breakdown
}
