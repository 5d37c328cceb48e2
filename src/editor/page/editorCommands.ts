/*
 * Builds the keyboard commands of the song editor, each with a condition that is evaluated when
 * asked for. The conditions peek at signals, so asking subscribes to nothing. Those for writing
 * also require that the songs tab is in front, that theater mode is off and that the transport is
 * at rest.
 */
import type { Command } from '../../shell/model/keyMap.ts'
import type { PageNeeds } from '../../shell/page/pageFeature.ts'
import type { Shortcut } from '../../ui/model/shortcutLabel.ts'
import type { Theater } from '../../viewer/page/createTheater.ts'
import type { Transport } from '../../viewer/page/createTransport.ts'
import { quickInsertion } from '../model/buildInsertMenuEntries.ts'
import type { SongEditor } from './createSongEditor.ts'

type Needs = Pick<PageNeeds, 'shell'> & {
  readonly editor: SongEditor
  readonly theater: Pick<Theater, 'theaterMode'>
  readonly transport: Pick<Transport, 'transportIsRunning'>
}

const ctrl = (key: string, more?: Partial<Shortcut>): Shortcut => ({ key, control: true, ...more })

export function editorCommands({ shell, editor, theater, transport }: Needs): readonly Command[] {
  const isInFront = () => shell.activeMainTab.peek() === 'songs' && !theater.theaterMode.peek()
  const isWriting = () => isInFront() && editor.editorShown.peek()
  const canWrite = () => isInFront() && editor.isWritable.peek() && !transport.transportIsRunning.peek()
  // Replacing is allowed while the editor is still hidden, so it is opened first, without taking
  // the focus; if that yields nothing truthy, the bar stays closed.
  const openFindBar = (replaceRowVisible: boolean) => () => {
    if (editor.editorShown.peek() || editor.openEditor({ takesFocus: false }))
      editor.openFindBar(replaceRowVisible)
  }

  return [
    { name: 'toggle_editor', keys: [ctrl('e')], when: canWrite, run: editor.toggleSongEditor },
    { name: 'find_in_text', keys: [ctrl('f')], when: isWriting, run: openFindBar(false) },
    {
      name: 'replace_in_text',
      keys: [ctrl('h'), ctrl('f', { alt: true })],
      when: canWrite,
      run: openFindBar(true),
    },
    {
      name: 'find_next',
      keys: [ctrl('g')],
      // An open find bar is enough here, wherever the focus is.
      when: () => editor.findBar.peek().isOpen,
      run: editor.findNextMatch,
    },
    {
      name: 'find_previous',
      keys: [ctrl('g', { shift: true })],
      when: () => editor.findBar.peek().isOpen,
      run: editor.findPreviousMatch,
    },
    // While typing, the text has these keys itself, and every other field has its own.
    {
      name: 'undo',
      keys: [ctrl('z')],
      notWhileTyping: true,
      when: canWrite,
      run: () => void editor.undoEditor(),
    },
    {
      name: 'redo',
      keys: [ctrl('z', { shift: true }), ctrl('y')],
      notWhileTyping: true,
      when: canWrite,
      run: () => void editor.redoEditor(),
    },
    ...Array.from({ length: 10 }, (_, digit) => ({
      name: 'insert_chord',
      keys: [ctrl(String(digit))],
      // Ten commands share one name, for the digits 0 to 9. They apply only while the text itself
      // has the focus, so a digit pressed in the find bar inserts no chord.
      when: () => isWriting() && editor.textElement() === document.activeElement,
      run: () => {
        // A digit without an insertion does nothing.
        const insertion = quickInsertion(editor.songChords.peek(), digit)
        if (insertion) editor.insert(insertion)
      },
    })),
  ]
}
