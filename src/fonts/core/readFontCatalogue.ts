import type { CatalogueFont } from '../model/fontCatalogue.ts'

/** What the web-font service has, by name: the list that the npm package google-font-metadata 6.0.8 carries. */
export const readFontCatalogue = async (): Promise<readonly CatalogueFont[]> =>
  (await import('./fontCatalogue.json', { with: { type: 'json' } })).default as readonly CatalogueFont[]
