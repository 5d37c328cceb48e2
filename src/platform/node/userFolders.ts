import { readdir, readFile } from 'node:fs/promises'
import { homedir } from 'node:os'
import { join, resolve } from 'node:path'
import type { UserFolders } from '../userFolders.ts'

export const nodeUserFolders: UserFolders = {
  list: async (folder) => {
    const closedFolders: string[] = []
    const files = await filesBelow(locate(folder), '', closedFolders)
    return { files: files.sort(), closedFolders: closedFolders.sort() }
  },
  read: (folder, path) => readFile(join(locate(folder), path)),
}

/** "~/Songs" and "Songs" are what people write for a folder of their own. */
const locate = (folder: string) => resolve(homedir(), folder.trim().replace(/^~(?=$|[/\\])[/\\]?/, ''))

// The recursive form of readdir follows links, out of the folder and round in circles.
async function filesBelow(root: string, inner: string, closed: string[]): Promise<string[]> {
  const entries = await readdir(join(root, inner), { withFileTypes: true }).catch((error) => {
    if (!inner) throw error
    closed.push(inner)
    return []
  })
  const found = await Promise.all(
    entries.map((entry) => {
      const path = inner ? `${inner}/${entry.name}` : entry.name
      if (entry.isDirectory()) return filesBelow(root, path, closed)
      return entry.isFile() ? [path] : []
    }),
  )
  return found.flat()
}
