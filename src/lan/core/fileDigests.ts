import type { Clock } from '../../platform/clock.ts'
import type { Files } from '../../platform/files.ts'
import { integer, listOf, sha256Text, strictRecord, text } from '../model/strictRecord.ts'
import type { BlobPlace } from './blobPlace.ts'
import { saveInTurn } from './saveInTurn.ts'

const stored = 'lan/digests.json'

const readDigest = strictRecord({
  /** Root and path. */
  file: text,
  size: integer,
  modified: Number,
  hash: sha256Text,
  /** A song has named this content as its own. */
  isNamed: Boolean,
})

export type FileDigest = ReturnType<typeof readDigest>

interface Needs {
  readonly files: Files
  readonly clock: Pick<Clock, 'after'>
}

/** In milliseconds. Each save keeps the disk from other work. */
const betweenSaves = 3000

const nameOf = ({ root, path }: BlobPlace) => `${root}/${path}`

/**
 * Knows what is in the files. Four gigabytes take many seconds to go through, and whoever asks waits ten: so it is done
 * once for each file, and kept.
 */
export function createFileDigests({ files, clock }: Needs) {
  const { support } = files
  const known = new Map<string, FileDigest>()
  const computing = new Map<string, Promise<FileDigest | undefined>>()

  const load = async (): Promise<void> => {
    try {
      const list = listOf(readDigest)(JSON.parse((await support.readText(stored)) ?? '[]'))
      for (const digest of list) known.set(digest.file, digest)
    } catch {
      // They are computed anew.
    }
  }
  let loaded: Promise<void> | undefined
  const save = saveInTurn(() => support.write(stored, JSON.stringify([...known.values()])))

  let isWaiting = false
  /** What is lost is computed once more. */
  const keep = () => {
    if (isWaiting) return
    isWaiting = true
    clock.after(betweenSaves, () => {
      isWaiting = false
      void save().catch(() => {})
    })
  }

  let last: Promise<unknown> = Promise.resolve()
  /** One after the other: a disk that reads many at once is slower for all. */
  const compute = (place: BlobPlace, size: number, modified: number): Promise<FileDigest | undefined> => {
    const file = nameOf(place)
    const found = last.then(async () => {
      const hash = await files[place.root].digest(place.path)
      if (!hash) return undefined
      const digest = { file, size, modified, hash, isNamed: false }
      known.set(file, digest)
      return digest
    })
    last = found.catch(() => {})
    const settled = found.finally(() => {
      computing.delete(file)
      if (!computing.size) keep()
    })
    computing.set(file, settled)
    return settled
  }

  return {
    /** Of the file as it is now; `undefined` when there is none. */
    find: async (place: BlobPlace): Promise<FileDigest | undefined> => {
      loaded ??= load()
      await loaded
      const file = nameOf(place)
      const entry = await files[place.root].entry(place.path)
      if (entry?.kind !== 'file') {
        known.delete(file)
        return undefined
      }
      const digest = known.get(file)
      if (digest?.size === entry.size && digest.modified === entry.modified) return digest
      return computing.get(file) ?? compute(place, entry.size, entry.modified)
    },

    /** For a file whose content was checked a moment ago. */
    note: async (place: BlobPlace, hash: string): Promise<void> => {
      const entry = await files[place.root].entry(place.path)
      if (!entry) return
      const { size, modified } = entry
      known.set(nameOf(place), { file: nameOf(place), size, modified, hash, isNamed: false })
      keep()
    },

    markNamed: (digest: FileDigest): void => {
      if (digest.isNamed) return
      known.set(digest.file, { ...digest, isNamed: true })
      keep()
    },
  }
}

export type FileDigests = ReturnType<typeof createFileDigests>
