import { type PageFeature, type PageNeeds, part } from '../../shell/page/pageFeature.ts'
import type { SongDrafts } from '../../viewer/page/createSongDrafts.ts'
import type { SongScreen } from '../../viewer/page/createSongScreen.tsx'
import { SongEditingContext } from '../../viewer/page/useSongEditing.ts'
import { createSongEditor } from './createSongEditor.ts'
import { editorCommands } from './editorCommands.ts'
import { SongEditorContext } from './useSongEditor.ts'

type Needs = PageNeeds & { readonly songScreen: SongScreen; readonly drafts: SongDrafts }

/** The editor beside the open song. */
export function createEditorFeature(needs: Needs) {
  const editor = createSongEditor(needs)
  return {
    editor,
    parts: [part(SongEditorContext, editor), part(SongEditingContext, editor)],
    commands: editorCommands({ ...needs, editor }),
  } satisfies PageFeature & Record<string, unknown>
}
