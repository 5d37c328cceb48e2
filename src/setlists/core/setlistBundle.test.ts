/*
 * Builds a library in memory with one setlist of six entries, and compares the bundle made from it
 * with the payload and files expected. The entries cover a text song, a sheet used twice, a
 * trashed song, an id without a song and a sheet whose path leaves its folder. A single shared
 * song and an unknown setlist follow on the same data.
 */
import { signal } from '@preact/signals-core'
import { expect, onTestFinished, test } from 'vitest'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { insertRow } from '../../db/core/writeRows.ts'
import { setlistSongs } from '../../db/model/tables/setlistSongs.ts'
import { setlists } from '../../db/model/tables/setlists.ts'
import { songs } from '../../db/model/tables/songs.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { buildSetlistBundle, buildSongSharePayload } from './setlistBundle.ts'

test('a setlist travels with its songs and sheets; what is missing here stays behind', async () => {
  const platform = createMemoryPlatform()
  const { db, close } = openTestLibrary(platform)
  onTestFinished(close)
  const needs = { db, files: platform.files, signedInUserId: signal('me') }
  const { support } = platform.files
  // Hash and size differ from those of the stored file, whose content 'score' has 5 bytes. The
  // expected attachment has the measured values, so copying these would fail.
  const described = {
    mime: 'application/pdf',
    originalName: 'Score.pdf',
    sha256: 'old',
    bytes: 1,
    previewKind: 'pdf',
  }
  const sheet = (localRelativePath: string) => JSON.stringify({ ...described, localRelativePath })
  await support.write('song_attachments/score/original.pdf', 'score')
  // The path of the song 'hostile' climbs to this file. Its content must not turn up among the
  // files.
  await support.write('secret', 'key')
  // Months count from 0, so 11 is December. Noon is local time and the expected date has no
  // offset, so the result is the same in every time zone.
  const noon = new Date(2026, 11, 31, 12).getTime() / 1000
  insertRow(db, setlists, { id: 'gig', title: 'New Year', eventDate: noon, bandId: 'band' })
  insertRow(db, songs, { id: 'text', title: 'Text', chordproText: '[C]La', songKey: 'C', ownerId: 'me' })
  insertRow(db, songs, {
    id: 'score',
    title: 'Score',
    songContentKind: 'sheet',
    attachmentJson: sheet('song_attachments/score/original.pdf'),
  })
  insertRow(db, songs, {
    id: 'hostile',
    title: 'Hostile',
    songContentKind: 'sheet',
    attachmentJson: sheet('song_attachments/../secret'),
  })
  insertRow(db, songs, { id: 'trashed', title: 'Trashed', deletedAt: 1 })
  // Position 0 gives null steps, so the first entry is expected without transposeSteps.
  for (const [position, songId] of ['text', 'trashed', 'score', 'gone', 'score', 'hostile'].entries())
    insertRow(db, setlistSongs, {
      id: `${position}`,
      setlistId: 'gig',
      songId,
      position,
      transposeSteps: position || null,
    })

  const { payload, files } = (await buildSetlistBundle(needs, 'gig'))!
  const score = { title: 'Score', artist: '', transposeSteps: 0, contentKind: 'sheet' }
  const attachment = (storageIndex: number) => ({
    mime: 'application/pdf',
    originalName: 'Score.pdf',
    sha256: files[0]!.sha256,
    bytes: 5,
    previewKind: 'pdf',
    storageIndex,
  })
  // Going through JSON drops undefined keys, as sending would. Positions 1 and 3 stay out, and the
  // others keep their numbers.
  expect(JSON.parse(JSON.stringify(payload))).toEqual({
    version: 1,
    kind: 'setlist',
    setlist: {
      title: 'New Year',
      eventDate: '2026-12-31T12:00:00.000',
      entries: [
        {
          position: 0,
          song: {
            title: 'Text',
            artist: '',
            key: 'C',
            transposeSteps: 0,
            contentKind: 'chordpro',
            chordproText: '[C]La',
          },
        },
        { position: 2, transposeSteps: 2, song: { ...score, attachment: attachment(0) } },
        { position: 4, transposeSteps: 4, song: { ...score, attachment: attachment(1) } },
        { position: 5, transposeSteps: 5, song: { ...score, title: 'Hostile' } },
      ],
    },
  })
  // The sheet that stands twice is packed twice, under places 0 and 1.
  expect(files.map(({ content }) => new TextDecoder().decode(content))).toEqual(['score', 'score'])

  // Each bundle counts its files from 0 again.
  const alone = await buildSongSharePayload(needs, 'score')
  expect(alone?.payload).toMatchObject({
    kind: 'song',
    song: { title: 'Score', attachment: { storageIndex: 0 } },
  })
  expect(await buildSetlistBundle(needs, 'none')).toBeUndefined()
})
