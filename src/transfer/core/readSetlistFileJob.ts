/*
 * Unpacks a setlist archive into its shared content as a worker job.
 */
import { importSetlistBundle, type SharedContent } from '../model/setlistFile.ts'

export const run = (archive: Uint8Array): SharedContent => importSetlistBundle(archive)
