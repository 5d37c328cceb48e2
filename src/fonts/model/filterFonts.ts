import type { CatalogueFont } from './fontCatalogue.ts'

interface FontFilter {
  readonly query: string
  /** Undefined for all. */
  readonly category: CatalogueFont['category'] | undefined
}

export function filterFonts<Font extends CatalogueFont>(
  fonts: readonly Font[],
  { query, category }: FontFilter,
): readonly Font[] {
  const wanted = query.trim().toLowerCase()
  return fonts.filter(
    (font) =>
      (category === undefined || font.category === category) && font.family.toLowerCase().includes(wanted),
  )
}
