import type { Clock } from '../../platform/clock.ts'
import type { Files, OpenFile } from '../../platform/files.ts'
import type { LanBlobDescriptor } from '../model/lanManifest.ts'
import type { HeldBlob, LocalBlobs } from './localBlobs.ts'

interface Needs {
  readonly clock: Pick<Clock, 'after'>
  readonly files: Files
  readonly localBlobs: LocalBlobs
  /** Called when there is more than was told. */
  readonly tellMore: () => void
}

/** In milliseconds. Whoever asks what there is waits ten seconds for the answer. */
const longestLook = 5000

/** What the other devices of the account can have from this one: nothing but what it has told them. */
export function createServedBlobs({ clock, files, localBlobs, tellMore }: Needs) {
  const offered = new Map<string, HeldBlob[]>()

  const offer = (held: HeldBlob | undefined): LanBlobDescriptor | undefined => {
    if (!held) return undefined
    const { hash } = held.descriptor
    const others = offered.get(hash)?.filter(({ place }) => place.path !== held.place.path) ?? []
    // Two files can have the same content. One of them may change.
    offered.set(hash, [held, ...others])
    return held.descriptor
  }

  /** One that cannot be read keeps nobody from the others. */
  const look = (): Promise<LanBlobDescriptor | undefined>[] =>
    localBlobs.holdAll().map((finding) => finding.then(offer).catch(() => undefined))

  return {
    /** Looks through the files before anybody asks. */
    prepare: async (): Promise<void> => {
      await Promise.all(look())
    },

    /** Leaves out what takes long to look through, and tells of it later. */
    list: async (): Promise<readonly LanBlobDescriptor[]> => {
      const found = look()
      const late = Promise.withResolvers<'late'>()
      const stop = clock.after(longestLook, () => late.resolve('late'))
      const inTime = await Promise.all(found.map((blob) => Promise.race([blob, late.promise])))
      stop()
      if (inTime.includes('late')) void Promise.all(found).then(tellMore)
      return inTime.filter((blob) => blob !== undefined && blob !== 'late')
    },

    open: async (hash: string): Promise<OpenFile | 'unknown-hash' | 'file-vanished' | 'file-changed'> => {
      const blobs = offered.get(hash)
      if (!blobs) return 'unknown-hash'
      let failure: 'file-vanished' | 'file-changed' = 'file-vanished'
      for (const { place, digest } of blobs) {
        const file = await files[place.root].open(place.path)
        if (file?.size === digest.size && file.modified === digest.modified) return file
        if (file) failure = 'file-changed'
        await file?.close()
      }
      offered.delete(hash)
      return failure
    },
  }
}

export type ServedBlobs = ReturnType<typeof createServedBlobs>
