import { spawnSync } from 'node:child_process'
import { closeSync, mkdtempSync, openSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

/** Runs a tool of the set-up. Returns nothing when it succeeded, and otherwise all that it said. */
export function runQuietly(lock, command, args, options) {
  const folder = mkdtempSync(join(tmpdir(), 'versaloom-set-up-'))
  const path = join(folder, 'output')
  // A file, because what a package manager says can be more than a pipe's buffer takes.
  const output = openSync(path, 'w')
  try {
    const { status, error } = spawnSync(command, args, {
      ...options,
      stdio: ['ignore', output, output, lock],
    })
    if (status !== 0)
      return `${readFileSync(path, 'utf8')}${error?.message ?? ''}`.trim() || `${command} failed`
  } finally {
    closeSync(output)
    rmSync(folder, { recursive: true })
  }
}
