import type { Folder } from '../../platform/files.ts'

/** What a run left behind that ended in the middle. */
export async function removeUnfinished(folder: Folder, path: string): Promise<void> {
  for (const { path: name } of await folder.list(path).catch(() => []))
    if (/\.(arrived|part)$/.test(name)) await folder.remove(`${path}/${name}`).catch(() => {})
}
