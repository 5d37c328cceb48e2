/*
 * Lists the setlists that pass the current filter, below a head with search, shelf and band
 * filters, sorting, and buttons to create or import one. Filter and order live in `useSetlists`: a
 * control sends only the part it changes, and the fields, chips and list redraw from the shared
 * values. Until the filtered list has arrived the head stands alone; after that it becomes the
 * header of the virtual list. Pressing a row selects its setlist and then calls `onChosen`.
 */
import FileDown from 'lucide-react/icons/file-down'
import ListFilter from 'lucide-react/icons/list-filter'
import ListMusic from 'lucide-react/icons/list-music'
import Plus from 'lucide-react/icons/plus'
import X from 'lucide-react/icons/x'
import { useCallback, useRef } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Chip } from '../../ui/page/Chip.tsx'
import { CompactSortPicker } from '../../ui/page/CompactSortPicker.tsx'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Menu } from '../../ui/page/Menu.tsx'
import { MenuChoice } from '../../ui/page/MenuChoice.tsx'
import { MenuGroup } from '../../ui/page/MenuGroup.tsx'
import { SearchField } from '../../ui/page/SearchField.tsx'
import { Toolbar } from '../../ui/page/Toolbar.tsx'
import { VirtualList, type VirtualListHandle } from '../../ui/page/VirtualList.tsx'
import type { SetlistRow as Row, SetlistShelf } from '../model/setlistRow.ts'
import { SetlistRow } from './SetlistRow.tsx'
import css from './SetlistsPanel.module.css'
import { useSetlistImport } from './useSetlistImport.ts'
import { useSetlists } from './useSetlists.ts'

/**
 * The menu's value for no band filter. The filter itself holds null for this, so it is translated
 * both ways: null shows as this choice, and choosing it stores null.
 */
const allBands = 'all'
/**
 * Goes into the filter as it is, unlike `allBands`: it asks for setlists that have no band, while
 * null asks for no filtering by band.
 */
const withoutBand = ''

/** The setlists: search, shelf, order, and the list itself. */
export function SetlistsPanel({ onChosen }: { onChosen: () => void }) {
  const t = useMessages()
  const { filteredSetlists, setlistFilter, changeSetlistFilter, setlistBands, createSetlist } = useSetlists()
  const found = useValue(filteredSetlists)
  const { search, shelf, bandId } = useValue(setlistFilter)
  const bands = useValue(setlistBands)
  // Kept the same between renders, so typing in the search field doesn't hand the list a new draw
  // function. That holds as long as the parent passes a stable `onChosen`.
  const draw = useCallback((setlist: Row) => <SetlistRow setlist={setlist} onChosen={onChosen} />, [onChosen])
  const list = useRef<VirtualListHandle>(null)
  const shelves = shelfChoices(t)
  // Used twice: as the options of the menu, and to find the label of the band chip.
  const bandChoices = [
    { value: allBands, label: t('All setlists') },
    { value: withoutBand, label: t('No band') },
    ...bands.map(({ id, name }) => ({ value: id, label: name })),
  ]
  // A chip appears for a shelf or band that differs from the default, and pressing it resets that
  // one filter. If the chosen band is no longer among `bands`, its chip falls back to a general
  // label. It can still be pressed when there are no bands left and the menu has dropped its band
  // group.
  const head = (
    <div className={css.head}>
      <div className={css.line}>
        <search
          className={css.search}
          onKeyDown={(event) => {
            // The key bubbles up from the search field, and arrow down moves the focus into the
            // list. The default is prevented so that the browser doesn't act on the key as well.
            // Before the list is drawn the ref is null and nothing happens.
            if (event.key !== 'ArrowDown') return
            event.preventDefault()
            list.current?.focus()
          }}
        >
          <SearchField
            label={t('Filter setlists …')}
            value={search}
            onChange={(search) => changeSetlistFilter({ search })}
          />
        </search>
        <Menu trigger={<IconButton icon={ListFilter} label={t('Filters')} />}>
          <MenuChoice options={shelves} value={shelf} onChoose={(shelf) => changeSetlistFilter({ shelf })} />
          {bands.length > 0 && (
            <MenuGroup label={t('Filter by band')}>
              <MenuChoice
                options={bandChoices}
                value={bandId ?? allBands}
                onChoose={(band) => changeSetlistFilter({ bandId: band === allBands ? null : band })}
              />
            </MenuGroup>
          )}
        </Menu>
        <IconButton icon={Plus} label={t('New Setlist')} onClick={createSetlist} />
      </div>
      <SetlistToolbar />
      {(shelf !== 'current' || bandId !== null) && (
        <div className={css.chips}>
          {shelf !== 'current' && (
            <Chip icon={X} selected onPress={() => changeSetlistFilter({ shelf: 'current' })}>
              {shelves.find(({ value }) => value === shelf)!.label}
            </Chip>
          )}
          {bandId !== null && (
            <Chip icon={X} selected onPress={() => changeSetlistFilter({ bandId: null })}>
              {bandChoices.find(({ value }) => value === bandId)?.label ?? t('Filter by band')}
            </Chip>
          )}
        </div>
      )}
    </div>
  )
  // With nothing found, the button for a new setlist shows on the current shelf while the search
  // is blank; a search of two spaces counts as blank because it is trimmed. A band filter alone
  // doesn't hide the button.
  return (
    <div className={css.panel}>
      {found ? (
        <VirtualList
          ref={list}
          label={t('Setlist list')}
          items={found}
          remember="setlists"
          header={head}
          empty={
            <EmptyStatePanel icon={ListMusic} title={t('No setlists')}>
              {shelf === 'current' && search.trim() === '' && (
                <Button look="primary" icon={Plus} onClick={createSetlist}>
                  {t('New Setlist')}
                </Button>
              )}
            </EmptyStatePanel>
          }
        >
          {draw}
        </VirtualList>
      ) : (
        head
      )}
    </div>
  )
}

function SetlistToolbar() {
  const t = useMessages()
  const { setlistOrder, setSetlistSortField, toggleSetlistSortDirection } = useSetlists()
  const { runSetlistBundleImport } = useSetlistImport()
  // Without a value yet, the sort picker is left out while the import button is already there.
  const order = useValue(setlistOrder)
  return (
    <Toolbar
      start={
        order && (
          <CompactSortPicker
            options={[
              { value: 'title', label: t('Title', 'sorting') },
              { value: 'eventDate', label: t('Event date', 'sorting') },
              { value: 'lastModified', label: t('Modified') },
            ]}
            order={order.field}
            ascending={order.ascending}
            onOrderChange={setSetlistSortField}
            onDirectionChange={toggleSetlistSortDirection}
          />
        )
      }
    >
      <IconButton
        icon={FileDown}
        label={t('Import setlist file…')}
        onClick={() => runSetlistBundleImport()}
      />
    </Toolbar>
  )
}

/**
 * Has to name every shelf: the chip looks up its label here with a non-null assertion, so a shelf
 * left out would throw once it is chosen. The array type doesn't check this.
 */
const shelfChoices = (t: Messages): readonly { value: SetlistShelf; label: string }[] => [
  { value: 'current', label: t('Current setlists') },
  { value: 'archive', label: t('Archived setlists') },
  { value: 'trash', label: t('Deleted setlists') },
]
