import { type CSSProperties, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePagePreferences, usePreference } from '../../state/page/usePreference.ts'
import { clamp } from '../../ui/model/clamp.ts'
import { followPinch } from '../../ui/page/followPinch.ts'
import { PercentBadge } from '../../ui/page/PercentBadge.tsx'
import { createTextView } from './createTextView.ts'
import css from './EditorText.module.css'
import { useSongEditor } from './useSongEditor.ts'

export function EditorText() {
  const t = useMessages()
  const editor = useSongEditor()
  const storedScale = usePreference('editorFontScale')
  const { changePreferences } = usePagePreferences()
  const frame = useRef<HTMLDivElement>(null)
  /** While two fingers change it. */
  const [pinchedScale, setPinchedScale] = useState<number>()
  const scale = pinchedScale ?? storedScale
  const changeFontScale = useEffectEvent(
    (steps: 1 | -1) => void changePreferences({ editorFontScale: storedScale + steps / 10 }),
  )
  const label = t('Song text')

  // Before it is drawn, and still in sight when it goes: it must know then whether it had the focus.
  useLayoutEffect(
    () => createTextView({ parent: frame.current!, editor, label, changeFontScale }),
    [editor, label],
  )

  // The text grows slower than the fingers part.
  const onMove = useEffectEvent((spread: number) =>
    setPinchedScale(clamp(storedScale * spread ** 0.7, 0.7, 3)),
  )
  const onEnd = useEffectEvent(() => {
    // Nobody wants a text to change by touching it.
    if (Math.abs(scale - storedScale) >= 0.05) void changePreferences({ editorFontScale: scale })
    setPinchedScale(undefined)
  })
  useEffect(() => {
    const listening = new AbortController()
    followPinch(frame.current!, { onMove, onEnd }, listening.signal)
    return () => listening.abort()
  }, [])

  return (
    <div className={css.text} style={{ '--font-scale': scale } as CSSProperties}>
      <div ref={frame} className={css.frame} />
      {pinchedScale !== undefined && (
        <div className={css.badge}>
          <PercentBadge percent={Math.round(pinchedScale * 100)} />
        </div>
      )}
    </div>
  )
}
