/*
 * Tests the choice between an installed sound bank and a downloaded one. The helper builds a bank
 * on memory files and a real preferences store, and records what is offered and what is
 * downloaded. Both tests open the bank and then read these two lists.
 */
import { expect, test } from 'vitest'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { openPreferencesStore } from '../../platform/preferencesStore.ts'
import { createSoundBank } from './soundBank.ts'

function openBank(installed?: string) {
  const { files } = createMemoryPlatform()
  // Both lists belong to the needs, not to one bank, so a second bank made from the same needs
  // goes on counting in them.
  const offered: string[] = []
  const downloads: string[] = []
  const needs = {
    files,
    store: openPreferencesStore(files.support, () => {}),
    locateSoundBank: () => installed,
    transfers: { offer: ({ location }: { location: string }) => `/files/${offered.push(location)}` },
    makerSite: {
      download: async ({ target }: { target: string }) => {
        // `push` returns the new length, so only the first attempt fails; later ones write the
        // file that the bank looks for before it skips a download.
        if (downloads.push(target) === 1) throw new TypeError('fetch failed')
        await files.support.write(target, 'strings')
      },
    },
  }
  return { needs, offered, downloads, openSoundBank: createSoundBank(needs).openSoundBank }
}

test('the bank of the system is taken, and nothing is downloaded', async () => {
  const { openSoundBank, offered, downloads } = openBank('/usr/share/bank.sf3')
  expect(await openSoundBank()).toBe('/files/1')
  expect(offered).toEqual(['/usr/share/bank.sf3'])
  expect(downloads).toEqual([])
})

test("without it the maker's is downloaded once, at the next opening if the first has failed", async () => {
  const { openSoundBank, needs, offered, downloads } = openBank()
  await expect(openSoundBank()).rejects.toThrow('fetch failed')

  // The failed opening never got as far as `offer`, so this address is still number 1.
  expect(await openSoundBank()).toBe('/files/1')
  // A new bank has no remembered promise. It finds the flag in the store and the file in the
  // folder, so it offers again without a third download.
  await createSoundBank(needs).openSoundBank()
  expect(offered).toEqual(Array(2).fill(needs.files.support.locate('soundfonts/FluidR3Mono_GM2.SF2')))
  expect(downloads).toHaveLength(2)
})
