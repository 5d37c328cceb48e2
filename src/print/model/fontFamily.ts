import type { FaceStyle } from './typesetter.ts'

/** In this order in settings, lists and stored records. */
export const fontStyles = ['regular', 'bold', 'italic', 'boldItalic'] as const
export type FontStyle = (typeof fontStyles)[number]

/** A family of fonts and where its files are. */
export interface FontFamily {
  readonly name: string
  readonly isMonospace: boolean
  /** Absolute paths. */
  readonly files: Readonly<{ regular: string } & Partial<Record<FontStyle, string>>>
}

/** The style to take for one that a family may lack: bold counts for more than slanted. */
export function availableStyle(
  { files }: Pick<FontFamily, 'files'>,
  { bold, italic }: Pick<FaceStyle, 'bold' | 'italic'>,
): FontStyle {
  const wished: FontStyle[] = bold ? (italic ? ['boldItalic', 'bold'] : ['bold']) : italic ? ['italic'] : []
  return wished.find((style) => files[style]) ?? 'regular'
}
