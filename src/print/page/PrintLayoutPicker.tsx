/*
 * Offers the saved print layouts of one kind to apply or delete, and saves the present options
 * under a new name. The list comes from the core's signal, while saving and deleting go through
 * usePrinting. The picker does not store which layout is in use: it reports every change through
 * onSelect and shows what comes back as selected.
 */
import BookmarkPlus from 'lucide-react/icons/bookmark-plus'
import ChevronDown from 'lucide-react/icons/chevron-down'
import Trash2 from 'lucide-react/icons/trash-2'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Menu } from '../../ui/page/Menu.tsx'
import { MenuItem } from '../../ui/page/MenuItem.tsx'
import { Submenu } from '../../ui/page/Submenu.tsx'
import { Tooltip } from '../../ui/page/Tooltip.tsx'
import type { SavedPrintLayout } from '../core/printLayouts.ts'
import { type PrintExportOptions, parsePrintExportOptions } from '../model/printExportOptions.ts'
import type { PrintLayoutKind } from '../model/printLayout.ts'
import css from './PrintLayoutPicker.module.css'
import { usePrinting } from './usePrinting.ts'

type Props = {
  /**
   * Limits the list to layouts of this kind and is stored with each newly saved one.
   */
  kind: PrintLayoutKind
  /** What is kept under a new name. */
  options: PrintExportOptions
  /** Shown while no layout is in use. */
  label: string
  /** The layout in use; null when the options are no longer its own. */
  selected: string | null
  /** Without options, the layout of this name was made of those in use. */
  onSelect(name: string | null, options?: PrintExportOptions): void
}

/** Print options that the musician has given a name. */
export function PrintLayoutPicker({ kind, options, label, selected, onSelect }: Props) {
  const t = useMessages()
  const { promptSavePrintLayout, deletePrintLayout } = usePrinting()
  // The signal may have no value yet, which counts as an empty list and leaves the menu button
  // disabled.
  const layouts = (useValue(useCore().print.printLayouts) ?? []).filter((layout) => layout.kind === kind)

  // Deletes first and reports afterwards, so a deletion that returns a falsy result leaves the
  // selection alone. Layouts are deleted by id, but the one in use is known only by its name,
  // hence the comparison of names. Deleting a layout that is not selected calls nothing.
  const remove = async ({ id, name }: SavedPrintLayout) => {
    if ((await deletePrintLayout(id)) && name === selected) onSelect(null)
  }
  // An empty answer from the prompt selects nothing. Otherwise only the name is passed on: the
  // options in use are the ones just saved, so there is nothing to apply. Choosing from the menu,
  // by contrast, passes the stored options too, parsed into PrintExportOptions first.
  const save = async () => {
    const name = await promptSavePrintLayout(kind, options)
    if (name) onSelect(name)
  }

  return (
    <div className={css.picker}>
      <Menu
        trigger={
          <Button look="quiet" icon={ChevronDown} disabled={layouts.length === 0}>
            {selected ?? label}
          </Button>
        }
      >
        {layouts.map((layout) => (
          <MenuItem
            key={layout.id}
            onSelect={() => onSelect(layout.name, parsePrintExportOptions(layout.options))}
          >
            {layout.name}
          </MenuItem>
        ))}
        <Submenu icon={Trash2} label={t('Delete', 'general')}>
          {layouts.map((layout) => (
            <MenuItem key={layout.id} destructive onSelect={() => void remove(layout)}>
              {layout.name}
            </MenuItem>
          ))}
        </Submenu>
      </Menu>
      <div className={css.save}>
        <Tooltip
          text={t(
            'Save the current Print/PDF settings as a named preset (max 30 characters). Syncs across your devices.',
          )}
        >
          <Button look="quiet" icon={BookmarkPlus} onClick={save}>
            {t('Save')}
          </Button>
        </Tooltip>
      </div>
    </div>
  )
}
