import type { Db } from '../../db/core/db.ts'
import type { Platform } from '../../platform/platform.ts'
import type { Random } from '../../platform/random.ts'
import { removeSheetAttachment, storeSheetAttachment } from '../../sheet/core/storeSheetAttachment.ts'
import { parseAttachmentDescriptor } from '../../song/model/attachmentDescriptor.ts'
import type { Lifetime } from '../../state/core/lifetime.ts'
import type { ImportOutcome } from '../model/importProblem.ts'
import type { ImportedSheet, ImportedSong } from '../model/readSongFileForImport.ts'

interface Needs
  extends Pick<Platform, 'files' | 'workers' | 'locatePackageFile'>,
    Pick<Lifetime, 'afterStart'> {
  readonly db: Db
  readonly random: Pick<Random, 'uuid'>
}

const folder = 'unfinished_imports'

/**
 * Sheets lie in the folders of their songs before the songs are in the library: together they may be larger than the
 * memory. A list of them stays on the disk until it is known which became songs, so that none is left behind.
 */
export function createImportedSheets(needs: Needs) {
  const { db, random, afterStart } = needs
  const { support } = needs.files

  const removeUnused = async (importId: string): Promise<void> => {
    const list = `${folder}/${importId}`
    const ids = (await support.readText(list))?.split('\n').filter(Boolean) ?? []
    for (const id of ids) {
      if (!db.get('SELECT 1 FROM songs WHERE id = ?', id)) await removeSheetAttachment(needs, id)
    }
    await support.remove(list)
  }
  afterStart('sheets of unfinished imports', async () => {
    for (const { path } of await support.list(folder))
      await removeUnused(path.slice(path.lastIndexOf('/') + 1))
  })

  return {
    store: async (
      importId: string,
      { path, song, sheet }: ImportedSheet,
    ): Promise<ImportedSong | ImportOutcome> => {
      const id = random.uuid()
      try {
        await support.append(`${folder}/${importId}`, `${id}\n`)
        const attachmentJson = await storeSheetAttachment(needs, id, { ...sheet, originalName: path })
        const digest = parseAttachmentDescriptor(attachmentJson)?.sha256 ?? ''
        return { path, song: { ...song, id, attachmentJson }, tags: ['Sheet'], digest }
      } catch (error) {
        return { path, problem: { kind: 'sheetStoreFailed', error: String(error) } }
      }
    },

    /** Called when an import has ended, however it did. */
    removeUnused,
  }
}
