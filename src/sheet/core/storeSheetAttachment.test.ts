/*
 * Checks how song sheets are stored, removed and reworked later, on a memory platform and with
 * real PDF bytes. The first two tests go through `storeSheetAttachment` and read the written file
 * back. The third puts files and song rows in place by hand, then runs `flattenStoredSheets` over
 * them twice. Each test opens its own platform, so no file carries over from one to the next.
 * `pdfWithField` supplies the case that matters here: text that lives in a form field and not in
 * the page itself.
 */
import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex } from '@noble/hashes/utils.js'
import { expect, onTestFinished, test } from 'vitest'
import { pdfOfTexts } from '../../../tests/fixtures/pdfOfTexts.ts'
import { readPdfText } from '../../../tests/readPdfText.ts'
import { openTestLibrary } from '../../db/core/openTestLibrary.ts'
import { insertRow } from '../../db/core/writeRows.ts'
import { songs } from '../../db/model/tables/songs.ts'
import { createMemoryPlatform } from '../../platform/memory/platform.ts'
import { nodeJobMachine } from '../../platform/node/jobMachine.ts'
import { parseAttachmentDescriptor } from '../../song/model/attachmentDescriptor.ts'
import { flattenStoredSheets } from './flattenStoredSheets.ts'
import { openPdfium, pdfiumFile } from './pdfium.ts'
import { sha256Hex } from './sha256Hex.ts'
import { removeSheetAttachment, storeSheetAttachment } from './storeSheetAttachment.ts'

const pdf = { mime: 'application/pdf', previewKind: 'pdf' }

test('a sheet lies in the folder of its song, as it came, until it is removed', async () => {
  const platform = createMemoryPlatform()
  const content = pdfOfTexts(['Waltz'])
  // The folder is cut off the name and the ending is put in lower case for the path only:
  // "old/Score.PDF" is described as "Score.PDF" but lies at "original.pdf".
  const text = await storeSheetAttachment(platform, 's1', { ...pdf, content, originalName: 'old/Score.PDF' })
  const localRelativePath = 'song_attachments/s1/original.pdf'
  expect(parseAttachmentDescriptor(text)).toMatchObject({
    ...pdf,
    v: 2,
    originalName: 'Score.PDF',
    localRelativePath,
    remote: null,
    sha256: bytesToHex(sha256(content)),
    bytes: content.length,
  })
  // A PDF without form fields must come back byte for byte, which is why the hash and length above
  // can be taken from the input.
  expect(await platform.files.support.read(localRelativePath)).toEqual(content)

  await removeSheetAttachment(platform, 's1')
  expect(await platform.files.support.list('song_attachments')).toEqual([])
  // An id that would lead out of the attachments folder is refused before anything is written.
  await expect(storeSheetAttachment(platform, '..', { ...pdf, content, originalName: 'a' })).rejects.toThrow()
})

test('what was written into a form is part of the page; a torn file stays as it is', async () => {
  const platform = createMemoryPlatform()
  const store = async (content: Uint8Array) => {
    await storeSheetAttachment(platform, 's1', { ...pdf, content, originalName: 'form.pdf' })
    return (await platform.files.support.read('song_attachments/s1/original.pdf'))!
  }
  const stored = await store(pdfWithField('Capo 3'))
  const pdfium = await openPdfium(nodeJobMachine.readFile(platform.locatePackageFile(pdfiumFile)))
  // The page has no content of its own, so this text can only come from the field.
  expect(readPdfText(pdfium, stored).join()).toContain('Capo 3')

  // Forty bytes hold little more than the header, with no page to open. Storing must keep them and
  // not fail.
  const torn = stored.slice(0, 40)
  expect(await store(torn)).toEqual(torn)
})

test('sheets that an older version has stored are made so once, and go to the other devices again', async () => {
  const platform = createMemoryPlatform()
  const { needs, db, outbox, close } = openTestLibrary(platform)
  onTestFinished(close)
  const add = async (id: string, content: Uint8Array) => {
    const localRelativePath = `song_attachments/${id}/original.pdf`
    await platform.files.support.write(localRelativePath, content)
    // A filled `remote` says that the file was uploaded. The run has to clear it, or the changed
    // file would still be described by the old upload.
    const remote = { bucket: 'b', object: 'o', encSha256: 'e', encBytes: 1, uploadedAt: 'now' }
    const file = { ...pdf, originalName: 'a.pdf', sha256: await sha256Hex(content), bytes: content.length }
    const attachmentJson = JSON.stringify({ ...file, localRelativePath, remote })
    insertRow(db, songs, { id, title: id, songContentKind: 'sheet', attachmentJson, updatedAt: 5 })
  }
  await add('form', pdfWithField('Capo 3'))
  await add('plain', pdfOfTexts(['Waltz']))

  await flattenStoredSheets({ ...needs, ...platform })
  // "plain" has no field, so its song is not written and nothing is queued for it.
  expect(outbox()).toEqual(['update songs form'])
  // The query names no song and takes the first row: "form" comes before "plain" both by insertion
  // and by id.
  const row = db.get<{ json: string; at: number }>(
    'SELECT attachment_json AS json, updated_at AS at FROM songs',
  )!
  const content = (await platform.files.support.read('song_attachments/form/original.pdf'))!
  expect(parseAttachmentDescriptor(row.json)).toMatchObject({
    sha256: await sha256Hex(content),
    bytes: content.length,
    remote: null,
  })
  // Reworking the file leaves the song's own time of change as it was.
  expect(row.at).toBe(5)

  // This one has a field too, so a second full run would queue another update. The outbox staying
  // at one entry shows that the work is not repeated.
  await add('late', pdfWithField('Capo 5'))
  await flattenStoredSheets({ ...needs, ...platform })
  expect(outbox()).toHaveLength(1)
})

/** A page with nothing but a field of a form, which shows a text. */
function pdfWithField(text: string): Uint8Array {
  // The text goes into PDF strings unescaped and its length counts as bytes, so pass plain ASCII
  // without brackets or backslashes.
  const drawing = `BT /F 20 Tf 5 5 Td (${text}) Tj ET`
  const font = '<</Font<</F<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>>>>>'
  // Object 4 is listed twice, as a field of the form and as an annotation of the page. Object 5 is
  // the drawing that makes its value visible.
  const objects = [
    '1 0 obj<</Type/Catalog/Pages 2 0 R/AcroForm<</Fields[4 0 R]>>>>endobj',
    '2 0 obj<</Type/Pages/Kids[3 0 R]/Count 1/MediaBox[0 0 300 400]>>endobj',
    '3 0 obj<</Type/Page/Parent 2 0 R/Annots[4 0 R]>>endobj',
    `4 0 obj<</Type/Annot/Subtype/Widget/FT/Tx/T(f)/V(${text})/Rect[20 300 200 330]/F 4/P 3 0 R/AP<</N 5 0 R>>>>endobj`,
    `5 0 obj<</Type/XObject/Subtype/Form/BBox[0 0 180 30]/Resources${font}/Length ${drawing.length}>>stream\n${drawing}\nendstream endobj`,
  ]
  // There is no cross-reference table, so a reader has to find the objects by scanning the file.
  return new TextEncoder().encode(`%PDF-1.4\n${objects.join('\n')}\ntrailer<</Root 1 0 R>>\n%%EOF`)
}
