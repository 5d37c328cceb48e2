/*
 * Shows the list of bands with a search field, a filter for deleted ones and a menu to create or
 * join a band. Search and filter live in the shared `bandFilter`, and the rows come back through
 * `filteredBands`, so nothing is filtered in this component. Below the rows, somebody with an
 * account and at least one band also gets the live sessions, where a band can be selected.
 */
import ListFilter from 'lucide-react/icons/list-filter'
import LogIn from 'lucide-react/icons/log-in'
import Plus from 'lucide-react/icons/plus'
import Users from 'lucide-react/icons/users'
import X from 'lucide-react/icons/x'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { LiveSessionList } from '../../live/page/LiveSessionList.tsx'
import { Button } from '../../ui/page/Button.tsx'
import { Chip } from '../../ui/page/Chip.tsx'
import { EmptyStatePanel } from '../../ui/page/EmptyStatePanel.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Menu } from '../../ui/page/Menu.tsx'
import { MenuChoice } from '../../ui/page/MenuChoice.tsx'
import { MenuItem } from '../../ui/page/MenuItem.tsx'
import { SearchField } from '../../ui/page/SearchField.tsx'
import { BandListRow } from './BandListRow.tsx'
import css from './BandsPanel.module.css'
import { useBands } from './useBands.ts'

/** The bands of a musician: those that play, and those that can be restored. */
export function BandsPanel() {
  const t = useMessages()
  const { filteredBands, bandFilter, selectedBand, selectBand, createBand, joinBand } = useBands()
  const hasAccount = Boolean(useValue(useCore().account.state)?.user)
  // The unfiltered bands, for the live sessions only: a search that hides a band from the rows
  // mustn't hide its session. Undefined becomes an empty array, which leaves the session list out.
  const allBands = useValue(useCore().bands.bands) ?? []
  const selected = useValue(selectedBand)
  // Left undefined on purpose, without a fallback: then neither the rows nor the 'No bands' panel
  // is drawn, and the panel can't show before the bands are there.
  const bands = useValue(filteredBands)
  const { search, showsDeleted } = useValue(bandFilter)
  // Merges one change into the filter and leaves the other field alone: with `showsDeleted` true,
  // `change({ search: 'jazz' })` gives 'jazz' and still true. It reads the value at the time of
  // the call and not the one last rendered, so two changes in a row both count. It assigns a new
  // object, since changing the old one in place would keep the same reference.
  const change = (next: Partial<typeof bandFilter.value>) => {
    bandFilter.value = { ...bandFilter.value, ...next }
  }
  // The menu works with two named values, the filter with one boolean; the `MenuChoice` below
  // translates in both directions.
  const shelves = [
    { value: 'current', label: t('Bands', 'general') },
    { value: 'deleted', label: t('Deleted bands') },
  ]
  // The empty panel offers to create or join a band only when current bands are shown and the
  // search is blank, spaces included. Otherwise the filter may be the reason that nothing is
  // listed.
  return (
    <div className={css.panel}>
      <div className={css.head}>
        <div className={css.line}>
          <search className={css.search}>
            <SearchField
              label={t('Filter bands …')}
              value={search}
              onChange={(search) => change({ search })}
            />
          </search>
          <Menu trigger={<IconButton icon={ListFilter} label={t('Filters')} />}>
            <MenuChoice
              options={shelves}
              value={showsDeleted ? 'deleted' : 'current'}
              onChoose={(shelf) => change({ showsDeleted: shelf === 'deleted' })}
            />
          </Menu>
          <Menu trigger={<IconButton icon={Plus} label={t('Add a band')} />}>
            <MenuItem icon={Plus} onSelect={createBand}>
              {t('New Band')}
            </MenuItem>
            <MenuItem icon={LogIn} onSelect={joinBand}>
              {t('Join a band with an invite code')}
            </MenuItem>
          </Menu>
        </div>
        {showsDeleted && (
          <div>
            <Chip icon={X} selected onPress={() => change({ showsDeleted: false })}>
              {t('Deleted bands')}
            </Chip>
          </div>
        )}
      </div>
      {bands && bands.length > 0 && (
        <ul className={css.bands} aria-label={t('Band list')}>
          {bands.map((band) => (
            <BandListRow key={band.id} band={band} />
          ))}
        </ul>
      )}
      {bands?.length === 0 && (
        <EmptyStatePanel icon={Users} title={t('No bands')}>
          {!showsDeleted && search.trim() === '' && (
            <>
              <Button look="primary" icon={Plus} onClick={createBand}>
                {t('New Band')}
              </Button>
              <Button icon={LogIn} onClick={joinBand}>
                {t('Join a band')}
              </Button>
            </>
          )}
        </EmptyStatePanel>
      )}
      {hasAccount && allBands.length > 0 && (
        <LiveSessionList bands={allBands} selected={selected} onSelect={selectBand} />
      )}
    </div>
  )
}
