/** The faces of the screens. */
const screenFaces = [
  '400 1em "Source Sans 3"',
  '600 1em "Source Sans 3"',
  '700 1em "Source Sans 3"',
  '700 1em Merriweather',
]

/** Those in which songs and other texts of a musician are set. */
export const textFaces = (family: string): readonly string[] =>
  ['400', '700', 'italic 400'].map((face) => `${face} 1em "${family}"`)

/**
 * Ready when the faces are. The files lie beside the app, so this takes a moment only; waiting for it keeps text from
 * changing its shape and lets text be measured from the first frame on.
 */
export async function loadFonts(faces: readonly string[] = screenFaces): Promise<void> {
  // A missing file is no reason to show no app.
  await Promise.allSettled([
    ...faces.map((face) => document.fonts.load(face)),
    document.fonts.load('1em Accidentals', '♯'),
  ])
}
