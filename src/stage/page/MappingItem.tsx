/*
 * Draws one mapping as a list item that can be opened, taught, copied, deleted and dragged to
 * another place. The same element is drag source and drop target: a dragged item carries its id,
 * and the item it lands on works out the new position and asks rows to move it. Whether the
 * details are open is remembered here alone, while learning is controlled from outside.
 */
import ChevronDown from 'lucide-react/icons/chevron-down'
import Copy from 'lucide-react/icons/copy'
import EllipsisVertical from 'lucide-react/icons/ellipsis-vertical'
import GraduationCap from 'lucide-react/icons/graduation-cap'
import Trash from 'lucide-react/icons/trash-2'
import { type ReactNode, useRef, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { DragCard } from '../../ui/page/drag/DragCard.tsx'
import { payloadWith } from '../../ui/page/drag/payloadWith.ts'
import { useDragSource } from '../../ui/page/drag/useDragSource.ts'
import { useDropTarget } from '../../ui/page/drag/useDropTarget.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Menu } from '../../ui/page/Menu.tsx'
import { MenuItem } from '../../ui/page/MenuItem.tsx'
import { Tooltip } from '../../ui/page/Tooltip.tsx'
import type { MappingRows } from './createMappingRows.ts'
import css from './MappingList.module.css'

interface DraggedMapping {
  readonly mappingId: string
}

/**
 * Tells whether an unknown payload carries a mappingId, which must be known before the id is read
 * from it.
 */
const isDraggedMapping = payloadWith<DraggedMapping>('mappingId')

type Props = {
  id: string
  /** The rows of its list, in order. */
  ids: readonly string[]
  /**
   * Only these three operations are needed, none of them tied to the shape of a row, so the rows
   * of any kind of mapping fit.
   */
  rows: Pick<MappingRows<unknown>, 'duplicate' | 'remove' | 'move'>
  /** What is pressed or sent, in a few words. */
  what: string
  /** Missing where there is nothing to learn. */
  learn?: { readonly isOn: boolean; readonly label: string; toggle(): void }
  /** What is rarely changed by hand. */
  details?: ReactNode
  /** What it leads to. */
  children: ReactNode
}

export function MappingItem({ id, ids, rows, what, learn, details, children }: Props) {
  const t = useMessages()
  const [isOpen, setOpen] = useState(false)
  const item = useRef<HTMLLIElement>(null)
  // While learning, the prompt takes the place of the description, so the row itself says that it
  // is waiting.
  const shown = learn?.isOn ? learn.label : what
  useDragSource(item, {
    payload: { mappingId: id } satisfies DraggedMapping,
    // The preview shows the description even while the row displays its learning prompt.
    preview: () => <DragCard>{what}</DragCard>,
  })
  useDropTarget(item, {
    // Items from elsewhere are turned away: the dragged id must be in this item's own list.
    // Inbound and outbound mappings thus cannot be mixed by dragging, as each list passes its own
    // ids.
    accepts: (payload): payload is DraggedMapping =>
      isDraggedMapping(payload) && ids.includes(payload.mappingId),
    // The dropped mapping goes to the index of the item it lands on. With ids a, b, c, dropping a
    // on c calls move with a and 2. A drop on itself changes nothing.
    onDrop: ({ mappingId }) => mappingId !== id && rows.move(ids, mappingId, ids.indexOf(id)),
  })
  // The description is a button only where there are details to open; otherwise it is plain text.
  // The details are mounted while open and removed on closing, so state inside them does not
  // outlast that.
  return (
    <li ref={item} className={css.item}>
      {details ? (
        <button type="button" className={css.opener} aria-expanded={isOpen} onClick={() => setOpen(!isOpen)}>
          <span className={css.what}>{shown}</span>
          <ChevronDown className={css.arrow} />
        </button>
      ) : (
        <span className={css.what}>{shown}</span>
      )}
      <div className={css.controls}>{children}</div>
      <div className={css.buttons}>
        {learn && (
          <Tooltip text={learn.label}>
            <Button
              look={learn.isOn ? 'primary' : 'quiet'}
              icon={GraduationCap}
              aria-pressed={learn.isOn}
              onClick={learn.toggle}
            >
              {t('Learn')}
            </Button>
          </Tooltip>
        )}
        <Menu trigger={<IconButton icon={EllipsisVertical} label={t('More actions')} />}>
          <MenuItem icon={Copy} onSelect={() => rows.duplicate(id)}>
            {t('Duplicate', 'general')}
          </MenuItem>
          <MenuItem icon={Trash} destructive onSelect={() => rows.remove(id)}>
            {t('Delete', 'general')}
          </MenuItem>
        </Menu>
      </div>
      {isOpen && <div className={css.details}>{details}</div>}
    </li>
  )
}
