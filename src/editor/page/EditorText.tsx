import { type CSSProperties, useEffectEvent, useLayoutEffect, useRef } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePagePreferences, usePreference } from '../../state/page/usePreference.ts'
import { createTextView } from './createTextView.ts'
import css from './EditorText.module.css'
import { useSongEditor } from './useSongEditor.ts'

export function EditorText() {
  const t = useMessages()
  const editor = useSongEditor()
  const fontScale = usePreference('editorFontScale')
  const { changePreferences } = usePagePreferences()
  const frame = useRef<HTMLDivElement>(null)
  const changeFontScale = useEffectEvent(
    (steps: 1 | -1) => void changePreferences({ editorFontScale: fontScale + steps / 10 }),
  )
  const label = t('Song text')

  // Before it is drawn, and still in sight when it goes: it must know then whether it had the focus.
  useLayoutEffect(
    () => createTextView({ parent: frame.current!, editor, label, changeFontScale }),
    [editor, label],
  )
  return <div ref={frame} className={css.text} style={{ '--font-scale': fontScale } as CSSProperties} />
}
