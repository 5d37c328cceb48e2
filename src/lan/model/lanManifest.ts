import { blobKind } from './blobKind.ts'
import { integer, listOf, optional, sha256Text, strictRecord, text } from './strictRecord.ts'

/** Devices that speak another one leave each other alone. */
export const lanProtocolVersion = 3

const readDescriptor = strictRecord({
  songId: text,
  kind: blobKind,
  hash: sha256Text,
  filename: text,
  /** In bytes. */
  size: integer,
  mimeType: optional(text),
  durationMs: optional(integer),
})

/** One file that a device offers. */
export type LanBlobDescriptor = ReturnType<typeof readDescriptor>

const readManifest = strictRecord({
  version: (value) => integer(value ?? lanProtocolVersion),
  userId: text,
  blobs: listOf(readDescriptor),
})

/** What a device tells to the others of its account. */
export type LanManifest = ReturnType<typeof readManifest>

/** Throws when any part of it cannot be read. */
export const parseLanManifest = (text: string): LanManifest => readManifest(JSON.parse(text))
