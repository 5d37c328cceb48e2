import { type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.tsx'
import { createPrinting } from './createPrinting.tsx'
import { PrintSongButton } from './PrintSongButton.tsx'
import { PrintingContext } from './usePrinting.ts'

type Needs = PageNeeds & { readonly songScreen: SongScreen }

/** Songs on paper. */
export function createPrintFeature(needs: Needs) {
  const printing = createPrinting(needs)
  return {
    printing,
    parts: [part(PrintingContext, printing)],
    SongTool: PrintSongButton,
    commands: [
      { name: 'print', keys: [{ key: 'p', control: true }], run: () => void printing.openSongPrintDialog() },
    ],
  } satisfies PageFeature & Record<string, unknown>
}
