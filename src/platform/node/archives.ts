import { createWriteStream } from 'node:fs'
import { type FileHandle, mkdir, open, statfs, unlink } from 'node:fs/promises'
import { dirname } from 'node:path'
import { Readable, Transform } from 'node:stream'
import { text } from 'node:stream/consumers'
import { finished, pipeline } from 'node:stream/promises'
import { crc32 } from 'node:zlib'
import yauzl, { type Entry } from 'yauzl'
import { ZipFile } from 'yazl'
import {
  type ArchiveEntry,
  type ArchiveSource,
  type Archives,
  DamagedArchiveError,
  type OpenArchive,
} from '../archives.ts'

// Texts become hardly smaller with more, and it would take three times as long. Sheets, pictures and sound are small
// already.
const levelOf = (name: string) =>
  /\.(pdf|png|jpe?g|webp|mp3|m4a|aac|ogg|opus|flac|mp4)$/i.test(name) ? 0 : 1
// Each piece goes to another thread and back.
const pieceSize = 2 ** 20
const mode = 0o644

export const nodeArchives: Archives = {
  write: async (location, sources, { cancelled, onProgress } = {}) => {
    const zip = new ZipFile()
    const failed = new Promise<never>((_, reject) => zip.on('error', reject))
    const written = pipeline(zip.outputStream, createWriteStream(location, { flush: true }), {
      signal: cancelled,
    })
    // What stops the writing must stop the reading too, which would wait for it forever.
    const stopped = Promise.race([failed, written.then(() => new Promise<never>(() => {}))])
    stopped.catch(() => {})
    let content: Content | undefined
    try {
      for (const [index, source] of sources.entries()) {
        content = await openSource(source)
        if (content) await Promise.race([add(zip, source.name, content), stopped])
        onProgress?.(index + 1)
      }
      zip.end()
      await Promise.race([written, failed])
    } finally {
      content?.stream.destroy()
    }
  },

  open: async (location) => {
    const zip = await yauzl
      .openPromise(location, { autoClose: false, decodeStrings: false })
      .catch((error) => {
        if ('code' in error) throw error
      })
    if (!zip) return undefined
    const known = new Map<ArchiveEntry, Entry>()
    const contentOf = async (wanted: ArchiveEntry): Promise<Readable> => {
      const entry = known.get(wanted)!
      const content = await zip.openReadStreamPromise(entry)
      const checked = checkedWith(entry.crc32)
      content.on('error', (error) => checked.destroy(error))
      return content.pipe(checked)
    }
    try {
      for await (const entry of zip.eachEntry()) {
        const { generalPurposeBitFlag, fileNameRaw, extraFields, uncompressedSize: size } = entry
        const name = yauzl.getFileNameLowLevel(generalPurposeBitFlag, fileNameRaw, extraFields, false)
        if (!name.endsWith('/')) known.set({ name, size }, entry)
      }
    } catch (error) {
      zip.close()
      throw new DamagedArchiveError((error as Error).message)
    }
    return {
      entries: [...known.keys()],
      readText: (entry) => refusingDamage(async () => text(await contentOf(entry))),
      unpack: (entry, target) =>
        refusingDamage(async () => {
          await mkdir(dirname(target), { recursive: true })
          try {
            await pipeline(await contentOf(entry), createWriteStream(target, { flush: true }))
          } catch (error) {
            // A folder of this name belongs to others.
            await unlink(target).catch(() => {})
            throw error
          }
        }),
      salvage: async (entry, target) => {
        let isWhole = true
        const readOn = async function* () {
          try {
            yield* await contentOf(entry)
          } catch (error) {
            if (isRefusal(error)) throw error
            isWhole = false
          }
        }
        await mkdir(dirname(target), { recursive: true })
        await pipeline(readOn, createWriteStream(target, { flush: true }))
        return isWhole
      },
      close: () => zip.close(),
    } satisfies OpenArchive
  },

  room: async (location) => {
    const { bavail, bsize } = await statfs(dirname(location))
    return bavail * bsize
  },
}

interface Content {
  readonly stream: Readable
  readonly mtime: Date
}

async function openSource(source: ArchiveSource): Promise<Content | undefined> {
  if ('text' in source) return { stream: Readable.from([Buffer.from(source.text)]), mtime: new Date() }
  const file = await openIfThere(source.location)
  return (
    file && { stream: file.createReadStream({ highWaterMark: pieceSize }), mtime: (await file.stat()).mtime }
  )
}

async function add(zip: ZipFile, name: string, { stream, mtime }: Content): Promise<void> {
  const isRead = finished(stream, { writable: false })
  zip.addReadStreamLazy(name, { mtime, mode, compressionLevel: levelOf(name) }, (take) => take(null, stream))
  await isRead
}

async function openIfThere(location: string): Promise<FileHandle | undefined> {
  try {
    return await open(location)
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return undefined
    throw error
  }
}

/** What the machine refuses keeps its own name. All else is the fault of the archive: two files with one name, too. */
const refusals = ['ENOSPC', 'EDQUOT', 'EACCES', 'EPERM', 'EROFS', 'EIO', 'EMFILE', 'ENFILE']
const isRefusal = (error: unknown) => refusals.includes((error as NodeJS.ErrnoException).code ?? '')

async function refusingDamage<Result>(read: () => Promise<Result>): Promise<Result> {
  try {
    return await read()
  } catch (error) {
    throw isRefusal(error) ? error : new DamagedArchiveError((error as Error).message)
  }
}

function checkedWith(expected: number): Transform {
  let checksum = 0
  return new Transform({
    transform: (chunk, _, done) => {
      checksum = crc32(chunk, checksum)
      done(null, chunk)
    },
    flush: (done) => done(checksum === expected ? null : new Error('The checksum is wrong')),
  })
}
