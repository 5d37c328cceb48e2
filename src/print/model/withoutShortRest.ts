import { isBlank } from './figure.ts'
import type { fillColumns } from './fillColumns.ts'

/** How large gaps and text are, compared to what the musician wants. */
interface Tightness {
  readonly gaps: number
  readonly text: number
}

type Pages = ReturnType<typeof fillColumns>

const asWanted: Tightness = { gaps: 1, text: 1 }

/** The gaps between sections give way first, then the text: nobody sees a twentieth. */
const tighter: readonly Tightness[] = [
  ...[0.8, 0.6, 0.4].map((gaps) => ({ gaps, text: 1 })),
  ...[0.98, 0.965, 0.95].map((text) => ({ gaps: 0.4, text })),
]

const shortRest = 4

/**
 * Nobody turns a page for the last lines of a song: where these would stand on a page of their own, all of it moves
 * together a little, if that is enough. `layOut` returns the pages between those that the musician has begun by hand.
 */
export function withoutShortRest(layOut: (tightness: Tightness) => readonly Pages[]): Pages {
  const wanted = layOut(asWanted)
  const last = wanted.at(-1)!
  const rest = last
    .at(-1)!
    .flat()
    .filter(({ figure }) => !isBlank(figure))
  if (last.length < 2 || rest.length > shortRest) return wanted.flat()
  for (const tightness of tighter) {
    const pages = layOut(tightness)
    if (pages.at(-1)!.length < last.length) return pages.flat()
  }
  return wanted.flat()
}
