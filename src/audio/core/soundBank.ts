import type { Transfers } from '../../bridge/core/transfers.ts'
import type { Platform } from '../../platform/platform.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'
import type { MakerSite } from '../../site/core/makerSite.ts'

export interface SoundBankNeeds extends Pick<Platform, 'files' | 'locateSoundBank'> {
  readonly makerSite: Pick<MakerSite, 'download'>
  readonly store: PreferencesStore
  readonly transfers: Pick<Transfers, 'offer'>
}

const file = 'soundfonts/FluidR3Mono_GM2.SF2'
const isDownloaded = 'soundfont_fluidr3_v1_done'

/** The same file that Debian installs. */
const published = {
  path: '/files/audio/FluidR3Mono_GM2_v1.SF2',
  sha256: 'cda013d8c370a48ae8dad271e761078d2e77455488dabdedbfbe5fc76a38c682',
  largest: 200 * 2 ** 20,
}

/** The sounds of the instruments that chords are played on: the system's, or else the maker's. */
export function createSoundBank(needs: SoundBankNeeds) {
  const { files, makerSite, store, transfers, locateSoundBank } = needs
  const { support } = files

  const locate = async (): Promise<string> => {
    const installed = locateSoundBank()
    if (installed) return installed
    if (!store.get(isDownloaded) || !(await support.entry(file))) {
      await makerSite.download({ ...published, folder: support, target: file })
      await store.set(isDownloaded, true)
    }
    return support.locate(file)
  }

  let offered: Promise<string> | undefined
  return {
    /** The address of the bank for the page. One that is not here yet is downloaded first. */
    openSoundBank: (): Promise<string> => {
      offered ??= locate().then((location) => transfers.offer({ location, type: 'audio/x-sf3' }))
      // The next window may have more luck.
      offered.catch(() => {
        offered = undefined
      })
      return offered
    },
  }
}
