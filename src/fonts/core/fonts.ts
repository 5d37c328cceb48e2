import { computed, signal } from '@preact/signals-core'
import type { Transfers } from '../../bridge/core/transfers.ts'
import type { Platform } from '../../platform/platform.ts'
import type { FontChoice, FontFamily } from '../model/fontFamily.ts'
import { coveringFamilies, locateFamily, shippedFamilies } from './shippedFonts.ts'

type Needs = Pick<Platform, 'locatePackageFile'> & { readonly transfers: Pick<Transfers, 'offer'> }

/** The one list of families that songs are shown and printed in. */
export function createFonts({ locatePackageFile, transfers }: Needs) {
  const locate = (family: FontFamily) => locateFamily(family, locatePackageFile)
  const families = signal(shippedFamilies.map(locate))
  const covering = coveringFamilies.map(locate)

  const addresses = new Map<string, string>()
  const offer = (location: string): string => {
    const address = addresses.get(location) ?? transfers.offer({ location, type: 'font/sfnt' })
    addresses.set(location, address)
    return address
  }

  return {
    /** The files, for those who draw without a browser. */
    fonts: () => ({ families: families.peek(), covering }),

    offered: {
      fontChoices: computed(() =>
        families.value.map(({ name, isMonospace, files }): FontChoice => {
          const faces = Object.entries(files).map(([style, location]) => [style, offer(location)])
          return { name, isMonospace, faces: Object.fromEntries(faces) }
        }),
      ),
    },
  }
}
