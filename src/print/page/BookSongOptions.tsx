/*
 * Shows the print options and the text of one book entry. The options shown are those in effect
 * for the entry, and changes are stored under its id through `changeBook`. A sheet gets only its
 * title and a note, as there is nothing to set for it.
 */
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SetlistEntry } from '../../setlists/model/setlistEntry.ts'
import { parseSongDisplayStyle } from '../../song/model/parseSongDisplayStyle.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { CollapsibleSection } from '../../ui/page/CollapsibleSection.tsx'
import {
  type BookLayoutPrefs,
  chosenLayoutName,
  effectiveSongPrintOptions,
  setPerSongActiveLayout,
  setPerSongOptions,
} from '../model/bookLayoutPrefs.ts'
import { copyPrintExportOptions, samePrintOptions } from '../model/printExportOptions.ts'
import css from './BookSongOptions.module.css'
import { BookSongText } from './BookSongText.tsx'
import type { Book } from './createBook.ts'
import { PrintLayoutPicker } from './PrintLayoutPicker.tsx'
import { SongPrintOptions } from './SongPrintOptions.tsx'

type Props = { book: Book; layout: BookLayoutPrefs; entry: SetlistEntry }

/** How one song of the book is printed, and its text. */
export function BookSongOptions({ book, layout, entry }: Props) {
  // `id` names the entry and is the key of its options, `songId` names the song and its text. A
  // song that stood in the setlist twice would have two sets of options but one text.
  const { id, songId, title, isSheet } = entry
  const t = useMessages()
  const options = effectiveSongPrintOptions(layout, id)
  // The song may not be there yet, or have no display settings; the instrument then comes from the
  // general preference.
  const displaySettings = useValue(useCore().songs.song, songId)?.displaySettings
  const usualInstrument = usePreference('defaultSongInstrument')
  // This return has to stay below the hooks, because the entry may change between renders.
  if (isSheet) {
    return (
      <>
        <h3 className={css.song}>
          <bdi>{title}</bdi>
        </h3>
        <p className={css.state}>{t('A sheet is printed as it is.')}</p>
      </>
    )
  }
  // The mark and the label answer different questions: a song with stored options that equal those
  // of the book is marked as customised, yet its layout is labelled book-wide. In `onChange` the
  // options are worked out again from `now`, so that a change builds on the present prefs and does
  // not undo one made since the last render.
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
        onSelect={(name, chosen) =>
          void book.changeBook((now) => setPerSongActiveLayout(now, id, name, chosen))
        }
      />
      <CollapsibleSection title={t('Song text')} closedAtFirst>
        <BookSongText songId={songId} />
      </CollapsibleSection>
      <SongPrintOptions
        instrument={displaySettings ? parseSongDisplayStyle(displaySettings).instrument : usualInstrument}
        options={options}
        onChange={(changes) =>
          book.changeBook((now) =>
            setPerSongOptions(now, id, copyPrintExportOptions(effectiveSongPrintOptions(now, id), changes)),
          )
        }
      />
    </>
  )
}
