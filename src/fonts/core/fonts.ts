import { computed } from '@preact/signals-core'
import { createLastingOffers } from '../../bridge/core/lastingOffers.ts'
import type { Transfers } from '../../bridge/core/transfers.ts'
import type { Platform } from '../../platform/platform.ts'
import type { FontChoice, FontFamily } from '../model/fontFamily.ts'
import { createDownloadedFonts, type DownloadNeeds } from './downloadedFonts.ts'
import { coveringFamilies, locateFamily, shippedFamilies } from './shippedFonts.ts'

interface Needs extends DownloadNeeds, Pick<Platform, 'locatePackageFile'> {
  readonly transfers: Pick<Transfers, 'offer'>
}

/** The one list of families that songs are shown and printed in. */
export function createFonts(needs: Needs) {
  const { locatePackageFile, transfers } = needs
  const locate = (family: FontFamily) => locateFamily(family, locatePackageFile)
  const shipped = shippedFamilies.map(locate)
  const downloaded = createDownloadedFonts(needs)
  const families = computed(() => {
    const names = new Set(shipped.map(({ name }) => name))
    return [...shipped, ...downloaded.families.value.filter(({ name }) => !names.has(name))]
  })
  const covering = coveringFamilies.map(locate)

  const offer = createLastingOffers(transfers, 'font/sfnt')

  return {
    /** The files, for those who draw without a browser. */
    fonts: () => ({
      families: families.peek(),
      // What a musician has fetched for her letters helps every song that has some.
      covering: [...covering, ...downloaded.families.peek()],
    }),

    offered: {
      fontChoices: computed(() =>
        families.value.map(({ name, isMonospace, files }): FontChoice => {
          const faces = Object.entries(files).map(([style, location]) => [style, offer(location)])
          return { name, isMonospace, faces: Object.fromEntries(faces) }
        }),
      ),
      ...downloaded.offered,

      /** Where to fetch a family that is shown before it is downloaded; `null` when it cannot be had. */
      previewFont: async (name: string): Promise<string | null> => {
        const file = await downloaded.fetchSample(name)
        return file === undefined ? null : offer(file)
      },
    },
  }
}
