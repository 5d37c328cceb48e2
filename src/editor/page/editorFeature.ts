/*
 * Assembles the editor as a feature of the page: one song editor is created and then shared by the
 * contexts, the commands and the undo and redo tools. Two effects keep it and the look panel from
 * being open together where there is no room for both. They are handed to onClose, which receives
 * their disposers.
 */
import { computed, effect, untracked } from '@preact/signals-core'
import Redo2 from 'lucide-react/icons/redo-2'
import Undo2 from 'lucide-react/icons/undo-2'
import type { LookPanelState } from '../../look/page/createLookPanel.tsx'
import { type PageFeature, part } from '../../shell/page/pageFeature.ts'
import { SongEditingContext } from '../../viewer/page/useSongEditing.ts'
import { createSongEditor, type Needs as EditorNeeds, type SongEditor } from './createSongEditor.ts'
import { editorCommands } from './editorCommands.ts'
import { offerLostWords } from './offerLostWords.tsx'
import { SongEditorContext } from './useSongEditor.ts'

type Needs = EditorNeeds & { readonly lookPanel: LookPanelState }

/** The editor beside the open song. */
export function createEditorFeature(needs: Needs) {
  const editor = createSongEditor(needs)
  shareSide(editor, needs)
  offerLostWords(needs)
  const { canUndo, canRedo, editorShown, isWritable } = editor
  // While somebody writes, both stand above the text.
  const isOffered = computed(() => !editorShown.value && isWritable.value)
  return {
    editor,
    parts: [part(SongEditorContext, editor), part(SongEditingContext, editor)],
    commands: editorCommands({ ...needs, editor }),
    songTools: [
      {
        icon: Undo2,
        label: (t) => t('Undo'),
        shortcut: { key: 'z', control: true },
        isOffered,
        isEnabled: canUndo,
        run: () => void editor.undoEditor(),
      },
      {
        icon: Redo2,
        label: (t) => t('Redo'),
        shortcut: { key: 'y', control: true },
        isOffered,
        isEnabled: canRedo,
        run: () => void editor.redoEditor(),
      },
    ],
  } satisfies PageFeature & Record<string, unknown>
}

/** Where only one of them has room beside the song, the text and the song's look make way for each other. */
function shareSide({ editorShown, toggleSongEditor }: SongEditor, { lookPanel, onClose }: Needs): void {
  const { lookPanelShown, hasRoomBesideEditor, closeLookPanel } = lookPanel
  onClose(
    effect(() => {
      // Losing the room also triggers this, and then the editor is the one that stays. Untracked
      // keeps signals read while closing from becoming dependencies of the effect.
      if (editorShown.value && !hasRoomBesideEditor.value) untracked(closeLookPanel)
    }),
  )
  onClose(
    effect(() => {
      // Only the look panel is tracked. If editorShown were too, opening the editor beside an open
      // panel could run this effect as well, and close the editor just opened.
      if (lookPanelShown.value && editorShown.peek() && !hasRoomBesideEditor.peek())
        untracked(toggleSongEditor)
    }),
  )
}
