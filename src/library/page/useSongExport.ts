import { createPart } from '../../bridge/page/createPart.ts'

/** Songs leave the library as ChordPro files; how that is done belongs to the feature that provides this part. */
interface SongExporter {
  exportLibrary(): void
  /** One song becomes a file, several an archive. */
  exportSelectedSongs(ids: readonly string[]): void
}

export const [SongExportContext, useSongExport] = createPart<SongExporter>('song export')
