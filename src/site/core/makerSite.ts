import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex } from '@noble/hashes/utils.js'
import type { Folder } from '../../platform/files.ts'
import type { Site } from '../../platform/site.ts'
import type { Web, WebLimits } from '../../platform/web.ts'

interface Download {
  /** On the site. */
  readonly path: string
  readonly folder: Pick<Folder, 'write'>
  /** In the folder. What stands there stays until the new file is whole. */
  readonly target: string
  /** In lower-case hexadecimal digits; an empty one is not checked. */
  readonly sha256?: string
  /** How long it will be, if the server does not say. */
  readonly bytes?: number
  /** A longer file is refused. */
  readonly largest?: number
  /** From 0 to 1; not called while nobody knows the length. */
  readonly onProgress?: (fraction: number) => void
}

export type MakerSite = ReturnType<typeof createMakerSite>

/** What the maker's web site serves. Paths begin with "/", as "/updates/manifest.json". */
export function createMakerSite({ web, site }: { readonly web: Web; readonly site: Site }) {
  const open = async (path: string) => {
    if (site.address === undefined) {
      const content = await site.folder.read(path)
      if (!content) throw new Error(`Not in the folder of the site: ${path}`)
      return { length: content.length, body: [content], close: () => {} }
    }
    const address = site.address + path
    const answer = await web.open(address)
    if (answer.status !== 200) {
      answer.close()
      throw new Error(`HTTP ${answer.status} for ${address}`)
    }
    return { ...answer, length: Number(answer.header('content-length')) }
  }

  return {
    /** Nothing if the site has no such file; rejects if it cannot be reached. */
    readFile: async (path: string, limits?: WebLimits): Promise<Uint8Array | null> => {
      if (site.address === undefined) return (await site.folder.read(path)) ?? null
      const address = site.address + path
      const { status, body } = await web.get(address, {}, limits)
      if (status === 200) return body
      if (status === 404) return null
      throw new Error(`HTTP ${status} for ${address}`)
    },

    /** For what is larger than the memory should hold. Rejects unless the whole file came, and no other. */
    download: async ({ path, folder, target, onProgress, ...expected }: Download): Promise<void> => {
      const { length, body, close } = await open(path)
      const total = length || expected.bytes || 0
      const digest = sha256.create()
      const check = async function* () {
        let received = 0
        for await (const part of body) {
          received += part.length
          if (received > (expected.largest ?? 500 * 2 ** 20)) throw new Error(`${path} does not end`)
          digest.update(part)
          yield part
          if (total > 0) onProgress?.(Math.min(1, received / total))
        }
        const found = bytesToHex(digest.digest())
        if (expected.sha256 && found !== expected.sha256)
          throw new Error(`${path} is another file: expected ${expected.sha256}, got ${found}`)
      }
      // With a full disk it may never have been read.
      await folder.write(target, check()).finally(close)
    },
  }
}
