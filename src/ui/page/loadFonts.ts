/** The faces of the screens. */
const screenFaces = [
  '400 1em "Source Sans 3"',
  '600 1em "Source Sans 3"',
  '700 1em "Source Sans 3"',
  '700 1em Merriweather',
]

/** Those of a song, unless its look names others. */
export const songFaces = ['400 1em "Noto Sans"', '700 1em "Noto Sans"', 'italic 400 1em "Noto Sans"']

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
