import { extensionOf, pickerImportExtensions } from '../model/fileKind.ts'
import { openFileDialog } from './chooseFile.ts'
import type { PageFile } from './songFiles.ts'

/** Song files, or all files of a folder. */
export async function chooseFiles(source: 'file' | 'folder'): Promise<PageFile[]> {
  const inFolder = source === 'folder'
  const files = await openFileDialog(
    inFolder ? { webkitdirectory: true } : { multiple: true, accept: pickerImportExtensions.join() },
  )
  return files.map((file) => ({
    path: file.webkitRelativePath || file.name,
    inFolder,
    open: async () => file,
  }))
}

const isOffered = (name: string) => pickerImportExtensions.includes(extensionOf(name))

declare global {
  interface DataTransferItem {
    /** Only in Chromium. */
    getAsFileSystemHandle?(): Promise<FileSystemDirectoryHandle | FileSystemFileHandle | null>
  }
}

/**
 * Nothing when no song can be in what was dropped. Call it while the drop is handled: afterwards the browser has
 * forgotten it.
 */
export async function droppedFiles(dropped: DataTransfer): Promise<PageFile[] | undefined> {
  const plainFiles = [...dropped.files]
  // `webkitGetAsEntry` is older and knows the same, but takes three times as long to open a file.
  const handles = await Promise.all(Array.from(dropped.items, (item) => item.getAsFileSystemHandle?.()))
  if (!handles.some(Boolean)) return songFilesAmong(plainFiles)
  const found = handles.filter((handle) => handle != null)
  if (!found.some(({ kind, name }) => kind === 'directory' || isOffered(name))) return undefined
  const files = found.map((handle) => filesOf(handle, handle.name, handle.kind === 'directory'))
  return (await Promise.all(files)).flat()
}

/** Without handles, a folder looks like a file without an extension and cannot be opened: then there are no songs. */
function songFilesAmong(files: readonly File[]): PageFile[] | undefined {
  const named = files.filter(({ name }) => extensionOf(name) !== '')
  if (named.length === files.length && !files.some(({ name }) => isOffered(name))) return undefined
  return named.map((file) => ({ path: file.name, inFolder: false, open: async () => file }))
}

async function filesOf(
  handle: FileSystemDirectoryHandle | FileSystemFileHandle,
  path: string,
  inFolder: boolean,
): Promise<PageFile[]> {
  if (handle.kind === 'file') return [{ path, inFolder, open: () => handle.getFile() }]
  const found: Promise<PageFile[]>[] = []
  try {
    for await (const inner of handle.values()) found.push(filesOf(inner, `${path}/${inner.name}`, inFolder))
  } catch {
    found.push(Promise.resolve([{ path, inFolder, isClosedFolder: true, open: async () => new Blob() }]))
  }
  return (await Promise.all(found)).flat()
}
