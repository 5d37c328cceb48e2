/*
 * Offers printing to the shell: a tool for the open song, two for a setlist, and a keyboard
 * command. They all open dialogs or start printing through the one printing object made here,
 * which is also handed on with its context.
 */
import { computed } from '@preact/signals-core'
import BookOpen from 'lucide-react/icons/book-open'
import Printer from 'lucide-react/icons/printer'
import { type PageFeature, part } from '../../shell/page/pageFeature.ts'
import { songHasContent } from '../../song/model/songHasContent.ts'
import { createPrinting, type Needs } from './createPrinting.tsx'
import { PrintingContext } from './usePrinting.ts'

/**
 * Shared by the song tool and the command, so that both name the same keys.
 */
const printKey = { key: 'p', control: true }

/** Songs on paper. */
export function createPrintFeature(needs: Needs) {
  const printing = createPrinting(needs)
  // Both the tool and the command run this, and neither waits for the dialog to close.
  const openSongPrintDialog = () => void printing.openSongPrintDialog()
  return {
    printing,
    parts: [part(PrintingContext, printing)],
    songTools: [
      {
        icon: Printer,
        label: (t) => t('Print…'),
        shortcut: printKey,
        isOffered: computed(() => songHasContent(needs.songScreen.openSong.value)),
        run: openSongPrintDialog,
      },
    ],
    setlistTools: [
      {
        icon: BookOpen,
        label: (t) => t('Export as songbook'),
        run: (setlist) => void printing.openBookPrintDialog(setlist),
      },
      {
        icon: Printer,
        label: (t) => t('Print Setlist'),
        run: (setlist) => void printing.openRunSheetDialog(setlist),
      },
    ],
    commands: [{ name: 'print', keys: [printKey], run: openSongPrintDialog }],
  } satisfies PageFeature & Record<string, unknown>
}
