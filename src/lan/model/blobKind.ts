/** What devices copy: the recording and the sheet of a song. */
export type BlobKind = 'audio' | 'sheet'
