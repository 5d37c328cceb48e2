import { chmodSync, readdirSync, statSync } from 'node:fs'
import { join } from 'node:path'

/** Data of earlier versions could be read by every user of the machine. Only its owner keeps what rights there were. */
export function closeToOthers(home: string): void {
  const ours = ['documents', 'support']
  for (const name of ours) closeFolder(join(home, name))
  // Somebody may have chosen a folder that holds other things too.
  if (readdirSync(home).every((name) => ours.includes(name))) takeRights(home)
}

function closeFolder(folder: string): void {
  if (!isOpenToOthers(folder)) return
  for (const entry of readdirSync(folder, { withFileTypes: true, recursive: true }))
    if (entry.isFile() || entry.isDirectory()) takeRights(join(entry.parentPath, entry.name))
  // Last: when this breaks off, the next start begins again.
  takeRights(folder)
}

const isOpenToOthers = (path: string) => (statSync(path).mode & 0o077) !== 0

function takeRights(path: string): void {
  try {
    chmodSync(path, statSync(path).mode & 0o700)
  } catch {
    // It belongs to somebody else, or is gone already.
  }
}
