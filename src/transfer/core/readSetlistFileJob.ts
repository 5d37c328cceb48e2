import { readSetlistFile, type SharedContent } from '../model/setlistFile.ts'

export const run = (archive: Uint8Array): SharedContent => readSetlistFile(archive)
