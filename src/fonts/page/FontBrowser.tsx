/*
 * Lets a musician search the catalogue, download families and choose one that is installed. The
 * query, the category and the installed-only switch narrow the list together, and a virtual list
 * draws a `FontRow` for what is left. Rows act through the font shelf, while what is installed or
 * stored is read from the core's values, so a finished download or deletion comes back by that way
 * and redraws the rows. The chosen family leaves through `onAnswer`.
 */
import CircleCheck from 'lucide-react/icons/circle-check'
import Download from 'lucide-react/icons/download'
import Trash2 from 'lucide-react/icons/trash-2'
import { useCallback, useDeferredValue, useEffect, useMemo, useState } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Chip } from '../../ui/page/Chip.tsx'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { SearchField } from '../../ui/page/SearchField.tsx'
import { useRunning } from '../../ui/page/useRunning.ts'
import { VirtualList } from '../../ui/page/VirtualList.tsx'
import { filterFonts } from '../model/filterFonts.ts'
import { type FontCatalogueEntry, fontCategories } from '../model/fontCatalogue.ts'
import css from './FontBrowser.module.css'
import { FontSample } from './FontSample.tsx'
import { useFontShelf } from './useFontShelf.ts'

/** As the catalogue names them, in every language. */
const categoryLabels = {
  'sans serif': 'Sans Serif',
  serif: 'Serif',
  display: 'Display',
  handwriting: 'Handwriting',
  monospace: 'Monospace',
}

/**
 * `filterFonts` is generic, so the `id` is still there on what it returns.
 */
type ListedFont = FontCatalogueEntry & { readonly id: string }

type Props = { catalogue: readonly ListedFont[]; onAnswer(family: string): void }

/** The families of the catalogue, each drawn in itself. A downloaded one can be chosen. */
export function FontBrowser({ catalogue, onAnswer }: Props) {
  const t = useMessages()
  const core = useCore()
  const stored = useValue(core.fonts.storedFonts)
  const choices = useValue(core.fonts.fontChoices)
  const [query, setQuery] = useState('')
  // Starts undefined, which stands for all categories.
  const [category, setCategory] = useState<FontCatalogueEntry['category']>()
  const [installedOnly, setInstalledOnly] = useState(false)
  // Holds shipped and downloaded families alike, whereas `deletable` below has only the downloaded
  // ones. Both sets are empty until the core's values have arrived.
  const installed = useMemo(() => new Set(choices?.map(({ name }) => name)), [choices])
  const deletable = useMemo(() => new Set(stored?.map(({ name }) => name)), [stored])
  // The field shows each keystroke at once, while the filtering of the long list may lag behind
  // and be skipped for queries already outdated.
  const filter = useDeferredValue(query)
  // The installed set is a dependency, so with the switch on, a family appears or vanishes as soon
  // as it is downloaded or deleted.
  const found = useMemo(
    () =>
      filterFonts(catalogue, { query: filter, category }).filter(
        ({ family }) => !installedOnly || installed.has(family),
      ),
    [catalogue, filter, category, installedOnly, installed],
  )
  // Keeps its identity while a query is typed, and changes when a set does, because the rows take
  // their state from those sets and not from the list's items.
  const draw = useCallback(
    (font: ListedFont) => (
      <FontRow
        font={font}
        isInstalled={installed.has(font.family)}
        isDeletable={deletable.has(font.family)}
        onChoose={onAnswer}
      />
    ),
    [installed, deletable, onAnswer],
  )
  // The note at the bottom counts the families found against the whole catalogue.
  return (
    <Dialog fromPopover title={t('Fonts', 'font browser')} size="list" leaveLabel={t('Close')}>
      <div className={css.browser}>
        <SearchField label={t('Search fonts…')} value={query} onChange={setQuery} />
        <div className={css.filters}>
          <Chip selected={category === undefined} onPress={() => setCategory(undefined)}>
            {t('All')}
          </Chip>
          {fontCategories.map((name) => (
            <Chip key={name} selected={category === name} onPress={() => setCategory(name)}>
              {categoryLabels[name]}
            </Chip>
          ))}
          <Chip icon={CircleCheck} selected={installedOnly} onPress={() => setInstalledOnly(!installedOnly)}>
            {t('Installed')}
          </Chip>
        </div>
        <div className={css.fonts}>
          <VirtualList
            label={t('Fonts', 'font browser')}
            items={found}
            empty={<EmptyStatePanel title={t('No fonts found')} />}
          >
            {draw}
          </VirtualList>
        </div>
        <p className={css.note}>
          {t('Fonts provided by Google Fonts — open source')}
          <span>
            {found.length} / {catalogue.length}
          </span>
        </p>
      </div>
    </Dialog>
  )
}

type RowProps = {
  font: FontCatalogueEntry
  isInstalled: boolean
  /** Those that came with the app stay. */
  isDeletable: boolean
  onChoose(family: string): void
}

/**
 * An installed row can be pressed to choose its family; any other offers a download instead. The
 * bin shows only for families that are both installed and deletable.
 */
function FontRow({ font, isInstalled, isDeletable, onChoose }: RowProps) {
  const { family, category, variants } = font
  const t = useMessages()
  const { fontSamples, downloadFontFamily, deleteDownloadedFontFamily } = useFontShelf()
  // The flag makes the button busy while this row's download runs; each row has its own.
  const [isDownloading, download] = useRunning(() => downloadFontFamily(family))
  // `want` returns a function that takes the wish back, and React calls it when the row goes away
  // or its family becomes installed. Rows scrolled past quickly therefore don't hold up the
  // samples of those in view. An installed family needs no sample, as its own font can be drawn.
  useEffect(() => (isInstalled ? undefined : fontSamples.want(family)), [isInstalled, fontSamples, family])
  // A style that the family lacks leaves `false` here, which is filtered out before joining: a
  // serif with bold but no italic reads 'Serif · Bold', with the style in the user's language.
  const facts = [
    categoryLabels[category],
    variants.includes('bold') && t('Bold'),
    variants.includes('italic') && t('Italic'),
  ]
  return (
    <ListRow
      title={<FontSample family={family} isInstalled={isInstalled} />}
      detail={facts.filter(Boolean).join(' · ')}
      onPress={isInstalled ? () => onChoose(family) : undefined}
      trailing={
        isInstalled ? (
          <>
            <CircleCheck className={css.installed} />
            {isDeletable && (
              <IconButton
                icon={Trash2}
                label={t('Remove downloaded font from Versaloom')}
                onClick={() => deleteDownloadedFontFamily(family)}
              />
            )}
          </>
        ) : (
          <IconButton
            icon={Download}
            label={t('Download and install this font')}
            busy={isDownloading}
            onClick={download}
          />
        )
      }
    />
  )
}
