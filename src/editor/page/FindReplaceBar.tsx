/*
 * Shows the fields and buttons for finding and replacing in the song text. Query, replacement and
 * switches live in the editor's findBar signal: a keystroke goes out through changeSearch and
 * comes back as the field's value. Enter in a field and the buttons call the editor's search
 * methods, while Escape or the cross closes the bar and returns the focus to the text.
 */
import ArrowDown from 'lucide-react/icons/arrow-down'
import ArrowUp from 'lucide-react/icons/arrow-up'
import CaseSensitive from 'lucide-react/icons/case-sensitive'
import Replace from 'lucide-react/icons/replace'
import X from 'lucide-react/icons/x'
import { type KeyboardEvent, useEffect, useRef } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { TextField } from '../../ui/page/TextField.tsx'
import css from './FindReplaceBar.module.css'
import { useSongEditor } from './useSongEditor.ts'

export function FindReplaceBar() {
  const t = useMessages()
  const editor = useSongEditor()
  // The opened value is a counter, not a flag: it is here only to run the effect below again when
  // the bar is asked for while it is already open.
  const { query, replacement, matchCase, replaceRowVisible, opened } = useValue(editor.findBar)
  const bar = useRef<HTMLElement>(null)

  // biome-ignore lint/correctness/useExhaustiveDependencies: each time that it is asked for, it takes the focus
  useEffect(() => {
    // The first input in document order is the find field. An input placed before it would take
    // the focus instead.
    const field = bar.current!.querySelector('input')!
    field.focus()
    // With the old query selected, the first key typed replaces it.
    field.select()
  }, [opened])

  // The focus is moved here, as closing by itself only changes the state of the bar.
  const close = () => {
    editor.closeFindBar()
    editor.focusText()
  }
  // What is found is selected in the text, but the next Enter must not write over it: the focus stays here.
  const press = (event: KeyboardEvent, enter: () => void) => {
    // An Enter that confirms a composition, as when typing Japanese, belongs to the input method
    // and must not start a search. Shift+Enter goes to the previous match from both fields, so in
    // the replacement field it replaces nothing.
    if (event.key === 'Enter' && !event.nativeEvent.isComposing)
      (event.shiftKey ? editor.findPreviousMatch : enter)()
    else return
    // Reached only for an Enter that was used. Other keys have returned by now, so they still
    // type, and Escape still rises to the handler of the whole bar.
    event.preventDefault()
    event.stopPropagation()
  }

  return (
    <search
      ref={bar}
      className={css.bar}
      onKeyDown={(event) => {
        // Sits on the surrounding element, so Escape works from the fields and the buttons alike.
        if (event.key !== 'Escape') return
        close()
        event.preventDefault()
        event.stopPropagation()
      }}
    >
      <div className={css.row}>
        <TextField
          label={t('Find')}
          labelHidden
          placeholder={t('Find')}
          enterKeyHint="search"
          value={query}
          onChange={(query) => editor.changeSearch({ query })}
          onKeyDown={(event) => press(event, editor.findNextMatch)}
        />
        <IconButton
          icon={ArrowUp}
          label={t('Previous match')}
          shortcut={{ key: 'g', control: true, shift: true }}
          onClick={editor.findPreviousMatch}
        />
        <IconButton
          icon={ArrowDown}
          label={t('Next match')}
          shortcut={{ key: 'g', control: true }}
          onClick={editor.findNextMatch}
        />
        <IconButton
          icon={CaseSensitive}
          label={t('Match case')}
          selected={matchCase}
          onClick={() => editor.changeSearch({ matchCase: !matchCase })}
        />
        <IconButton
          icon={Replace}
          label={replaceRowVisible ? t('Hide replace') : t('Show replace')}
          selected={replaceRowVisible}
          onClick={() => editor.changeSearch({ replaceRowVisible: !replaceRowVisible })}
        />
        <IconButton icon={X} label={t('Close search')} shortcut={{ key: 'Escape' }} onClick={close} />
      </div>
      {replaceRowVisible && (
        <div className={css.row}>
          <TextField
            label={t('Replace')}
            labelHidden
            placeholder={t('Replace')}
            value={replacement}
            onChange={(replacement) => editor.changeSearch({ replacement })}
            onKeyDown={(event) => press(event, editor.replaceOrAdvance)}
          />
          <Button look="quiet" onClick={editor.replaceCurrentMatch}>
            {t('Replace')}
          </Button>
          <Button look="quiet" onClick={editor.replaceAll}>
            {t('Replace all')}
          </Button>
        </div>
      )}
    </search>
  )
}
