/*
 * Gets ChordPro content from the core, saves it as a single text file or as an archive, and tells
 * where it went. Both ways end in save, and their messages share one snack bar area.
 */
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { SongDrafts } from '../../viewer/page/createSongDrafts.ts'
import type { ExportedFile } from '../core/songExport.ts'
import { saveFile } from './saveFile.ts'

type Needs = Pick<PageNeeds, 'core' | 'messages' | 'snackBars' | 'asActions'> & {
  readonly drafts: Pick<SongDrafts, 'songEditDrafts'>
}

/** Saves songs as ChordPro files, where the musician wants them. */
export function createSongExport({ core, drafts, messages, snackBars, asActions }: Needs) {
  const { songExport } = core

  const save = async (name: string, content: Blob | string) => {
    const path = await saveFile(name, content)
    // Without a path nothing was saved, so there is nothing to tell.
    if (!path) return
    const message = messages.peek()('Saved to {path}', 'export', { path })
    snackBars.showAppSnackBar({ area: 'chordpro_export', message, replace: true })
  }

  const saveArchive = async (file: ExportedFile | undefined) => {
    if (file) return save(file.name, file.address)
    const message = messages.peek()('No songs to export.')
    snackBars.showAppSnackBar({ area: 'chordpro_export', message, tone: 'danger', replace: true })
  }

  /** As it is on the screen, saved or not. */
  const exportSongAsChordPro = async (id: string) => {
    // The text of an open draft goes along, so unsaved edits are exported too; without a draft,
    // undefined is passed.
    const file = await songExport.exportSongAsChordPro(id, drafts.songEditDrafts.peek().get(id)?.chordproText)
    if (file) await save(file.name, new Blob([file.text], { type: 'text/plain' }))
  }

  return asActions({
    exportSongAsChordPro,
    exportLibrary: async (): Promise<void> => saveArchive(await songExport.exportLibrary()),
    // One song becomes a plain text file, two or more an archive. An empty list also takes the
    // archive way.
    exportSelectedSongs: async (ids: readonly string[]): Promise<void> =>
      ids.length === 1
        ? exportSongAsChordPro(ids[0]!)
        : saveArchive(await songExport.exportSelectedSongs(ids)),
  })
}
