import type { Files } from '../../platform/files.ts'
import type { ImportOutcome } from '../model/importProblem.ts'
import type { ImportedSong } from '../model/readSongFileForImport.ts'

/** A song that was read and is not in the library yet. */
export interface WaitingSong {
  readonly path: string
  readonly title: string
  readonly artist: string
  readonly digest: string
  /** Where all of it lies. */
  readonly file: string
  readonly place: number
}

const folder = 'waiting_imports'

/** The songs of an import lie on the disk until they are written: together they may be larger than the memory. */
export function createWaitingSongs({ files }: { readonly files: Pick<Files, 'support'> }) {
  const { support } = files
  // What the last run left behind.
  support.blocking.remove(folder)

  return {
    /** `start` names the songs of an import that were read together. */
    keep: async (
      importId: string,
      start: number,
      read: readonly (ImportedSong | ImportOutcome)[],
    ): Promise<readonly (WaitingSong | ImportOutcome)[]> => {
      const file = `${folder}/${importId}/${start}`
      await support.append(file, JSON.stringify(read))
      return read.map((one, place) => {
        if ('problem' in one) return one
        const { title, artist = '' } = one.song
        return { path: one.path, title, artist, digest: one.digest, file, place }
      })
    },

    /** Fast for songs in the order in which they were read: only those of one file are in the memory. */
    createReader: (): ((song: WaitingSong) => ImportedSong) => {
      let open: { readonly file: string; readonly songs: readonly ImportedSong[] } | undefined
      return ({ file, place }) => {
        if (open?.file !== file)
          open = { file, songs: JSON.parse(new TextDecoder().decode(support.blocking.read(file))) }
        return open.songs[place]!
      }
    },

    remove: (importId: string): Promise<void> => support.remove(`${folder}/${importId}`),
  }
}

export type WaitingSongs = ReturnType<typeof createWaitingSongs>
