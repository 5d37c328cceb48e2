import type { FontFamily, FontStyle } from '../../fonts/model/fontFamily.ts'

export interface PrintFonts {
  readonly families: readonly FontFamily[]
  /** For letters that a family lacks. */
  readonly covering: readonly FontFamily[]
}

/** A face is named by its family and style. Returns where its file is. */
export function locateFace({ families, covering }: PrintFonts, face: string): string {
  const slash = face.lastIndexOf('/')
  const family = [...families, ...covering].find(({ name }) => name === face.slice(0, slash))
  return family!.files[face.slice(slash + 1) as FontStyle]!
}
