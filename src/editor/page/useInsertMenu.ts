import { useMemo } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { buildInsertMenuEntries } from '../model/buildInsertMenuEntries.ts'
import { useSongEditor } from './useSongEditor.ts'

/** What can be inserted now: it follows the text and the selection. */
export function useInsertMenu() {
  const t = useMessages()
  const { songChords, isTextSelected } = useSongEditor()
  const chords = useValue(songChords)
  const isWrapping = useValue(isTextSelected)
  return useMemo(() => buildInsertMenuEntries(t, chords, isWrapping), [t, chords, isWrapping])
}
