import { existsSync } from 'node:fs'
import { createRequire } from 'node:module'
import { join } from 'node:path'

/** Packages may lie in any folder above the app's own, and what they export need not name their files. */
const folders = createRequire(import.meta.url).resolve.paths('any-package') ?? []

export function locatePackageFile(path: string): string {
  const found = folders.map((folder) => join(folder, path)).find((location) => existsSync(location))
  if (found === undefined) throw new Error(`No such file in any package: ${path}`)
  return found
}
