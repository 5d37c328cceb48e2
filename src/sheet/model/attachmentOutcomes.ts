export type AttachmentUploadOutcome =
  | 'uploaded'
  | 'alreadyUpToDate'
  /** The server does not know the song yet, or knows another file of it: a later run settles it. */
  | 'skipped'
  | 'tooLarge'
  | 'noLocalFile'

export type AttachmentDownloadOutcome =
  | 'downloaded'
  | 'skipped'
  | 'failed'
  | 'notFoundOnServer'
  /** What lies there is another file than the song names. */
  | 'stalePointer'
  | 'wrongKey'
  | 'noCryptoKey'

/** What a screen makes of an attempt to fetch a sheet. */
export type SheetDownloadPresentation = 'render' | 'notOnDevice' | 'transportFailure'

export const sheetDownloadPresentationFor = (
  outcome: AttachmentDownloadOutcome,
): SheetDownloadPresentation =>
  outcome === 'downloaded'
    ? 'render'
    : outcome === 'failed' || outcome === 'wrongKey'
      ? 'transportFailure'
      : 'notOnDevice'
