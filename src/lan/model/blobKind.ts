/** What devices copy: the recording and the sheet of a song. */
export type BlobKind = 'audio' | 'sheet'

export const blobKind = (value: unknown): BlobKind => (value === 'sheet' ? 'sheet' : 'audio')

/** Names the file of a song, of which each device has one. */
export const blobKey = ({ songId, kind }: { readonly songId: string; readonly kind: BlobKind }): string =>
  `${songId}|${kind}`
