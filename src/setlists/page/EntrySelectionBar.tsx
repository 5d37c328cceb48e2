import CheckCheck from 'lucide-react/icons/check-check'
import ListX from 'lucide-react/icons/list-x'
import X from 'lucide-react/icons/x'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { allSelected, type SongSelection, toggleAll } from '../../library/model/songSelection.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Toolbar } from '../../ui/page/Toolbar.tsx'
import { useSetlists } from './useSetlists.ts'

type Props = {
  setlistId: string
  selection: SongSelection
  /** `undefined` ends it. */
  onSelect(selection: SongSelection | undefined): void
}

/** What can be done with the ticked entries of a setlist. */
export function EntrySelectionBar({ setlistId, selection, onSelect }: Props) {
  const t = useMessages()
  const { entries, removeEntries } = useSetlists()
  const list = useValue(entries) ?? []
  const all = allSelected(selection, list)
  const count = selection.ids.size
  return (
    <Toolbar
      start={
        <>
          <IconButton icon={X} label={t('Exit multi-select')} onClick={() => onSelect(undefined)} />
          <span role="status">{t('{count} selected', { count })}</span>
        </>
      }
    >
      <IconButton
        icon={CheckCheck}
        label={all ? t('Clear selection') : t('Select all')}
        selected={all}
        onClick={() => onSelect(toggleAll(selection, list))}
      />
      <IconButton
        icon={ListX}
        look="danger"
        label={t('Remove selected')}
        disabled={count === 0}
        onClick={() => {
          void removeEntries(setlistId, [...selection.ids])
          onSelect(undefined)
        }}
      />
    </Toolbar>
  )
}
