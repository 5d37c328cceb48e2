/*
 * Finds the manual for the language of the app, downloads it if the site has another version than
 * the stored one, and returns an address for pages. When the manifest or the download fails, a
 * manual that already lies on the device is opened instead. Calls that overlap share one run
 * through withProgress.
 */
import type { ReadonlySignal } from '@preact/signals-core'
import { createLastingOffers } from '../../bridge/core/lastingOffers.ts'
import type { Transfers } from '../../bridge/core/transfers.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import type { Files } from '../../platform/files.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import { contentLocaleCode } from '../model/contentLocaleCode.ts'
import { type HelpDownloads, withProgress } from './helpDownloads.ts'

export interface UserManualNeeds {
  readonly appMessages: ReadonlySignal<Messages>
  readonly files: Pick<Files, 'documents'>
  readonly store: PreferencesStore
  readonly transfers: Pick<Transfers, 'offer'>
}

const pathOf = (language: string) => `manuals/user_manual_${language}.pdf`
const versionOf = (language: string) => `help_manual_${language}_ver`

/** The help pages as a book. */
export function createUserManual(needs: UserManualNeeds, { readHelpPacks, download }: HelpDownloads) {
  const { appMessages, files, store, transfers } = needs
  const { documents } = files
  const offer = createLastingOffers(transfers, 'application/pdf')

  /** Returns where it lies. */
  const downloadUserManual = async (onProgress: (fraction: number) => void): Promise<string> => {
    const wanted = contentLocaleCode(appMessages.peek().locale)
    const { contentVersion, manuals } = await readHelpPacks()
    // A language without a manual gets the English one, and the version is then stored under "en"
    // as well.
    const language = wanted in manuals ? wanted : 'en'
    const file = manuals[language]
    if (!file) throw new Error(`No manual for "${language}" on the site`)
    const path = pathOf(language)
    // parseHelpPacks gives an empty version when the manifest names none. That never counts as
    // current, so the manual is then downloaded at each run.
    const isCurrent = contentVersion !== '' && store.get(versionOf(language)) === contentVersion
    if (!isCurrent || !documents.blocking.has(path)) {
      // Takes the progress from null to 0, so the download shows before its first report.
      onProgress(0)
      await download(file, path, onProgress)
      // Stored after the download, so one that fails leaves the former version and is tried again
      // next time.
      await store.set(versionOf(language), contentVersion)
    }
    return path
  }

  /** An older one is better than none where there is no network. */
  const findOlder = (): string | undefined =>
    [contentLocaleCode(appMessages.peek().locale), 'en']
      .map(pathOf)
      .find((path) => documents.blocking.has(path))

  const { progress, run } = withProgress(async (onProgress) => {
    try {
      return await downloadUserManual(onProgress)
    } catch (error) {
      const older = findOlder()
      // With nothing on the device, the caller gets the error that stopped the download.
      if (!older) throw error
      return older
    }
  })

  return {
    manualProgress: progress,

    /** Returns the address at which pages find it. */
    openUserManual: async (): Promise<string> => offer(documents.locate(await run())),
  }
}
