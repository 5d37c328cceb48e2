import type { LibrarySongList } from '../../library/page/createLibrarySongList.ts'
import { SongImportContext } from '../../library/page/useSongImport.ts'
import { type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.tsx'
import { createSongImport } from './createSongImport.tsx'
import { ImportOverlay } from './ImportOverlay.tsx'
import { ImporterContext } from './useImporter.ts'

type Needs = PageNeeds & { readonly songScreen: SongScreen; readonly songList: LibrarySongList }

/** Songs from files and folders. */
export function createTransferFeature(needs: Needs) {
  const songImport = createSongImport(needs)
  return {
    parts: [part(ImporterContext, songImport), part(SongImportContext, songImport)],
    Overlay: ImportOverlay,
    commands: [
      {
        name: 'import_songs',
        keys: [{ key: 'o', control: true }],
        run: () => void songImport.startSongImport('file'),
      },
    ],
  } satisfies PageFeature
}
