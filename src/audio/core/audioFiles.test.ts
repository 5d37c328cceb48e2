/*
 * Runs createAudioFiles on the memory platform with a made-up web that knows only the addresses a
 * test lists. Each test downloads a link and then looks at the stored files and, where it matters,
 * at the result, the number of requests or the progress left behind.
 */
import { expect, test } from 'vitest'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import type { OpenWebAnswer } from '../../platform/web.ts'
import { createAudioFiles } from './audioFiles.ts'

/**
 * Header names must be written in lower case, because they are looked up exactly as the code asks
 * for them.
 */
type Answer = {
  readonly status?: number
  readonly headers?: Readonly<Record<string, string>>
  readonly body?: readonly (string | number)[]
}

/** A number in a body stands for so many bytes. */
function openFiles(answers: Readonly<Record<string, Answer>>) {
  const { clock, files, player } = createMemoryPlatform()
  const asked: string[] = []
  const open = async (address: string): Promise<OpenWebAnswer> => {
    asked.push(address)
    const answer = answers[address]
    // An address without an answer fails like a broken connection, which downloadAudio reports as
    // 'network'. A wrongly built address therefore shows up as a failed download.
    if (!answer) throw new TypeError('fetch failed')
    const { status = 200, headers = {}, body = [] } = answer
    async function* read() {
      for (const part of body)
        yield typeof part === 'string' ? new TextEncoder().encode(part) : new Uint8Array(part)
    }
    return { status, address, header: (name) => headers[name] ?? null, body: read(), close: () => {} }
  }
  const silent = () => {}
  const audio = createAudioFiles({
    clock,
    files,
    player,
    web: { open },
    log: { logEvent: silent, logBasic: silent },
    transfers: { takeFile: () => 'incoming/1' },
    findRecording: async (_, identifier) => identifier,
  })
  const stored = async () =>
    (await files.support.list('', { deep: true }))
      .filter(({ kind }) => kind === 'file')
      .map(({ path }) => path)
  return { ...audio, support: files.support, stored, asked }
}

const mp3 = { 'content-type': 'audio/mpeg' }

test('a link that was shared on a drive becomes a file of the song', async () => {
  const { downloadAudioLink, stored, asked } = openFiles({
    'https://www.dropbox.com/s/abc/My%20Song.mp3?dl=1': { headers: mp3, body: ['la', 'la'] },
  })
  // The spaces around the link must be ignored, and dl=0 must become dl=1 to reach the one address
  // that is answered.
  const link = ' https://www.dropbox.com/s/abc/My%20Song.mp3?dl=0 '
  expect(await downloadAudioLink('s/1', link)).toMatchObject({ label: '20260101-000000-my_song.mp3' })
  // The same song, name and time give the same path again, so the second copy gets -1 before its
  // extension.
  expect(await downloadAudioLink('s/1', link)).toMatchObject({ label: '20260101-000000-my_song-1.mp3' })
  expect(await stored()).toEqual([
    'audio_imports/s_1/20260101-000000-my_song.mp3',
    'audio_imports/s_1/20260101-000000-my_song-1.mp3',
  ])
  expect(asked).toHaveLength(2)
})

test('the page that warns of large files is agreed to', async () => {
  const download = 'https://drive.usercontent.google.com/download?id=abc&export=download'
  const { downloadAudioLink, stored } = openFiles({
    [`${download}&confirm=t`]: {
      headers: { 'content-type': 'text/html; charset=utf-8' },
      body: ['<input name="confirm" value="yes"><input name="uuid" value="7">'],
    },
    [`${download}&confirm=yes&uuid=7`]: {
      headers: { 'content-disposition': `attachment; filename*=UTF-8''L%C3%A4rm.WAV` },
      body: ['la'],
    },
  })
  // The first answer is a page whose form fields, confirm=yes and uuid=7, make up the second
  // address. There the name in the header, Lärm.WAV once decoded, is used and stored as l_rm.wav.
  await downloadAudioLink('s1', 'https://drive.google.com/file/d/abc/view?usp=sharing')
  expect(await stored()).toEqual(['audio_imports/s1/20260101-000000-l_rm.wav'])
})

const signIn = 'https://accounts.google.com/signin'

// Without an answer the request fails or is never made. The two tooLarge cases stop at different
// places: the first is refused for its content-length before the body is read, the second states
// no length and is caught while reading, at 104857600 + 2 = 104857602 bytes.
test.each<[reason: string, link: string, answer?: Answer]>([
  ['invalidUrl', 'ftp://site.example/a.mp3'],
  ['invalidUrl', 'a song'],
  ['network', 'https://site.example/a.mp3'],
  ['httpError', 'https://site.example/a.mp3', { status: 404, headers: mp3 }],
  ['notDirectAudio', 'https://site.example/a.mp3', { headers: { 'content-type': 'text/html' } }],
  ['notDirectAudio', 'https://site.example/a', { headers: { 'content-type': 'application/octet-stream' } }],
  ['tooLarge', 'https://site.example/a.mp3', { headers: { ...mp3, 'content-length': '104857601' } }],
  ['tooLarge', 'https://site.example/a.mp3', { headers: mp3, body: [104_857_600, 'la'] }],
  ['requiresSignIn', 'https://drive.google.com/open?id=1', { status: 302, headers: { location: signIn } }],
])('%s: %s', async (error, link, answer) => {
  const target = link.includes('drive')
    ? 'https://drive.usercontent.google.com/download?id=1&export=download&confirm=t'
    : link
  const { downloadAudioLink, downloadProgress, stored } = openFiles(answer ? { [target]: answer } : {})
  expect(await downloadAudioLink('s1', link)).toEqual({ error })
  // Even a download that breaks off halfway may leave neither a file nor a progress behind.
  expect([await stored(), downloadProgress.value]).toEqual([[], null])
})
