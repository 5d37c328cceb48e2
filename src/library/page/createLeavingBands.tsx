import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { BandsOfDeletedSongs } from './LeaveBandsDialog.tsx'

type Needs = Pick<PageNeeds, 'core' | 'dialogs'>

/** Brings the songs back into their bands and setlists. */
export type ReturnToBands = () => Promise<void>

/**
 * Belongs before songs are deleted: those that bands play may go on there. Returns `undefined` when the musician thinks
 * better of it.
 */
export function createLeavingBands({ core, dialogs }: Needs) {
  return async (ids: readonly string[], title?: string): Promise<ReturnToBands | undefined> => {
    const links = await core.bands.findBandLinks(ids)
    if (links.length === 0) return async () => {}
    const { LeaveBandsDialog } = await import('./LeaveBandsDialog.tsx')
    const choice = await dialogs.show<BandsOfDeletedSongs>((answer) => (
      <LeaveBandsDialog
        title={title}
        count={new Set(links.map(({ songId }) => songId)).size}
        bandNames={[...new Set(links.map(({ bandName }) => bandName))].join(', ')}
        onAnswer={answer}
      />
    ))
    if (!choice) return undefined
    const left: Awaited<ReturnType<typeof core.bands.unshareSong>>[] = []
    if (choice === 'remove')
      for (const { bandId, songId } of links) left.push(await core.bands.unshareSong(bandId, songId))
    return async () => {
      for (const song of left) await core.bands.shareSongAgain(song)
    }
  }
}
