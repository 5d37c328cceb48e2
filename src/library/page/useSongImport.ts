import { createPart } from '../../bridge/page/createPart.ts'

export type ImportSource = 'file' | 'folder' | 'web' | 'text'

/** The list of songs offers to import some; how that is done belongs to the feature that provides this part. */
interface SongImporter {
  /** Call it while a press is handled: only then does a browser open its file dialog. */
  startSongImport(source: ImportSource): void
}

export const [SongImportContext, useSongImport] = createPart<SongImporter>('song import')
