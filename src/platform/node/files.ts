import fs from 'node:fs'
import { appendFile, mkdir, open, readdir, readFile, rename, rm, stat } from 'node:fs/promises'
import { dirname, join, relative, sep } from 'node:path'
import { pipeline } from 'node:stream/promises'
import { type AppFolder, type BlockingFolder, type FileEntry, innerPath } from '../files.ts'
import { run as digestHere } from './digestFileJob.ts'

const partSize = 2 ** 20

/** `digestFile` takes an absolute path. */
export function openFolder(
  root: string,
  digestFile: (location: string) => Promise<string> = digestHere,
): AppFolder {
  fs.mkdirSync(root, { recursive: true })
  const locate = (path: string) => join(root, innerPath(path))

  return {
    locate,
    blocking: blockingFolder(locate),
    read: (path) => orMissing(readFile(locate(path))),
    readText: (path) => orMissing(readFile(locate(path), 'utf8')),
    open: async (path) => {
      const file = await orMissing(open(locate(path)))
      if (!file) return undefined
      const { size, mtimeMs: modified } = await file.stat()
      return {
        size,
        modified,
        parts: file.createReadStream({ highWaterMark: partSize }),
        close: () => file.close(),
      }
    },
    digest: (path) => orMissing(digestFile(locate(path))),
    write: async (path, content) => {
      const target = locate(path)
      const part = partOf(target)
      await mkdir(dirname(target), { recursive: true })
      try {
        const file = await open(part, 'w')
        try {
          const isWhole = typeof content === 'string' || content instanceof Uint8Array
          // Many small pieces are written together: one at a time takes five times as long.
          if (!isWhole)
            await pipeline(content, file.createWriteStream({ highWaterMark: partSize, flush: true }))
          else {
            await file.writeFile(content)
            await file.sync()
          }
        } finally {
          await file.close()
        }
        await rename(part, target)
      } catch (error) {
        await rm(part, { force: true })
        throw error
      }
    },
    append: async (path, text) => {
      const target = locate(path)
      await mkdir(dirname(target), { recursive: true })
      await appendFile(target, text)
    },
    list: async (path = '', { deep = false } = {}) => {
      const base = locate(path)
      const found = (await orMissing(readdir(base, { withFileTypes: true, recursive: deep }))) ?? []
      const entries = await Promise.all(
        found.map((item) => {
          const full = join(item.parentPath, item.name)
          return describe(full, relative(base, full).split(sep).join('/'))
        }),
      )
      return entries.filter((entry) => entry !== undefined)
    },
    entry: (path) => describe(locate(path), innerPath(path)),
    rename: async (from, to) => {
      await mkdir(dirname(locate(to)), { recursive: true })
      await rename(locate(from), locate(to))
    },
    remove: (path) => rm(locate(path), { recursive: true, force: true }),
  }
}

function blockingFolder(locate: (path: string) => string): BlockingFolder {
  const makeRoom = (path: string) => fs.mkdirSync(dirname(path), { recursive: true })

  return {
    has: (path) => fs.existsSync(locate(path)),
    size: (path) => fs.statSync(locate(path), { throwIfNoEntry: false })?.size ?? 0,
    modified: (path) => fs.statSync(locate(path), { throwIfNoEntry: false })?.mtimeMs ?? 0,
    read: (path, length) => {
      if (!fs.existsSync(locate(path))) return undefined
      if (length === undefined) return fs.readFileSync(locate(path))
      const file = fs.openSync(locate(path), 'r')
      try {
        const bytes = new Uint8Array(length)
        return bytes.subarray(0, fs.readSync(file, bytes, 0, length, 0))
      } finally {
        fs.closeSync(file)
      }
    },
    write: (path, content, { ownerOnly = false } = {}) => {
      const target = locate(path)
      const part = partOf(target)
      makeRoom(target)
      try {
        fs.writeFileSync(part, content, { flush: true, mode: ownerOnly ? 0o600 : 0o666 })
        fs.renameSync(part, target)
      } catch (error) {
        fs.rmSync(part, { force: true })
        throw error
      }
    },
    append: (path, text) => {
      makeRoom(locate(path))
      fs.appendFileSync(locate(path), text)
    },
    names: (path = '') => (fs.existsSync(locate(path)) ? fs.readdirSync(locate(path)) : []),
    rename: (from, to) => {
      makeRoom(locate(to))
      fs.renameSync(locate(from), locate(to))
      keepNames(dirname(locate(to)))
    },
    copy: (from, to) => {
      makeRoom(locate(to))
      fs.copyFileSync(locate(from), locate(to))
    },
    remove: (path) => fs.rmSync(locate(path), { recursive: true, force: true }),
  }
}

// Two writes of one file may run at once.
let parts = 0
const partOf = (target: string) => `${target}.${++parts}.part`

/** After a power cut a folder may know its files by their old names, unless it was flushed as well. */
function keepNames(folder: string): void {
  if (process.platform === 'win32') return
  const handle = fs.openSync(folder, 'r')
  try {
    fs.fsyncSync(handle)
  } finally {
    fs.closeSync(handle)
  }
}

async function describe(path: string, name: string): Promise<FileEntry | undefined> {
  const info = await orMissing(stat(path))
  return (
    info && {
      path: name,
      kind: info.isDirectory() ? 'folder' : 'file',
      size: info.size,
      modified: info.mtimeMs,
    }
  )
}

async function orMissing<T>(reading: Promise<T>): Promise<T | undefined> {
  try {
    return await reading
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return undefined
    throw error
  }
}
