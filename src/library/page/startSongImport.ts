import { signal } from '@preact/signals-core'

export type ImportSource = 'file' | 'folder'

/** What the musician wants to import from; the import overlay takes it up. */
export const wantedImport = signal<ImportSource | undefined>(undefined)

/** Call it while a press is handled: only then does a browser open its file dialog. */
export function startSongImport(source: ImportSource): void {
  wantedImport.value = source
}
