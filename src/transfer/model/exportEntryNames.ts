import { sanitizeExportFileName } from './sanitizeExportFileName.ts'

interface Named {
  readonly title: string
  readonly archivedAt: number | null
}

/**
 * The names of songs in an archive, each of them once. Where an archive is unpacked, "Intro" and "intro" may be one
 * name. Archived songs lie in a folder of their own and are counted apart.
 */
export function exportEntryNames(songs: readonly Named[]): string[] {
  const taken = new Set<string>()
  return songs.map(({ title, archivedAt }) => {
    const folder = archivedAt === null ? '' : 'archived/'
    const name = folder + sanitizeExportFileName(title, 'song')
    for (let count = 0; ; count++) {
      const numbered = `${name}${count ? `_${count}` : ''}.pro`
      const known = numbered.normalize('NFC').toLowerCase()
      if (taken.has(known)) continue
      taken.add(known)
      return numbered
    }
  })
}
