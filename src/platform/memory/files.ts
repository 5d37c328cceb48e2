/*
 * Keeps a folder in one map from cleaned path to bytes, for tests. Folders are not stored: they
 * exist only as the leading parts of file paths, so one vanishes with its last file. The blocking
 * half does the work and the asynchronous half mostly wraps it, which turns a thrown error into a
 * rejection. Stored entries are replaced and not altered, which is what lets copies and opened
 * files share them.
 */
import { createHash } from 'node:crypto'
import { type AppFolder, type BlockingFolder, type FileEntry, innerPath } from '../files.ts'

/** A folder that lives as long as the test. SQLite cannot open files in it: use ":memory:" or a real folder. */
export function createMemoryFolder(): AppFolder {
  const files = new Map<string, { bytes: Uint8Array; modified: number }>()
  // Counts writes and serves as the modified time, so two writes within the same millisecond still
  // differ and the later one is higher. These are not real dates.
  let changes = 0
  const bytesOf = (content: Uint8Array | string) =>
    typeof content === 'string' ? new TextEncoder().encode(content) : content
  const put = (path: string, bytes: Uint8Array) => files.set(innerPath(path), { bytes, modified: ++changes })
  // The slash in the prefix matters: "a" finds "a" and "a/x.txt", but not "ab/x.txt". The empty
  // path finds everything.
  const below = (path: string) => {
    const folder = innerPath(path)
    return [...files.keys()].filter(
      (name) => folder === '' || name === folder || name.startsWith(`${folder}/`),
    )
  }
  // Moves a file or all below a folder: from "a" to "b", "a/x.txt" keeps its tail "/x.txt" and
  // becomes "b/x.txt". Deleting before setting lets a rename onto the same path keep its file. The
  // modified number moves along unchanged.
  const move = (from: string, to: string, keep: boolean) => {
    const names = below(from)
    if (!names.length) throw new Error(`No such file: ${from}`)
    for (const name of names) {
      const file = files.get(name)!
      if (!keep) files.delete(name)
      files.set(innerPath(to) + name.slice(innerPath(from).length), file)
    }
  }
  const list = (path: string, deep: boolean): FileEntry[] => {
    const folder = innerPath(path)
    const start = folder === '' ? 0 : folder.length + 1
    const entries = new Map<string, FileEntry>()
    for (const name of below(path)) {
      const parts = name.slice(start).split('/')
      // Below "a", the file "a/b/c.txt" has the parts "b" and "c.txt". A shallow list stops at the
      // folder "b"; a deep one also gives "b/c.txt". Folders met through several files are entered
      // once, as the map is keyed by path.
      for (let depth = 1; depth <= (deep ? parts.length : 1); depth++) {
        const inner = parts.slice(0, depth).join('/')
        const file = depth === parts.length ? files.get(name)! : undefined
        entries.set(inner, {
          path: inner,
          kind: file ? 'file' : 'folder',
          size: file?.bytes.length ?? 0,
          modified: file?.modified ?? 0,
        })
      }
    }
    return [...entries.values()]
  }

  const blocking: BlockingFolder = {
    has: (path) => below(path).length > 0,
    size: (path) => files.get(innerPath(path))?.bytes.length ?? 0,
    modified: (path) => files.get(innerPath(path))?.modified ?? 0,
    // The slice is a copy, so a reader can change it without touching the file. Without a length
    // it runs to the end.
    read: (path, length) => files.get(innerPath(path))?.bytes.slice(0, length),
    write: (path, content) => void put(path, bytesOf(content)),
    append: (path, text) => {
      const before = files.get(innerPath(path))?.bytes ?? new Uint8Array()
      const added = bytesOf(text)
      const joined = new Uint8Array(before.length + added.length)
      joined.set(before)
      joined.set(added, before.length)
      put(path, joined)
    },
    names: (path = '') => list(path, false).map((entry) => entry.path),
    rename: (from, to) => move(from, to, false),
    copy: (from, to) => move(from, to, true),
    remove: (path) => {
      for (const name of below(path)) files.delete(name)
    },
  }

  return {
    blocking,
    locate: (path) => `/memory/${innerPath(path)}`,
    read: async (path) => blocking.read(path),
    readText: async (path) => {
      const bytes = blocking.read(path)
      return bytes && new TextDecoder().decode(bytes)
    },
    open: async (path) => {
      const file = files.get(innerPath(path))
      if (!file) return undefined
      // Holds on to the bytes of this moment: a later write puts a new entry into the map and
      // leaves these alone.
      const { bytes, modified } = file
      const parts = (async function* () {
        yield bytes
      })()
      return { size: bytes.length, modified, parts, close: async () => {} }
    },
    digest: async (path) => {
      const bytes = blocking.read(path)
      return bytes && createHash('sha256').update(bytes).digest('hex')
    },
    write: async (path, content) => {
      const isWhole = typeof content === 'string' || content instanceof Uint8Array
      if (isWhole) return blocking.write(path, content)
      const parts: BlobPart[] = []
      // All pieces are gathered before anything is stored, so a source that fails halfway leaves
      // the old file as it was.
      for await (const part of content) parts.push(part as Uint8Array<ArrayBuffer>)
      blocking.write(path, await new Blob(parts).bytes())
    },
    append: async (path, text) => blocking.append(path, text),
    list: async (path = '', { deep = false } = {}) => list(path, deep),
    entry: async (path) => {
      const name = innerPath(path)
      const file = files.get(name)
      if (file) return { path: name, kind: 'file', size: file.bytes.length, modified: file.modified }
      return below(path).length ? { path: name, kind: 'folder', size: 0, modified: 0 } : undefined
    },
    rename: async (from, to) => blocking.rename(from, to),
    remove: async (path) => blocking.remove(path),
  }
}
