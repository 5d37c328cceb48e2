import { createPart } from '../../bridge/page/createPart.ts'

/** The list of setlists offers to add one from a file; the feature that provides this part knows how. */
interface SetlistImporter {
  /** Call it while a press is handled: only then does a browser open its file dialog. */
  importSetlist(): void
}

export const [SetlistImportContext, useSetlistImport] = createPart<SetlistImporter>('setlist import')
