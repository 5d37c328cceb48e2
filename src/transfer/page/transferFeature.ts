/*
 * Puts import, export and setlist files together into the one feature object that the shell takes.
 * The three services are made once here, and the same instances serve the contexts, the tools and
 * the commands, so all of them act on the same state. Whether a song can be exported hangs on one
 * computed signal, which follows the open song. The actions start their work without waiting for
 * its end.
 */
import { computed } from '@preact/signals-core'
import ArrowUpDown from 'lucide-react/icons/arrow-up-down'
import FileOutput from 'lucide-react/icons/file-output'
import type { LibrarySongList } from '../../library/page/createLibrarySongList.ts'
import { SongExportContext } from '../../library/page/useSongExport.ts'
import { SongImportContext } from '../../library/page/useSongImport.ts'
import type { Setlists } from '../../setlists/page/createSetlists.ts'
import { SetlistImportContext } from '../../setlists/page/useSetlistImport.ts'
import { lazyScreen } from '../../shell/page/lazyScreen.tsx'
import { type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import type { SongDrafts } from '../../viewer/page/createSongDrafts.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.ts'
import { createSetlistFiles } from './createSetlistFiles.ts'
import { createSongExport } from './createSongExport.ts'
import { createSongImport } from './createSongImport.tsx'
import { TransferOverlay } from './TransferOverlay.tsx'
import { ImporterContext } from './useImporter.ts'

/**
 * The dynamic import keeps the page out of what is loaded together with this module.
 */
const TransferPage = lazyScreen(async () => (await import('./TransferPage.tsx')).TransferPage)

type Needs = PageNeeds & {
  readonly songScreen: Pick<SongScreen, 'openSong' | 'selectSong'>
  readonly songList: LibrarySongList
  readonly drafts: SongDrafts
  readonly setlists: Setlists
}

/**
 * Shared by the song tool and the command, so that the shortcut shown and the one that works
 * cannot drift apart.
 */
const exportKey = { key: 'e', control: true, shift: true }

/** Songs and setlists from files and folders, and as files again. */
export function createTransferFeature(needs: Needs) {
  const { openSong } = needs.songScreen
  const songImport = createSongImport(needs)
  const songExport = createSongExport(needs)
  const setlistFiles = createSetlistFiles(needs)
  // False without an open song and also for one whose text is empty.
  const hasText = computed(() => Boolean(openSong.value?.chordproText))
  // The `!` relies on `hasText`: with no open song this would throw. Both places that offer it,
  // the song tool and the command, are bound to that signal.
  const exportOpenSong = () => void songExport.exportSongAsChordPro(openSong.peek()!.id)
  return {
    parts: [
      part(ImporterContext, songImport),
      part(SongImportContext, songImport),
      part(SongExportContext, songExport),
      part(SetlistImportContext, setlistFiles),
    ],
    Overlay: TransferOverlay,
    settingsPages: [
      { name: 'transfer', icon: ArrowUpDown, label: (t) => t('Import & export'), Page: TransferPage },
    ],
    songTools: [
      {
        icon: FileOutput,
        label: (t) => t('Export as ChordPro…'),
        shortcut: exportKey,
        isOffered: hasText,
        run: exportOpenSong,
      },
    ],
    setlistTools: [
      {
        icon: FileOutput,
        label: (t) => t('Export setlist'),
        run: (setlist) => void setlistFiles.exportSetlistBundle(setlist.id),
      },
    ],
    commands: [
      {
        name: 'import_songs',
        keys: [{ key: 'o', control: true }],
        run: () => void songImport.startSongImport('file'),
      },
      { name: 'export_chordpro', keys: [exportKey], when: () => hasText.value, run: exportOpenSong },
      {
        name: 'export_chordpro_zip',
        keys: [{ ...exportKey, alt: true }],
        // Needs no open song, hence no `when`, unlike the command above whose keys it extends with
        // Alt.
        run: () => void songExport.exportLibrary(),
      },
    ],
  } satisfies PageFeature
}
