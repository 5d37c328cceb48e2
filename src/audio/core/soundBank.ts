import type { Transfers } from '../../bridge/core/transfers.ts'
import type { Platform } from '../../platform/platform.ts'
import type { PreferencesStore } from '../../platform/preferencesStore.ts'

export interface SoundBankNeeds extends Pick<Platform, 'files' | 'web' | 'locateSoundBank'> {
  readonly store: PreferencesStore
  readonly transfers: Pick<Transfers, 'offer'>
  readonly published?: PublishedBank
}

interface PublishedBank {
  readonly address: string
  /** In lower-case hexadecimal digits. */
  readonly sha256: string
}

/** The same file that Debian installs. */
const makersBank: PublishedBank = {
  address: 'https://versaloom.example/files/audio/FluidR3Mono_GM2_v1.SF2',
  sha256: 'cda013d8c370a48ae8dad271e761078d2e77455488dabdedbfbe5fc76a38c682',
}

const file = 'soundfonts/FluidR3Mono_GM2.SF2'
const unfinished = `${file}.part`
const isDownloaded = 'soundfont_fluidr3_v1_done'

/** In bytes. More than this is not the bank. */
const largest = 200 * 2 ** 20

/** The sounds of the instruments that chords are played on: the system's, or else the maker's. */
export function createSoundBank(needs: SoundBankNeeds) {
  const { files, web, store, transfers, locateSoundBank, published = makersBank } = needs
  const { support } = files

  const download = async (): Promise<void> => {
    const { address, sha256 } = published
    const { status, body, close } = await web.open(address)
    if (status !== 200) {
      close()
      throw new Error(`The sound bank: HTTP ${status} for ${address}`)
    }
    try {
      await support.write(unfinished, atMost(largest, body))
      const content = (await support.read(unfinished)) as Uint8Array<ArrayBuffer>
      const found = new Uint8Array(await crypto.subtle.digest('SHA-256', content)).toHex()
      if (found !== sha256) throw new Error(`The sound bank at ${address} is another one: ${found}`)
      await support.rename(unfinished, file)
      await store.set(isDownloaded, true)
    } finally {
      await support.remove(unfinished)
    }
  }

  const locate = async (): Promise<string> => {
    const installed = locateSoundBank()
    if (installed) return installed
    if (!store.get(isDownloaded) || !(await support.entry(file))) await download()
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

async function* atMost(bytes: number, body: AsyncIterable<Uint8Array>): AsyncIterable<Uint8Array> {
  let received = 0
  for await (const part of body) {
    received += part.length
    if (received > bytes) throw new Error('The sound bank does not end')
    yield part
  }
}
