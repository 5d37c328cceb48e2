import { expect, test } from 'vitest'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { openPreferencesStore } from '../../platform/preferencesStore.ts'
import { createSoundBank } from './soundBank.ts'

const address = 'https://maker.example/bank'
const sha256 = new Uint8Array(
  await crypto.subtle.digest('SHA-256', new TextEncoder().encode('strings')),
).toHex()

function openBank(answers: readonly string[], installed?: string) {
  const { files } = createMemoryPlatform()
  const left = [...answers]
  const store = openPreferencesStore(files.support, () => {})
  const offered: string[] = []
  const open = async () => {
    const answer = left.shift()
    if (answer === undefined) throw new TypeError('fetch failed')
    const body = (async function* () {
      yield new TextEncoder().encode(answer)
    })()
    return { status: answer ? 200 : 404, address, header: () => null, body, close: () => {} }
  }
  const needs = {
    files,
    store,
    web: { open, get: open as never, put: open as never },
    locateSoundBank: () => installed,
    transfers: { offer: ({ location }: { location: string }) => `/files/${offered.push(location)}` },
    published: { address, sha256 },
  }
  return { needs, offered, left, openSoundBank: createSoundBank(needs).openSoundBank }
}

test('the bank of the system is taken, and nothing is downloaded', async () => {
  const { openSoundBank, offered } = openBank([], '/usr/share/bank.sf3')
  expect(await openSoundBank()).toBe('/files/1')
  expect(offered).toEqual(['/usr/share/bank.sf3'])
})

test("without it the maker's is downloaded once; another file than that is refused and leaves nothing", async () => {
  const { openSoundBank, needs, offered, left } = openBank(['', 'drums', 'strings'])
  await expect(openSoundBank()).rejects.toThrow('HTTP 404')
  await expect(openSoundBank()).rejects.toThrow('is another one')
  expect(await needs.files.support.list('soundfonts')).toEqual([])

  expect(await openSoundBank()).toBe('/files/1')
  await createSoundBank(needs).openSoundBank()
  expect(offered).toEqual(Array(2).fill(needs.files.support.locate('soundfonts/FluidR3Mono_GM2.SF2')))
  expect(left).toEqual([])
})
