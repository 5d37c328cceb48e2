/*
 * Lists the saved layouts and lets them be reordered by dragging, renamed and deleted. Each row is
 * both a drag source and a drop target, and reports to the dialog which layout was dropped on
 * which. The dialog works out the full new order and passes it on, and it owns the state of the
 * rename dialog. Names, order and deletion all go through useLookPanel, and the list is drawn from
 * the shared layouts.
 */
import GripVertical from 'lucide-react/icons/grip-vertical'
import Pencil from 'lucide-react/icons/pencil'
import Trash2 from 'lucide-react/icons/trash-2'
import { useRef, useState } from 'react'
import { useCore } from '../../bridge/page/core.ts'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Dialog } from '../../ui/page/Dialog.tsx'
import { payloadWith } from '../../ui/page/drag/payloadWith.ts'
import { useDragSource } from '../../ui/page/drag/useDragSource.ts'
import { useDropTarget } from '../../ui/page/drag/useDropTarget.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { ListRow } from '../../ui/page/ListRow.tsx'
import { RenameLayoutDialog } from './RenameLayoutDialog.tsx'
import { useLookPanel } from './useLookPanel.ts'

interface Layout {
  readonly id: string
  readonly name: string
}

interface Carried {
  readonly layoutId: string
}

/**
 * Decides which drops a row accepts. The key has to be the one that LayoutRow puts into its
 * payload.
 */
const isCarried = payloadWith<Carried>('layoutId')

/** The layouts that a musician has kept: their order, their names, and the way out. */
export function ManageLayoutsDialog() {
  const t = useMessages()
  const layouts = useValue(useCore().displayLayouts.displayLayouts) ?? []
  const { reorderDisplayLayouts, renameDisplayLayout } = useLookPanel()
  // The layout being renamed; the rename dialog exists only while this is set.
  const [renamed, setRenamed] = useState<Layout>()

  /** To the place of the layout on which it was dropped. */
  const move = (id: string, to: string) => {
    const ids = layouts.map((layout) => layout.id)
    // Taken before the dragged id is removed, so the layout ends up at the index its target had.
    // With a, b, c, d, dropping a on c gives place 2 and the order b, c, a, d; dropping d on b
    // gives place 1 and a, d, b, c. Dropped on itself, a layout stays where it was.
    const place = ids.indexOf(to)
    void reorderDisplayLayouts(ids.filter((other) => other !== id).toSpliced(place, 0, id))
  }
  return (
    <Dialog title={t('Edit layouts')} leaveLabel={t('Close')}>
      {layouts.length === 0 && t('No saved layouts found')}
      {layouts.map((layout) => (
        <LayoutRow key={layout.id} layout={layout} onMove={move} onRename={() => setRenamed(layout)} />
      ))}
      {renamed && (
        <RenameLayoutDialog
          name={renamed.name}
          others={layouts.filter(({ id }) => id !== renamed.id)}
          onAnswer={(name) => {
            setRenamed(undefined)
            // An undefined name means the dialog was dismissed, so nothing is renamed.
            if (name) void renameDisplayLayout(renamed.id, name)
          }}
        />
      )}
    </Dialog>
  )
}

type RowProps = { layout: Layout; onMove(id: string, to: string): void; onRename(): void }

function LayoutRow({ layout: { id, name }, onMove, onRename }: RowProps) {
  const t = useMessages()
  const { askToDeleteLayout } = useLookPanel()
  const row = useRef<HTMLDivElement>(null)
  useDragSource(row, { payload: { layoutId: id } })
  // The carried layoutId is the one that moves, and this row's id marks the place it moves to.
  useDropTarget(row, { accepts: isCarried, onDrop: ({ layoutId }) => onMove(layoutId, id) })
  return (
    <div ref={row}>
      <ListRow
        title={name}
        icon={GripVertical}
        trailing={
          <>
            <IconButton icon={Pencil} label={t('Rename layout')} onClick={onRename} />
            <IconButton
              icon={Trash2}
              label={t('Delete this saved layout')}
              look="danger"
              onClick={() => askToDeleteLayout(id, name)}
            />
          </>
        }
      />
    </div>
  )
}
