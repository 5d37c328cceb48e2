import type { Folder } from './files.ts'

/** Where the maker's web site is, as this app was set up. */
export interface Site {
  /** As "https://versaloom.example"; without one `folder` is read in its place. */
  readonly address?: string
  /** All that the site serves, as it came with the app. */
  readonly folder: Pick<Folder, 'read'>
}
