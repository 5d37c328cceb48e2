import { signal } from '@preact/signals-core'

/** What the musician wants to import from; the import overlay takes it up. */
export const wantedImport = signal<'files' | 'folder' | undefined>(undefined)

/** Call it while a press is handled: only then does a browser open its file dialog. */
export function startSongImport(source: 'files' | 'folder'): void {
  wantedImport.value = source
}
