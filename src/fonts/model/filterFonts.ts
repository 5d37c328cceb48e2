/*
 * Narrows a list of fonts by category and by part of the family name, keeping their order and
 * their full type.
 */
import type { FontCatalogueEntry } from './fontCatalogue.ts'

interface FontFilter {
  readonly query: string
  /** Undefined for all. */
  readonly category: FontCatalogueEntry['category'] | undefined
}

export function filterFonts<Font extends FontCatalogueEntry>(
  fonts: readonly Font[],
  { query, category }: FontFilter,
): readonly Font[] {
  // A blank query becomes empty, which every name includes.
  const wanted = query.trim().toLowerCase()
  return fonts.filter(
    (font) =>
      (category === undefined || font.category === category) && font.family.toLowerCase().includes(wanted),
  )
}
