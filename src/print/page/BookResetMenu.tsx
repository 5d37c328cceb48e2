/*
 * Draws a menu that drops the options songs have of their own, either for the picked song at once
 * or for all songs after a question. Both ways hand `changeBook` a function that makes the next
 * prefs from the present ones.
 */
import RotateCcw from 'lucide-react/icons/rotate-ccw'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Menu } from '../../ui/page/Menu.tsx'
import { MenuItem } from '../../ui/page/MenuItem.tsx'
import { type BookLayoutPrefs, clearAllPerSongOptions, setPerSongOptions } from '../model/bookLayoutPrefs.ts'
import type { Book } from './createBook.ts'
import { usePrinting } from './usePrinting.ts'

/** Songs with options of their own follow the book again. */
export function BookResetMenu({ book, layout }: { book: Book; layout: BookLayoutPrefs }) {
  const t = useMessages()
  const { confirmBookReset } = usePrinting()
  // May be empty, or name a song that simply follows the book; in both cases there is nothing to
  // reset and the first item is disabled.
  const picked = useValue(book.pickedEntryId)
  return (
    <Menu trigger={<IconButton icon={RotateCcw} label={t('Reset all per-song customisations')} />}>
      <MenuItem
        disabled={!picked || !layout.perSong.has(picked)}
        onSelect={() => picked && book.changeBook((now) => setPerSongOptions(now, picked, null))}
      >
        {t('Reset this song to book defaults')}
      </MenuItem>
      <MenuItem
        onSelect={async () => {
          // Only this item asks first, as it affects every customised song. A refusal leaves the
          // book as it is.
          if (await confirmBookReset()) await book.changeBook(clearAllPerSongOptions)
        }}
      >
        {t('Reset all per-song customisations')}
      </MenuItem>
    </Menu>
  )
}
