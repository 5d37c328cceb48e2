/*
 * Describes the entries of the font catalogue; the type of a category follows from the array, so
 * the two cannot drift apart.
 */
import type { FontStyle } from './fontFamily.ts'

export const fontCategories = ['sans serif', 'serif', 'display', 'handwriting', 'monospace'] as const

/** A family that can be downloaded. */
export interface FontCatalogueEntry {
  readonly family: string
  readonly category: (typeof fontCategories)[number]
  readonly variants: readonly FontStyle[]
}
