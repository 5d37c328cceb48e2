/*
 * Downloads packs of pictures as zips, unpacks them below help_assets and gives pages the address
 * of a picture, in the best language that is there. The version of a pack is stored only after it
 * was unpacked to the end, so a run that broke off is repeated. The signal of the progress also
 * drives the pictures, which look again when it changes.
 */
import { computed, type ReadonlySignal } from '@preact/signals-core'
import { Family } from '../../bridge/core/family.ts'
import { createLastingOffers } from '../../bridge/core/lastingOffers.ts'
import type { Transfers } from '../../bridge/core/transfers.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { innerPath } from '../../platform/files.ts'
import type { Platform } from '../../platform/platform.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import { contentLocaleCode } from '../model/contentLocaleCode.ts'
import { helpImageCandidates } from '../model/helpImageCandidates.ts'
import type { PackedFile } from '../model/helpPacks.ts'
import { type HelpDownloads, withProgress } from './helpDownloads.ts'

export interface HelpPicturesNeeds extends Pick<Platform, 'archives' | 'files'> {
  readonly appMessages: ReadonlySignal<Messages>
  readonly store: PreferencesStore
  readonly transfers: Pick<Transfers, 'offer'>
}

const folder = 'help_assets'
/** Stands in the pack that everybody has. */
const marker = `${folder}/assets/help/images/en/getting_started/layout.png`
const versionOf = (pack: string) => `help_imgpack_${pack}_ver`

/** The pictures of the help pages. */
export function createHelpPictures(needs: HelpPicturesNeeds, { readHelpPacks, download }: HelpDownloads) {
  const { archives, files, appMessages, store, transfers } = needs
  const { documents } = files
  // The version tells that this pack was unpacked; the marker, a file of the base pack, tells that
  // the folder was not emptied since. Any stored version will do, so a new contentVersion does not
  // fetch a pack again.
  const isInstalled = (pack: string) =>
    store.get(versionOf(pack)) !== undefined && documents.blocking.has(marker)

  const install = async (
    pack: string,
    file: PackedFile,
    onProgress: (fraction: number) => void,
  ): Promise<void> => {
    // The zip lies beside the pictures while it is needed, and the outer finally removes it
    // whether or not the unpacking worked.
    const zip = `${folder}/.${pack}.zip.part`
    try {
      await download(file, zip, onProgress)
      const archive = await archives.open(documents.locate(zip))
      if (!archive) throw new Error(`${file.file} is no zip`)
      try {
        // Names pass through innerPath before they become a place on the disk. An entry such as
        // "../vellario.db" ends the install with an error.
        for (const entry of archive.entries)
          await archive.unpack(entry, documents.locate(`${folder}/${innerPath(entry.name)}`))
      } finally {
        archive.close()
      }
    } finally {
      await documents.remove(zip)
    }
  }

  const offer = createLastingOffers(transfers, 'image/png')

  const { progress, run } = withProgress(async (onProgress) => {
    const language = contentLocaleCode(appMessages.peek().locale)
    // The base pack holds the English pictures, so "en" has none of its own: English wants only
    // base, German wants base and "de".
    const wanted = [...new Set(['base', language])].filter((pack) => pack !== 'en' && !isInstalled(pack))
    // Returns before the manifest is read, so nothing is asked of the site once the packs are
    // here.
    if (!wanted.length) return
    const { contentVersion, imagePacks } = await readHelpPacks()
    const packs = wanted.filter((pack) => pack in imagePacks)
    for (const [index, pack] of packs.entries()) {
      // Every pack has an equal share of the progress: halfway through the second of two it is (1
      // + 0.5) / 2 = 0.75.
      await install(pack, imagePacks[pack]!, (part) => onProgress((index + part) / packs.length))
      await store.set(versionOf(pack), contentVersion)
    }
  })

  return {
    imagePackProgress: progress,

    /** Downloads those that this device has not yet. */
    fetchHelpPictures: run,

    /** The address of a picture by the path in its help page; nothing while it is not here. */
    helpPicture: new Family((path: string) =>
      computed(() => {
        // Looks again when a download has ended.
        void progress.value
        const found = helpImageCandidates(appMessages.value.locale, path)
          .map((candidate) => `${folder}/${innerPath(candidate)}`)
          .find((candidate) => documents.blocking.has(candidate))
        return found ? offer(documents.locate(found)) : null
      }),
    ),
  }
}
