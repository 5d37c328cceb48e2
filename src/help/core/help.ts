/*
 * Joins demo songs, help pictures and the user manual into one object, and measures and clears the
 * files that the last two leave behind. Pictures and manual share one set of downloads, so a
 * manifest that one has read serves the other too.
 */
import { createDemoSongs, type DemoSongsNeeds } from './demoSongs.ts'
import { createHelpDownloads, type HelpDownloadNeeds } from './helpDownloads.ts'
import { createHelpPictures, type HelpPicturesNeeds } from './helpPictures.ts'
import { createUserManual, type UserManualNeeds } from './userManual.ts'

type Needs = DemoSongsNeeds & HelpDownloadNeeds & HelpPicturesNeeds & UserManualNeeds

/**
 * Must name the folders to which helpPictures and userManual write, or their files are neither
 * counted nor cleared.
 */
const folders = ['help_assets', 'manuals']

/** What the help pages need beside their words, and songs for a new library. */
export function createHelp(needs: Needs) {
  const { store } = needs
  const { documents } = needs.files
  const downloads = createHelpDownloads(needs)
  return {
    ...createDemoSongs(needs),
    ...createHelpPictures(needs, downloads),
    ...createUserManual(needs, downloads),

    /** In bytes. */
    downloadedHelpSize: async (): Promise<number> => {
      const found = await Promise.all(folders.map((folder) => documents.list(folder, { deep: true })))
      return found.flat().reduce((sum, { kind, size }) => sum + (kind === 'file' ? size : 0), 0)
    },

    clearDownloadedHelp: async (): Promise<void> => {
      await Promise.all(folders.map(documents.remove))
      // Matches keys such as help_imgpack_base_ver and help_manual_en_ver, so the versions go
      // together with the files they describe.
      const versions = store.keys().filter((key) => /^help_(imgpack|manual)_/.test(key))
      await Promise.all(versions.map((key) => store.set(key, undefined)))
    },
  }
}
