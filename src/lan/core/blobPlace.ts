import type { Files } from '../../platform/files.ts'

/** A file among the app's own. */
export interface BlobPlace {
  readonly root: keyof Files
  readonly path: string
}
