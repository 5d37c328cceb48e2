/*
 * Keeps the entries for inserting ChordPro, and the one for applying the transposition, in a pane
 * beside the text. The outer component puts up an empty frame first and adds the entries after a
 * paint. They come from the same hook as those of the insert menu, and a click passes the entry's
 * insertion to the song editor. Unpinning only changes a preference.
 */
import PinOff from 'lucide-react/icons/pin-off'
import { useEffect, useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePagePreferences } from '../../state/page/usePreference.ts'
import { shortcutLabel } from '../../ui/model/shortcutLabel.ts'
import { afterPaint } from '../../ui/page/afterPaint.ts'
import { CollapsibleSection } from '../../ui/page/CollapsibleSection.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { useTransposition } from '../../viewer/page/useTransposition.ts'
import css from './InsertSidebar.module.css'
import { useInsertMenu } from './useInsertMenu.ts'
import { useSongEditor } from './useSongEditor.ts'

/** The same as the insert menu, always in view. */
export function InsertSidebar() {
  const t = useMessages()
  // The text comes first.
  const [isTextPainted, setTextPainted] = useState(false)
  // Runs once for each mount, and the flag never goes back to false. What afterPaint returns
  // serves as the effect's clean-up.
  useEffect(() => afterPaint(() => setTextPainted(true)), [])
  return (
    <aside className={css.sidebar} aria-label={t('Insert ChordPro')}>
      {isTextPainted && <Entries />}
    </aside>
  )
}

/**
 * A component of its own, because hooks can't be called conditionally: this way useInsertMenu does
 * no work until the text has been painted.
 */
function Entries() {
  const t = useMessages()
  const { insert, editorMaximized } = useSongEditor()
  const { transposeObstacle, applyTransposition } = useTransposition()
  // Undefined means that the transposition can be applied. Otherwise it holds the reason, which
  // disables the button and is shown beneath it.
  const obstacle = useValue(transposeObstacle)
  const groups = useInsertMenu()
  const { changePreferences } = usePagePreferences()
  // While the editor is maximized the button for unpinning is left out, so the sidebar can't be
  // dismissed from here.
  const isKept = useValue(editorMaximized)
  return (
    <>
      <header className={css.header}>
        <h2 className={css.title}>{t('Insert ChordPro')}</h2>
        {!isKept && (
          <IconButton
            icon={PinOff}
            label={t('Unpin sidebar')}
            onClick={() => void changePreferences({ chordProInsertSidebarPinned: false })}
          />
        )}
      </header>
      {groups.map(({ title, entries }) => (
        <CollapsibleSection key={title} title={title}>
          {entries.map(({ label, insertion, shortcut }) => (
            <button key={label} type="button" className={css.entry} onClick={() => insert(insertion)}>
              <span>{label}</span>
              {shortcut && <kbd className={css.shortcut}>{shortcutLabel(shortcut)}</kbd>}
            </button>
          ))}
        </CollapsibleSection>
      ))}
      <CollapsibleSection title={t('Transpose')}>
        <button
          type="button"
          className={css.entry}
          disabled={obstacle !== undefined}
          onClick={() => void applyTransposition()}
        >
          {t('Apply transposition to the song…')}
        </button>
        {obstacle && <p className={css.reason}>{obstacle}</p>}
      </CollapsibleSection>
    </>
  )
}
