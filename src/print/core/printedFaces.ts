import type { PrintedPage } from '../model/figure.ts'

/** The fonts that pages are drawn with. */
export function facesOf(pages: readonly PrintedPage[]): string[] {
  const faces = new Set<string>()
  for (const { marks } of pages) for (const mark of marks) if (mark.kind === 'run') faces.add(mark.face)
  return [...faces]
}
