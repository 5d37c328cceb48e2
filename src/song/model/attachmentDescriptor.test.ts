/*
 * Checks that attachment descriptors survive a trip from JSON text to record and back, and that
 * paths and ids are confined to their folder. The helpers chain parsing, copying with changes and
 * writing, so a test sees what would be stored after an edit.
 */
import { expect, test } from 'vitest'
import {
  attachmentDescriptorToJsonText,
  copyAttachmentInfoWith,
  parseAttachmentDescriptor,
} from './attachmentDescriptor.ts'
import { remoteAttachmentObjectPath, safeAttachmentPath, songAttachmentFolder } from './attachmentPath.ts'
import { parseEncryptedBlobRef } from './encryptedBlobRef.ts'

const file = {
  mime: 'application/pdf',
  originalName: 'Sheet.pdf',
  sha256: 'ab',
  bytes: 9,
  localRelativePath: 'song_attachments/s1/original.pdf',
  previewKind: 'pdf',
}
const remote = {
  bucket: 'song-attachments',
  object: 'a/s1/original.bin',
  encSha256: 'cd',
  encBytes: 37,
  uploadedAt: 'T',
}
const parse = (json: object) => parseAttachmentDescriptor(JSON.stringify(json))!
const rewritten = (json: object, changes: Parameters<typeof copyAttachmentInfoWith>[1] = {}) =>
  JSON.parse(attachmentDescriptorToJsonText(copyAttachmentInfoWith(parse(json), changes)))

test('a descriptor is written as it was read, in its fixed form', () => {
  // Compared as text because toEqual ignores the order of keys: the missing v becomes 1 and the
  // unknown field moves behind the known ones.
  expect(attachmentDescriptorToJsonText(parse({ newer: [1], ...file }))).toBe(
    JSON.stringify({ v: 1, ...file, newer: [1] }),
  )
  const uploaded = { ...file, v: 2, remote: { ...remote, keyFingerprint: 'f', region: 'eu' } }
  expect(rewritten(uploaded)).toEqual(uploaded)
  expect(rewritten({ ...file, localRelativePath: 'song_attachments\\s1//original.pdf' })).toMatchObject(file)
})

test('without a needed part there is no descriptor', () => {
  for (const text of [null, '', 'null', '[]', '{}']) expect(parseAttachmentDescriptor(text)).toBeNull()
  // The "!" in parse only quiets the type checker; null still comes through here, as bytes must be
  // a number.
  expect(parse({ ...file, bytes: '9' })).toBeNull()
})

test('an unreadable pointer stays until there is a new one or it is cleared', () => {
  const broken = { ...file, remote: { bucket: 'b' } }
  const pointer = parseEncryptedBlobRef(new Map(Object.entries(remote)))
  expect(parse(broken).remote).toBeNull()
  // The pointer reads as null, yet its raw value was kept and is written back.
  expect(rewritten(broken)).toMatchObject(broken)
  expect(rewritten(broken, { remote: pointer, v: 2 })).toMatchObject({ v: 2, remote })
  // An explicit null differs from leaving remote out: it drops the kept value too.
  expect(rewritten(broken, { remote: null })).not.toHaveProperty('remote')
})

test('a path or id from outside stays inside its folder', () => {
  expect(safeAttachmentPath('song_attachments\\s1//original.pdf')).toBe('song_attachments/s1/original.pdf')
  // The first begins in the right folder but fails on "..", and the folder alone names no file.
  for (const path of [
    'song_attachments/../library.db',
    'library.db',
    'song_attachments',
    '/etc/passwd',
    '',
  ]) {
    expect(safeAttachmentPath(path)).toBeNull()
  }
  expect(songAttachmentFolder('s1')).toBe('song_attachments/s1')
  expect(remoteAttachmentObjectPath('a', 's1')).toBe('a/s1/original.bin')
  // Ids are not normalized as paths are, so a separator of either kind refuses them.
  for (const id of ['', '.', '..', 'a/b', '..\\b']) {
    expect(songAttachmentFolder(id)).toBeNull()
    expect(remoteAttachmentObjectPath('a', id)).toBeNull()
  }
})
