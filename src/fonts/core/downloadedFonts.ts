/*
 * Keeps font families from the web-font service on the device: the files lie in one folder, and a
 * list of records is held in a signal and in the preferences. What can be used is computed from
 * the records together with the files that exist. A download therefore writes its files first and
 * its record last, and a deletion goes the other way round. Previews fetch a file without adding a
 * record, so they do not make a family appear as downloaded.
 */
import { computed, signal } from '@preact/signals-core'
import type { Log } from '../../log/core/log.ts'
import type { Clock } from '../../platform/clock.ts'
import type { Platform } from '../../platform/platform.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import {
  type DownloadedFontRecord,
  encodeDownloadedFonts,
  parseDownloadedFonts,
} from '../model/downloadedFontRecord.ts'
import { type FontFamily, type FontStyle, fontStyles } from '../model/fontFamily.ts'
import { fetchFontVariantBytes } from './fetchFontVariantBytes.ts'
import { loadFontCatalogue } from './loadFontCatalogue.ts'

export interface DownloadNeeds extends Pick<Platform, 'files' | 'web'> {
  readonly store: PreferencesStore
  readonly clock: Clock
  readonly log: Pick<Log, 'logBasic'>
  /** The address of the web-font service. */
  readonly fontService?: string
}

/** A downloaded family as it lies on this device. */
export interface StoredFont {
  readonly name: string
  /** Those that the family has, and that could not be downloaded. */
  readonly missingVariants: readonly FontStyle[]
  readonly bytes: number
}

const key = 'downloaded_fonts'
const folder = 'downloaded_fonts'
const fileNames: Readonly<Record<FontStyle, string>> = {
  regular: 'Regular.ttf',
  bold: 'Bold.ttf',
  italic: 'Italic.ttf',
  boldItalic: 'BoldItalic.ttf',
}
/**
 * Each run of other characters becomes one underscore, so "Open Sans" lies in
 * downloaded_fonts/open_sans.
 */
const folderOf = (family: string) => `${folder}/${family.toLowerCase().replace(/[^a-z0-9]+/g, '_')}`
const pathOf = (family: string, style: FontStyle) => `${folderOf(family)}/${fileNames[style]}`

/** The families that came from the catalogue. */
export function createDownloadedFonts(needs: DownloadNeeds) {
  const { files, web, store, clock, log, fontService = 'https://fonts.googleapis.com' } = needs
  const { support } = files
  const fileOf = (family: string, style: FontStyle) =>
    support.blocking.has(pathOf(family, style)) ? support.locate(pathOf(family, style)) : undefined

  const stored = store.get(key)
  const records = signal(parseDownloadedFonts(typeof stored === 'string' ? stored : ''))
  // The signal changes at once and the store follows, so readers need not wait for the write. An
  // empty list is stored as undefined.
  const change = async (next: readonly DownloadedFontRecord[]): Promise<void> => {
    records.value = next
    await store.set(key, next.length > 0 ? encodeDownloadedFonts(next, fileOf) : undefined)
  }

  /** A family whose usual style is gone cannot be used. */
  const families = computed(() =>
    records.value.flatMap(({ family, isMonospace }): FontFamily[] => {
      // Styles without a file are dropped here, so a record may name more styles than its family
      // offers.
      const found = fontStyles.map((style) => [style, fileOf(family, style)])
      const files: Partial<FontFamily['files']> = Object.fromEntries(found.filter(([, file]) => file))
      return files.regular ? [{ name: family, isMonospace, files: { ...files, regular: files.regular } }] : []
    }),
  )

  /** Returns whether the file is there now. */
  const fetchStyle = async (family: string, style: FontStyle): Promise<boolean> => {
    const path = pathOf(family, style)
    // A file already there is not fetched again, which lets a repeated download fill only the
    // gaps.
    if (support.blocking.has(path)) return true
    const font = await fetchFontVariantBytes(web, fontService, family, style)
    if (font) await support.write(path, font)
    return font !== undefined
  }

  const download = async (name: string): Promise<void> => {
    const entry = (await loadFontCatalogue()).find(({ family }) => family === name)
    if (!entry) throw new Error(`No such font: ${name}`)
    const { family, category, variants } = entry
    // Only a missing regular style ends the download with an error. Another style that cannot be
    // had is still listed in the record, and so shows up among the missing variants.
    for (const style of variants)
      if (!(await fetchStyle(family, style)) && style === 'regular')
        throw new Error(`The service has no file for ${name}`)
    const font = {
      family,
      styles: variants,
      isMonospace: category === 'monospace',
      downloadedAt: clock.now(),
    }
    // The list is read after the downloads, so a family finished meanwhile is kept. An older
    // record of the same family is replaced.
    await change([...records.peek().filter((other) => other.family !== family), font])
    log.logBasic('fonts', 'downloaded', { family })
  }
  const underWay = new Map<string, Promise<void>>()

  return {
    families,

    offered: {
      storedFonts: computed(() =>
        families.value.map(({ name, files }): StoredFont => {
          // Always found, because the families are themselves computed from these records.
          const { styles } = records.value.find(({ family }) => family === name)!
          const bytes = fontStyles.reduce((sum, style) => sum + support.blocking.size(pathOf(name, style)), 0)
          return { name, missingVariants: styles.filter((style) => !files[style]), bytes }
        }),
      ),

      /** What can be downloaded, by name. */
      fontCatalogue: loadFontCatalogue,

      /** Also fetches the styles that a family still lacks. */
      downloadFontFamily: (name: string): Promise<void> => {
        // A second call for the same name shares the promise of the first. The entry goes when
        // that settles, even by failing, so a later call can try again.
        const running = underWay.get(name) ?? download(name).finally(() => underWay.delete(name))
        underWay.set(name, running)
        return running
      },

      deleteDownloadedFontFamily: async (name: string): Promise<void> => {
        // The record goes first, so the family is no longer offered by the time its files are
        // removed.
        await change(records.peek().filter(({ family }) => family !== name))
        await support.remove(folderOf(name))
      },

      /** Also what previews left behind. */
      deleteAllDownloadedFonts: async (): Promise<void> => {
        await change([])
        // Removing the whole folder also reaches files that no record mentions.
        await support.remove(folder)
      },
    },

    /** The file of a family's usual style, to show what it looks like; undefined when it cannot be had. */
    fetchSample: async (name: string): Promise<string | undefined> => {
      // A name outside the catalogue is never requested from the service.
      const isListed = (await loadFontCatalogue()).some(({ family }) => family === name)
      return isListed && (await fetchStyle(name, 'regular')) ? fileOf(name, 'regular') : undefined
    },
  }
}
