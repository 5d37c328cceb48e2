export interface PageSize {
  readonly width: number
  readonly height: number
}

/** Why a sheet cannot be shown; "downloading": its file has to be fetched. */
export type SheetUnavailableKind =
  'missingMetadata' | 'fileNotOnDevice' | 'downloading' | 'downloadFailed' | 'fileUnreadable'

/** What a page learns of a sheet when it opens it. */
export type OpenedSheet =
  | { readonly kind: 'pdf'; readonly pages: readonly PageSize[] }
  | { readonly kind: 'image'; readonly address: string }
  | { readonly kind: 'problem'; readonly problem: SheetUnavailableKind }
