import type { Files } from '../../platform/files.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import { drawnPagesFolder } from '../model/feature.ts'

interface Needs extends Pick<Lifetime, 'afterStart'> {
  readonly files: Pick<Files, 'support'>
}

export const mostDrawnBytes = 300 * 2 ** 20

/**
 * What was made of sheets once is there at once when they are opened again: on stage nobody waits for a page. The oldest
 * goes when there is too much.
 */
export function createDrawnPages({ files: { support }, afterStart }: Needs) {
  afterStart('old pages of sheets', async () => {
    const pages = await support.list(drawnPagesFolder)
    let bytes = 0
    for (const { path, size } of pages.sort((a, b) => b.modified - a.modified)) {
      bytes += size
      if (bytes > mostDrawnBytes) await support.remove(`${drawnPagesFolder}/${path}`)
    }
  })

  /** Returns the path of what was made under this name. */
  return async (name: string, make: () => Promise<Uint8Array | string>): Promise<string> => {
    const path = `${drawnPagesFolder}/${name}`
    if (!(await support.entry(path))) await support.write(path, await make())
    return path
  }
}
