/*
 * Adds a remove button to the shared selection toolbar for the ticked entries of a setlist. It
 * keeps no selection of its own: it reads the one it is given and reports the end of it to its
 * parent.
 */
import ListX from 'lucide-react/icons/list-x'
import { useMessages } from '../../l10n/page/useMessages.ts'
import type { SongSelection } from '../../library/model/songSelection.ts'
import { SelectionToolbar } from '../../library/page/SelectionToolbar.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { useSetlists } from './useSetlists.ts'

type Props = {
  setlistId: string
  selection: SongSelection
  /** The entries that can be ticked. */
  listed: readonly { readonly id: string }[]
  /** `undefined` ends it. */
  onSelect(selection: SongSelection | undefined): void
}

/** What can be done with the ticked entries of a setlist. */
export function EntrySelectionBar({ setlistId, selection, listed, onSelect }: Props) {
  const t = useMessages()
  const { removeSetlistEntriesWithUndo } = useSetlists()
  return (
    <SelectionToolbar selection={selection} listed={listed} onSelect={onSelect}>
      <IconButton
        icon={ListX}
        look="danger"
        label={t('Remove selected')}
        disabled={selection.ids.size === 0}
        onClick={async () => {
          // The selection ends only after the removal reports success. Otherwise the ticks stay,
          // and the same entries can be tried again.
          if (await removeSetlistEntriesWithUndo(setlistId, [...selection.ids])) onSelect(undefined)
        }}
      />
    </SelectionToolbar>
  )
}
