import { encodeJson, isJsonObject, jsonNumber } from '../../state/model/json.ts'
import { integerField, textField } from '../../state/model/jsonFields.ts'
import { defineJsonRecord, type JsonField } from '../../state/model/jsonRecord.ts'
import { keepUnreadJsonValue, readLenientTyped } from '../../state/model/lenientJsonReader.ts'
import { parseJson } from '../../state/model/parseJson.ts'
import { normalizeAttachmentPath } from './attachmentPath.ts'
import { type EncryptedBlobRef, encryptedBlobRefToJson, parseEncryptedBlobRef } from './encryptedBlobRef.ts'

const remoteField: JsonField<EncryptedBlobRef | null> = {
  read: (reader, key) => {
    const source = readLenientTyped(reader, key, 'object')
    const remote = source && parseEncryptedBlobRef(source)
    if (source && !remote) keepUnreadJsonValue(reader, key)
    return remote
  },
  write: (remote) => (remote ? encryptedBlobRefToJson(remote) : undefined),
}

const form = defineJsonRecord({
  v: integerField(1),
  mime: textField(''),
  originalName: textField(''),
  /** Digest and size of the file on this device. */
  sha256: textField(''),
  bytes: integerField(0),
  /** As stored. Only `safeAttachmentPath` of it may be opened. */
  localRelativePath: { ...textField(''), write: normalizeAttachmentPath },
  /** How the file is shown: "pdf" or "image". */
  previewKind: textField(''),
  remote: remoteField,
})

/** The sheet file of a song that has no ChordPro text. */
export type AttachmentDescriptor = ReturnType<typeof form.read>

/** Null when the text does not describe a file. */
export function parseAttachmentDescriptor(text: string | null): AttachmentDescriptor | null {
  const source = text ? parseJson(text) : undefined
  if (!isJsonObject(source)) return null
  const texts = ['mime', 'originalName', 'sha256', 'localRelativePath', 'previewKind']
  const complete =
    texts.every((key) => typeof source.get(key) === 'string') && jsonNumber(source.get('bytes')) !== null
  return complete ? form.read(source) : null
}

export function attachmentDescriptorToJsonText(descriptor: AttachmentDescriptor): string {
  return encodeJson(form.write(descriptor))
}

/** Null clears the pointer to the cloud's copy. */
export function copyAttachmentInfoWith(
  descriptor: AttachmentDescriptor,
  changes: Partial<Pick<AttachmentDescriptor, 'v' | 'remote' | 'preservedJsonFields'>>,
): AttachmentDescriptor {
  return form.copy(descriptor, changes)
}
