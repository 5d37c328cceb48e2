export interface PackedFile {
  /** Its path on the site, below the others. */
  readonly file: string
  readonly sha256?: string
  readonly bytes?: number
}

/** What there is to download for the help pages. */
export interface HelpPacks {
  readonly contentVersion: string
  /** By language. */
  readonly manuals: Readonly<Record<string, PackedFile>>
  /** "base" holds the English pictures, the others are named by their language. */
  readonly imagePacks: Readonly<Record<string, PackedFile>>
}

export function parseHelpPacks(text: string): HelpPacks {
  const { schemaVersion, contentVersion = '', manuals = {}, imagePacks = {} } = JSON.parse(text)
  if (!Number.isInteger(schemaVersion) || schemaVersion > 1)
    throw new Error(`help manifest unsupported schemaVersion: ${schemaVersion}`)
  return { contentVersion, manuals, imagePacks }
}
