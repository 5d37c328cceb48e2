import { useMemo } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { hasSelection } from '../model/editorValue.ts'
import { insertMenu } from '../model/insertMenu.ts'
import { useSongEditor } from './useSongEditor.ts'

/** What can be inserted now: it follows the text and the selection. */
export function useInsertMenu() {
  const t = useMessages()
  const value = useValue(useSongEditor().edit)?.value
  const text = value?.text ?? ''
  const isWrapping = value !== undefined && hasSelection(value)
  return useMemo(() => insertMenu(t, text, isWrapping), [t, text, isWrapping])
}
