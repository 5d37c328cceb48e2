/**
 * Loads the fonts of printed pages, under names of their own: a page shows the very files that it is printed with. Ready
 * when everything can be drawn; a font that does not come is replaced by one of the browser's.
 */
export function createPrintFonts() {
  const loaded = new Map<string, Promise<unknown>>()
  return async (addresses: Readonly<Record<string, string>>): Promise<void> => {
    const faces = Object.entries(addresses).map(([face, address]) => {
      const loading = loaded.get(face) ?? loadFace(face, address)
      loaded.set(face, loading)
      return loading
    })
    await Promise.allSettled(faces)
  }
}

/** As CSS writes it. */
export const printFontFamily = (face: string): string => `"${nameOf(face)}"`

const nameOf = (face: string) => `print ${face}`

async function loadFace(face: string, address: string): Promise<void> {
  const font = new FontFace(nameOf(face), `url(${address})`)
  document.fonts.add(await font.load())
}
