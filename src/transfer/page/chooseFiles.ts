import { pickerImportExtensions } from '../model/fileKind.ts'
import type { PageFile } from './songFiles.ts'

/** Opens the browser's own file dialog; nothing is chosen when it is left. */
export function chooseFiles(source: 'files' | 'folder'): Promise<PageFile[]> {
  const input = document.createElement('input')
  input.type = 'file'
  input.multiple = true
  if (source === 'folder') input.webkitdirectory = true
  else input.accept = pickerImportExtensions.join()

  const { promise, resolve } = Promise.withResolvers<PageFile[]>()
  input.oncancel = () => resolve([])
  input.onchange = () =>
    resolve(
      Array.from(input.files ?? [], (file) => ({
        path: file.webkitRelativePath || file.name,
        inFolder: source === 'folder',
        open: async () => file,
      })),
    )
  input.click()
  return promise
}

declare global {
  interface DataTransferItem {
    getAsFileSystemHandle(): Promise<FileSystemDirectoryHandle | FileSystemFileHandle | null>
  }
}

/** Call it while the drop is handled: afterwards the browser has forgotten what was dropped. */
export async function droppedFiles(dropped: DataTransfer): Promise<PageFile[]> {
  const found = await Promise.all(
    Array.from(dropped.items, async (item) => {
      // `webkitGetAsEntry` is older and knows the same, but takes three times as long to open a file.
      const handle = await item.getAsFileSystemHandle()
      return handle ? filesOf(handle, handle.name, handle.kind === 'directory') : []
    }),
  )
  return found.flat()
}

async function filesOf(
  handle: FileSystemDirectoryHandle | FileSystemFileHandle,
  path: string,
  inFolder: boolean,
): Promise<PageFile[]> {
  if (handle.kind === 'file') return [{ path, inFolder, open: () => handle.getFile() }]
  const found: Promise<PageFile[]>[] = []
  for await (const inner of handle.values()) found.push(filesOf(inner, `${path}/${inner.name}`, inFolder))
  return (await Promise.all(found)).flat()
}
