import type { Clock } from '../../platform/clock.ts'
import type { AppFolder } from '../../platform/files.ts'
import type { Random } from '../../platform/random.ts'

/** A file that pages may fetch, whole or in ranges. */
interface OfferedFile {
  /** The absolute path of the file. */
  readonly location: string
  /** The media type. */
  readonly type: string
  /** The name under which a browser saves it; without one it is shown. */
  readonly saveAs?: string
}

interface Needs {
  readonly random: Random
  readonly clock: Pick<Clock, 'after'>
  readonly folder: AppFolder
}

const incoming = 'incoming'

// A page that closed in between never asks for what it sent.
const keptFor = 60 * 60_000

/** Large things travel beside the calls: a page sends a body and names it in a call, and fetches offered files. */
export function createTransfers({ random, clock, folder }: Needs) {
  const offered = new Map<string, OfferedFile>()
  const expected = new Set<string>()
  const received = new Set<string>()
  folder.blocking.remove(incoming)
  const pathOf = (id: string) => `${incoming}/${id}`
  const takeFile = (id: string): string => {
    if (!received.delete(id)) throw new Error('Nothing was received under this name')
    return pathOf(id)
  }

  return {
    /** Returns the address at which pages find the file until it is withdrawn. */
    offer: (file: OfferedFile): string => {
      const token = random.uuid()
      offered.set(token, file)
      return `/files/${token}`
    },

    withdraw: (address: string): void => {
      offered.delete(address.slice('/files/'.length))
    },

    /** What a page sent under this name; it can be taken once. */
    takeBody: async (id: string): Promise<Uint8Array> => {
      const path = takeFile(id)
      const bytes = await folder.read(path)
      await folder.remove(path)
      return bytes!
    },

    /** The same for what may be larger than the memory: a path in the folder. Whoever takes it removes it. */
    takeFile,

    /** Returns the name under which a page may send something. */
    expectBody: (): string => {
      const id = random.uuid()
      expected.add(id)
      return id
    },

    /** For the server alone. */
    server: {
      fileAt: (token: string): OfferedFile | undefined => offered.get(token),
      expectedBody: (id: string): { path: string; finish: () => void } | undefined => {
        if (!expected.delete(id)) return undefined
        const finish = () => {
          received.add(id)
          clock.after(keptFor, () => received.delete(id) && folder.blocking.remove(pathOf(id)))
        }
        return { path: pathOf(id), finish }
      },
    },
  }
}

export type Transfers = ReturnType<typeof createTransfers>
