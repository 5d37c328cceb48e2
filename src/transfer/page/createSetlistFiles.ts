/*
 * Exports a setlist as one file and imports such a file again. The core does the packing and
 * unpacking; this side chooses or saves the file, shows the imported setlist and tells the result
 * in a snack bar, where a newer message replaces the older.
 */
import { sendBody } from '../../bridge/page/sendBody.ts'
import { setlistFileExtension } from '../../setlists/model/setlistBundle.ts'
import type { Setlists } from '../../setlists/page/createSetlists.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import { chooseFile } from './chooseFile.ts'
import { saveFile } from './saveFile.ts'

type Needs = Pick<PageNeeds, 'core' | 'messages' | 'snackBars' | 'asActions' | 'shell'> & {
  readonly setlists: Pick<Setlists, 'selectSetlist'>
}

/** A setlist with its songs and sheets goes to another musician as one file, and comes from one. */
export function createSetlistFiles({ core, messages, snackBars, asActions, shell, setlists }: Needs) {
  const tell = (message: string) =>
    snackBars.showAppSnackBar({ area: 'setlist_bundle', message, replace: true })

  return asActions({
    exportSetlistBundle: async (id: string): Promise<void> => {
      const file = await core.setlistFiles.exportSetlistBundle(id)
      // Says nothing when the core has no file to give or when saveFile reports nothing saved.
      if (file && (await saveFile(file.name, file.address))) tell(messages.peek()('Setlist exported.'))
    },

    runSetlistBundleImport: async (given?: File): Promise<void> => {
      // A dropped file is given; otherwise the file dialog opens. Nothing may be awaited before
      // it, as it opens only while a press is handled.
      const file = given ?? (await chooseFile(setlistFileExtension))
      if (!file) return
      const { songIds, setlist } = await core.setlistFiles.runSetlistBundleImport(await sendBody(core, file))
      const count = songIds.length
      const t = messages.peek()
      if (!setlist) return tell(t('Imported {count} songs.', { count }))
      shell.showTab('setlists')
      setlists.selectSetlist(setlist.id)
      tell(t('Imported setlist "{name}" with {count} songs.', { name: setlist.title, count }))
    },
  })
}
