/*
 * Draws the toolbar for a selection and reports each change through `onSelect`, without storing
 * anything. The owner passes the selection back in, and the count and the toggle follow from it.
 */
import CheckCheck from 'lucide-react/icons/check-check'
import X from 'lucide-react/icons/x'
import type { ReactNode } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Toolbar } from '../../ui/page/Toolbar.tsx'
import { allSelected, type SongSelection, toggleAll } from '../model/songSelection.ts'

type Props = {
  selection: SongSelection
  /**
   * Only ids are needed, so any kind of row will do.
   */
  listed: readonly { readonly id: string }[]
  /** `undefined` ends the selection. */
  onSelect(selection: SongSelection | undefined): void
  /** What can be done with what is ticked. */
  children: ReactNode
}

/** Stands over a list of songs while some of them are ticked. */
export function SelectionToolbar({ selection, listed, onSelect, children }: Props) {
  const t = useMessages()
  // Works from the same selection and list as `toggleAll`, so the label matches what a press does:
  // "Clear selection" when all listed songs are ticked, otherwise "Select all".
  const all = allSelected(selection, listed)
  return (
    <Toolbar
      start={
        <>
          <IconButton icon={X} label={t('Exit multi-select')} onClick={() => onSelect(undefined)} />
          <span role="status">{t('{count} selected', { count: selection.ids.size })}</span>
        </>
      }
    >
      <IconButton
        icon={CheckCheck}
        label={all ? t('Clear selection') : t('Select all')}
        selected={all}
        onClick={() => onSelect(toggleAll(selection, listed))}
      />
      {children}
    </Toolbar>
  )
}
