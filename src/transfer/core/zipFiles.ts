import { strToU8, zipSync } from 'fflate'

export interface ZipFilesJob {
  readonly files: readonly { readonly name: string; readonly content: string | Uint8Array }[]
  /** Milliseconds since 1970. */
  readonly modified: number
}

/** For archives that fit into memory. A library with all its files goes through `platform.archives`. */
export const run = ({ files, modified }: ZipFilesJob): Uint8Array =>
  zipSync(
    Object.fromEntries(
      files.map(({ name, content }) => [name, typeof content === 'string' ? strToU8(content) : content]),
    ),
    { mtime: modified, os: 3, attrs: 0o644 << 16, level: 3 },
  )
