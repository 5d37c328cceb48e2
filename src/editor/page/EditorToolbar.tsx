/*
 * Shows the editor's toolbar and turns each press into a call on the song editor; it holds no
 * state of its own. Undo, redo, find and save take their look from the editor's signals, so a
 * change made elsewhere, such as closing the find bar, shows here too. Which of the remaining
 * buttons appear depends on the autosave preference, on whether the text stands alone and on
 * whether the editor is maximized.
 */
import Check from 'lucide-react/icons/check'
import Eye from 'lucide-react/icons/eye'
import Maximize2 from 'lucide-react/icons/maximize-2'
import Minimize2 from 'lucide-react/icons/minimize-2'
import Redo2 from 'lucide-react/icons/redo-2'
import Save from 'lucide-react/icons/save'
import TextSearch from 'lucide-react/icons/text-search'
import Undo2 from 'lucide-react/icons/undo-2'
import type { ReactNode } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import css from './EditorToolbar.module.css'
import { useSongEditor } from './useSongEditor.ts'

type Props = {
  /** The chart is not beside the text. */
  isAlone: boolean
  /** Nothing where its entries are always in view. */
  insertMenu: ReactNode
}

export function EditorToolbar({ isAlone, insertMenu }: Props) {
  const t = useMessages()
  const editor = useSongEditor()
  const { isOpen: isFinding } = useValue(editor.findBar)
  const editorMaximized = useValue(editor.editorMaximized)
  // Decides whether there is a save button at all; isUnsaved only decides whether it can be
  // pressed.
  const savesByHand = usePreference('autosaveMode') === 'off'
  const canUndo = useValue(editor.canUndo)
  const canRedo = useValue(editor.canRedo)
  const isUnsaved = useValue(editor.isUnsaved)

  // One of two buttons deals with the chart. Alone and not maximized, the eye brings the chart to
  // the front; in the other cases the maximize button stands further right, so a maximized editor,
  // which is alone too, can still be made small again. The `|| undefined` leaves the attribute out
  // when false, where React would write data-alone="false" and a selector for its mere presence
  // would still match.
  return (
    <div className={css.bar} role="toolbar" aria-label={t('Song text')} data-alone={isAlone || undefined}>
      {isAlone && !editorMaximized && (
        <IconButton icon={Eye} label={t('Show song preview')} onClick={() => editor.bringToFront('chart')} />
      )}
      <IconButton
        icon={Undo2}
        label={t('Undo')}
        shortcut={{ key: 'z', control: true }}
        disabled={!canUndo}
        onClick={() => void editor.undoEditor()}
      />
      <IconButton
        icon={Redo2}
        label={t('Redo')}
        shortcut={{ key: 'y', control: true }}
        disabled={!canRedo}
        onClick={() => void editor.redoEditor()}
      />
      <IconButton
        icon={TextSearch}
        label={t('Find in text')}
        shortcut={{ key: 'f', control: true }}
        selected={isFinding}
        onClick={() => (isFinding ? editor.closeFindBar() : editor.openFindBar(false))}
      />
      {insertMenu}
      <span className={css.room} />
      {savesByHand && (
        <IconButton
          icon={Save}
          label={t('Save changes')}
          shortcut={{ key: 's', control: true }}
          disabled={!isUnsaved}
          onClick={() => void editor.saveSongDrafts()}
        />
      )}
      {(!isAlone || editorMaximized) && (
        <IconButton
          icon={editorMaximized ? Minimize2 : Maximize2}
          label={
            editorMaximized
              ? t('Show sidebar and preview again')
              : t('Maximize editor (hide sidebar and preview)')
          }
          onClick={editor.toggleEditorMaximized}
        />
      )}
      <IconButton
        icon={Check}
        label={t('Close')}
        shortcut={{ key: 'e', control: true }}
        onClick={editor.toggleSongEditor}
      />
    </div>
  )
}
