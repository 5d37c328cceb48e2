import { type JsonObject, jsonNumber } from '../../state/model/json.ts'
import { integerField, optionalTextField, textField } from '../../state/model/jsonFields.ts'
import { defineJsonRecord } from '../../state/model/jsonRecord.ts'

const form = defineJsonRecord({
  bucket: textField(''),
  object: textField(''),
  /** Digest and size of the stored, encrypted bytes. */
  encSha256: textField(''),
  encBytes: integerField(0),
  /** ISO 8601 in UTC, with milliseconds. */
  uploadedAt: textField(''),
  /** The key that opens the copy. */
  keyFingerprint: optionalTextField,
})

/** Points to the encrypted copy of a file in the cloud. */
export type EncryptedBlobRef = ReturnType<typeof form.read>

export const encryptedBlobRefToJson = form.write

/** Null when a part is missing without which the copy cannot be found or checked. */
export function parseEncryptedBlobRef(source: JsonObject): EncryptedBlobRef | null {
  const texts = ['bucket', 'object', 'encSha256', 'uploadedAt']
  const complete =
    texts.every((key) => typeof source.get(key) === 'string') && jsonNumber(source.get('encBytes')) !== null
  return complete ? form.read(source) : null
}

export const createEncryptedBlobRef = (
  values: Omit<EncryptedBlobRef, 'extraJsonKeys' | 'preservedJsonFields'>,
): EncryptedBlobRef => form.copy(form.read(new Map()), values)
