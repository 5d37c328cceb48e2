/**
 * Ready when the faces of the screens are. The files lie beside the app, so this takes a moment only; waiting for
 * it keeps text from changing its shape and lets text be measured from the first frame on.
 */
export async function loadFonts(): Promise<void> {
  const faces = [
    '400 1em "Source Sans 3"',
    '600 1em "Source Sans 3"',
    '700 1em "Source Sans 3"',
    '700 1em Merriweather',
  ]
  // A missing file is no reason to show no app.
  await Promise.allSettled([
    ...faces.map((face) => document.fonts.load(face)),
    document.fonts.load('1em Accidentals', '♯'),
  ])
}
