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
  { bold, italic }: { readonly bold: boolean; readonly italic: boolean },
): FontStyle {
  const wished: FontStyle[] = bold ? (italic ? ['boldItalic', 'bold'] : ['bold']) : italic ? ['italic'] : []
  return wished.find((style) => files[style]) ?? 'regular'
}

/** A family as pages choose it and draw with it. */
export interface FontChoice {
  readonly name: string
  readonly isMonospace: boolean
  /** Where to fetch the files. A style without one is drawn in the nearest that there is. */
  readonly faces: Readonly<Partial<Record<FontStyle, string>>>
}
