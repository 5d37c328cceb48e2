/*
 * Writes a setlist to one zip archive and reads such an archive back into the library. On the way
 * out the bundle is built, zipped in a worker and offered at an address for an hour. On the way in
 * the body that a page sent is taken, parsed in a worker and handed to the import that writes it.
 */
import { type BriefFilesNeeds, createBriefFiles, oneHour } from '../../bridge/core/briefFiles.ts'
import type { Transfers } from '../../bridge/core/transfers.ts'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import { fileLimits } from '../../platform/workers.ts'
import { buildSetlistBundle } from '../../setlists/core/setlistBundle.ts'
import { type SharedContent, setlistExportFileName, setlistFileEntries } from '../model/setlistFile.ts'
import { importReceivedShare, type ReceivedShareImport } from './importReceivedShare.ts'
import type { ExportedFile } from './songExport.ts'
import type { ZipFilesJob } from './zipFiles.ts'

type Needs = Omit<BriefFilesNeeds, 'transfers'> &
  Parameters<typeof importReceivedShare>[0] & {
    readonly appVersion: string
    readonly clock: Pick<Clock, 'now' | 'after'>
    readonly log: Pick<Log, 'logBasic'>
    readonly transfers: Pick<Transfers, 'offer' | 'withdraw' | 'takeBody'>
  }

/** A setlist with its songs and sheets as one file, for another musician or from one. */
export function createSetlistFiles(needs: Needs) {
  const { appVersion, clock, log, transfers, workers } = needs
  const offerFile = createBriefFiles(needs, 'exported_setlists')

  return {
    /** `undefined` when there is no such setlist any more. */
    exportSetlistBundle: async (id: string): Promise<ExportedFile | undefined> => {
      const bundle = await buildSetlistBundle(needs, id)
      // Covers a missing bundle too, since its kind is then `undefined`, and narrows the payload
      // for the lines below.
      if (bundle?.payload.kind !== 'setlist') return undefined
      const { title, entries } = bundle.payload.setlist
      // Read once, so that the entries and the time stamp of the archive agree.
      const now = clock.now()
      const content = await workers.run<ZipFilesJob, Uint8Array>('transfer/core/zipFiles.ts', {
        files: setlistFileEntries(bundle.payload, bundle.files, { appVersion, now }),
        modified: now,
      })
      const address = await offerFile(content, 'application/zip', oneHour)
      log.logBasic('setlist_bundle', 'export_ok', { songs: entries.length })
      return { address, name: setlistExportFileName(title) }
    },

    /** Takes what a page has sent. */
    runSetlistBundleImport: async (body: string): Promise<ReceivedShareImport> => {
      const archive = await transfers.takeBody(body)
      // Parsing ends before the first write, so a file that the job refuses leaves the library as
      // it was.
      const content = await workers.run<Uint8Array, SharedContent>(
        'transfer/core/readSetlistFileJob.ts',
        archive,
        fileLimits,
      )
      // Songs that are already here are used again: the same file received twice gives two
      // setlists but no second copy of its songs.
      const imported = await importReceivedShare(needs, content, { matchExisting: true })
      log.logBasic('setlist_bundle', 'import_ok', { songs: imported.songIds.length })
      return imported
    },
  }
}
