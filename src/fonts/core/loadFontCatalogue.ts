import type { FontCatalogueEntry } from '../model/fontCatalogue.ts'

/** What the web-font service has, by name: the list that the npm package google-font-metadata 6.0.8 carries. */
export const loadFontCatalogue = async (): Promise<readonly FontCatalogueEntry[]> =>
  (await import('./fontCatalogue.json', { with: { type: 'json' } })).default as readonly FontCatalogueEntry[]
