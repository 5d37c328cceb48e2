/*
 * Builds the dialog that exports a setlist as a songbook: the document goes to the surrounding
 * print dialog, the controls stand beside it as its children. `book` is the shared state; its
 * layout and picked entry are read here and in the panels, and changes go back through its
 * methods. Picking a song in the list sets the picked entry, which the print dialog receives as
 * `wanted`, and opens the options of that song. The panels switch between those, the options of
 * the whole book and a picker for adding songs.
 */
import BookOpen from 'lucide-react/icons/book-open'
import ListPlus from 'lucide-react/icons/list-plus'
import Music from 'lucide-react/icons/music'
import { useCallback, useMemo, useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SetlistRow } from '../../setlists/model/setlistRow.ts'
import { SongPicker } from '../../setlists/page/SongPicker.tsx'
import { useSetlists } from '../../setlists/page/useSetlists.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import { SegmentedChoice } from '../../ui/page/SegmentedChoice.tsx'
import { type BookLayoutPrefs, chosenLayoutName, setBookLayoutPreset } from '../model/bookLayoutPrefs.ts'
import { samePrintOptions } from '../model/printExportOptions.ts'
import { BookEntryList } from './BookEntryList.tsx'
import { BookOptions } from './BookOptions.tsx'
import css from './BookPrintDialog.module.css'
import { BookResetMenu } from './BookResetMenu.tsx'
import { BookSongOptions } from './BookSongOptions.tsx'
import type { Book } from './createBook.ts'
import type { PrintedSetlist } from './createPrinting.tsx'
import { PaperOptions } from './PaperOptions.tsx'
import { PrintLayoutPicker } from './PrintLayoutPicker.tsx'
import { SetlistPrintDialog } from './SetlistPrintDialog.tsx'
import { SongPrintOptions } from './SongPrintOptions.tsx'
import { usePrinting } from './usePrinting.ts'

/** Makes a setlist into a book with cover, contents and index. */
export function BookPrintDialog({ book, setlist }: { book: Book; setlist: PrintedSetlist }) {
  const t = useMessages()
  const { bookDocument } = usePrinting()
  const { currentSetlist } = useSetlists()
  const layout = useValue(book.layout)
  const picked = useValue(book.pickedEntryId)
  // The document is made from `setlist`, while the panels need the row of the current setlist.
  // Without that row the dialog still opens, but has no panels.
  const row = useValue(currentSetlist)
  // Kept between renders, so that picking another song does not make the document anew.
  const document = useMemo(() => bookDocument(setlist, book), [bookDocument, setlist, book])
  // Nothing is drawn until the layout has a value. The test has to follow the hooks, since React
  // needs the same ones on every render.
  if (!layout) return undefined
  return (
    <SetlistPrintDialog
      title={t('Export as songbook')}
      document={document}
      wanted={picked}
      tools={
        <>
          <PaperOptions options={layout.book} onChange={book.changeOptions} />
          {layout.perSong.size > 0 && <BookResetMenu book={book} layout={layout} />}
        </>
      }
    >
      {row && <Panels book={book} layout={layout} setlist={row} />}
    </SetlistPrintDialog>
  )
}

type PanelsProps = { book: Book; layout: BookLayoutPrefs; setlist: SetlistRow }

function Panels({ book, layout, setlist }: PanelsProps) {
  const t = useMessages()
  const list = useValue(useSetlists().entries)
  // Trashed and missing songs are dropped, so the indices in the list count only the songs that
  // are there. A list without a value yet counts as empty.
  const entries = useMemo(() => list?.filter(({ songState }) => songState === 'there') ?? [], [list])
  const picked = useValue(book.pickedEntryId)
  const [isOfSong, setOfSong] = useState(false)
  const [isAdding, setAdding] = useState(false)
  // Runs when a row gets the focus as well as when it is pressed, so moving through the list is
  // enough to switch to the options of the song.
  const pick = useCallback(
    (id: string) => {
      book.pickedEntryId.value = id
      setOfSong(true)
    },
    [book],
  )
  // Falls back to the first song if nothing is picked or the picked entry is no longer listed:
  // with c picked and then removed from a, b, c, the options of a are shown. It is undefined only
  // for an empty list.
  const current = entries.find(({ id }) => id === picked) ?? entries[0]
  // The picker replaces all panels. The list is unmounted with them, so its ticks are gone
  // afterwards, while `isOfSong` lives here and survives.
  if (isAdding) {
    return (
      <div className={css.picker}>
        <SongPicker setlist={setlist} onDone={() => setAdding(false)} />
      </div>
    )
  }
  // Without a current song only the button for adding songs, if editing is allowed, and the
  // options of the whole book remain. The `key` gives each entry a fresh `BookSongOptions`, so
  // that text typed for one song never turns up under the next.
  return (
    <>
      <div className={css.songs}>
        {current && <BookEntryList book={book} setlist={setlist} entries={entries} onPick={pick} />}
        {setlist.mayEdit && (
          <Button icon={ListPlus} onClick={() => setAdding(true)}>
            {t('Add songs')}
          </Button>
        )}
        {current && (
          <SegmentedChoice
            label={t('Options', 'print')}
            value={isOfSong}
            options={[
              { value: false, label: t('Book-wide'), icon: BookOpen },
              { value: true, label: t('This song'), icon: Music },
            ]}
            onChange={setOfSong}
          />
        )}
      </div>
      {isOfSong && current ? (
        <BookSongOptions key={current.id} book={book} layout={layout} entry={current} />
      ) : (
        <WholeBookOptions book={book} layout={layout} />
      )}
    </>
  )
}

/**
 * A chosen preset is applied by a function that gets the present prefs, so it builds on those and
 * not on the `layout` last drawn.
 */
function WholeBookOptions({ book, layout }: { book: Book; layout: BookLayoutPrefs }) {
  const t = useMessages()
  const { printExportOptions } = usePrinting()
  // Compares the options themselves, not how they came about: a change that is taken back by hand
  // brings the default label back.
  const isDefault = samePrintOptions(layout.book, useValue(printExportOptions))
  // `usePreference` is a hook called inside the markup. That works because this spot is reached on
  // every render; it must not move behind a condition.
  return (
    <>
      <PrintLayoutPicker
        kind="setlist"
        options={layout.book}
        label={isDefault ? t('Default songbook layout') : t('Custom')}
        selected={chosenLayoutName(layout)}
        onSelect={(name, options) => void book.changeBook((now) => setBookLayoutPreset(now, name, options))}
      />
      <BookOptions options={layout.book} onChange={book.changeOptions} />
      <SongPrintOptions
        instrument={usePreference('defaultSongInstrument')}
        options={layout.book}
        onChange={book.changeOptions}
      />
    </>
  )
}
