import BookOpen from 'lucide-react/icons/book-open'
import Music from 'lucide-react/icons/music'
import RotateCcw from 'lucide-react/icons/rotate-ccw'
import { useMemo, useState } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SetlistEntry } from '../../setlists/model/setlistEntry.ts'
import { usePagePreferences } from '../../state/page/usePreference.ts'
import { CollapsibleSection } from '../../ui/page/CollapsibleSection.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Menu } from '../../ui/page/Menu.tsx'
import { MenuItem } from '../../ui/page/MenuItem.tsx'
import { SegmentedChoice } from '../../ui/page/SegmentedChoice.tsx'
import {
  type BookLayout,
  chosenLayoutName,
  encodeBookLayout,
  songOptionsInBook,
  withBookLayout,
  withBookOptions,
  withoutSongOptions,
  withSongLayout,
  withSongOptions,
} from '../model/bookLayout.ts'
import { copyPrintExportOptions, type PrintOptionChanges, samePrintOptions } from '../model/printOptions.ts'
import { BookEntryList } from './BookEntryList.tsx'
import { BookOptions } from './BookOptions.tsx'
import css from './BookPrintDialog.module.css'
import { BookSongText } from './BookSongText.tsx'
import type { Book } from './createBook.ts'
import type { PrintedSetlist } from './createPrinting.tsx'
import { DocumentPreview } from './DocumentPreview.tsx'
import { LeftOutSongs } from './LeftOutSongs.tsx'
import { PaperOptions } from './PaperOptions.tsx'
import { PrintDialog } from './PrintDialog.tsx'
import { PrintLayoutPicker } from './PrintLayoutPicker.tsx'
import { SongPrintOptions } from './SongPrintOptions.tsx'
import { usePrinting } from './usePrinting.ts'

/** Makes a setlist into a book with cover, contents and index. */
export function BookPrintDialog({ book, setlist }: { book: Book; setlist: PrintedSetlist }) {
  const t = useMessages()
  const { bookDocument } = usePrinting()
  const entries = useValue(useCore().setlists.entries, setlist.id)
  const layout = useValue(book.layout)
  const picked = useValue(book.pickedEntryId)
  const preferences = useValue(usePagePreferences().uiPreferences)
  const encoded = layout && encodeBookLayout(layout)
  // biome-ignore lint/correctness/useExhaustiveDependencies: the core prints what it holds now
  const document = useMemo(
    () => bookDocument(setlist),
    [bookDocument, setlist, entries, encoded, preferences],
  )
  if (!layout || !entries) return undefined

  const there = entries.filter(({ songState }) => songState === 'there')
  const current = there.find(({ id }) => id === picked) ?? there[0]
  const changeBook = (changes: PrintOptionChanges) =>
    book.changeBook((now) => withBookOptions(now, copyPrintExportOptions(now.book, changes)))
  return (
    <PrintDialog
      title={`${t('Print Setlist')} — ${setlist.title}`}
      document={document}
      preview={<DocumentPreview document={document} wanted={picked} />}
      tools={
        <>
          <PaperOptions options={layout.book} onChange={changeBook} />
          {layout.perSong.size > 0 && <ResetMenu book={book} layout={layout} picked={picked} />}
        </>
      }
      options={
        <>
          <LeftOutSongs entries={entries} />
          {current && <BookPanels {...{ book, layout, there, current }} />}
        </>
      }
    />
  )
}

type PanelsProps = {
  book: Book
  layout: BookLayout
  there: readonly SetlistEntry[]
  current: SetlistEntry
}

function BookPanels({ book, layout, there, current }: PanelsProps) {
  const t = useMessages()
  const [isOfSong, setOfSong] = useState(false)
  return (
    <>
      <BookEntryList
        entries={there}
        current={current}
        withOwnLayout={layout.perSong}
        onPick={(id) => {
          book.pickedEntryId.value = id
          setOfSong(true)
        }}
      />
      <SegmentedChoice
        label={t('Options', 'print')}
        value={isOfSong}
        options={[
          { value: false, label: t('Book-wide'), icon: BookOpen },
          { value: true, label: t('This song'), icon: Music },
        ]}
        onChange={setOfSong}
      />
      {isOfSong ? (
        <SongPanel key={current.id} book={book} layout={layout} entry={current} />
      ) : (
        <WholeBookPanel book={book} layout={layout} />
      )}
    </>
  )
}

function WholeBookPanel({ book: { changeBook }, layout }: { book: Book; layout: BookLayout }) {
  const t = useMessages()
  const { printOptions } = usePrinting()
  const isDefault = samePrintOptions(layout.book, useValue(printOptions))
  const change = (changes: PrintOptionChanges) =>
    changeBook((now) => withBookOptions(now, copyPrintExportOptions(now.book, changes)))
  return (
    <>
      <PrintLayoutPicker
        kind="setlist"
        options={layout.book}
        label={isDefault ? t('Default vellario layout') : t('Custom')}
        selected={chosenLayoutName(layout)}
        onSelect={(name, options) => void changeBook((now) => withBookLayout(now, name, options))}
      />
      <BookOptions options={layout.book} onChange={change} />
      <SongPrintOptions options={layout.book} onChange={change} />
    </>
  )
}

type SongPanelProps = { book: Book; layout: BookLayout; entry: SetlistEntry }

function SongPanel({ book: { changeBook }, layout, entry }: SongPanelProps) {
  const t = useMessages()
  const { id, title } = entry
  const options = songOptionsInBook(layout, id)
  return (
    <>
      <h3 className={css.song}>
        <bdi>{title}</bdi>
        {layout.perSong.has(id) && <span className={css.state}>{t('Customised')}</span>}
      </h3>
      <PrintLayoutPicker
        kind="song"
        options={options}
        label={samePrintOptions(options, layout.book) ? t('Book-wide') : t('Custom')}
        selected={chosenLayoutName(layout, id)}
        onSelect={(name, chosen) => void changeBook((now) => withSongLayout(now, id, name, chosen))}
      />
      <SongPrintOptions
        options={options}
        onChange={(changes) =>
          changeBook((now) =>
            withSongOptions(now, id, copyPrintExportOptions(songOptionsInBook(now, id), changes)),
          )
        }
      />
      <CollapsibleSection title={t('Song text')} closedAtFirst>
        <BookSongText songId={entry.songId} />
      </CollapsibleSection>
    </>
  )
}

type ResetProps = { book: Book; layout: BookLayout; picked: string | undefined }

function ResetMenu({ book: { changeBook }, layout, picked }: ResetProps) {
  const t = useMessages()
  const { confirmBookReset } = usePrinting()
  return (
    <Menu trigger={<IconButton icon={RotateCcw} label={t('Reset all per-song customisations')} />}>
      <MenuItem
        disabled={!picked || !layout.perSong.has(picked)}
        onSelect={() => picked && changeBook((now) => withSongOptions(now, picked, null))}
      >
        {t('Reset this song to book defaults')}
      </MenuItem>
      <MenuItem
        onSelect={async () => {
          if (await confirmBookReset()) await changeBook(withoutSongOptions)
        }}
      >
        {t('Reset all per-song customisations')}
      </MenuItem>
    </Menu>
  )
}
