import { createPart } from '../../bridge/page/createPart.ts'

/** The list of setlists offers to add one from a file; the feature that provides this part knows how. */
interface SetlistImporter {
  /** Without a file the browser asks for one: call it while a press is handled, or its dialog does not open. */
  runSetlistBundleImport(file?: File): void
}

export const [SetlistImportContext, useSetlistImport] = createPart<SetlistImporter>('setlist import')
