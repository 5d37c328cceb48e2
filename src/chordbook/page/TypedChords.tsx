/*
 * Turns a typed line of chords into the verse of the progression that the builder holds.
 * Submitting parses the text, stops playback, shows the words that could not be read, and then
 * replaces the verse and calls onAdded.
 */
import ListPlus from 'lucide-react/icons/list-plus'
import { useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { TextField } from '../../ui/page/TextField.tsx'
import { replaceSectionChords } from '../model/progression.ts'
import { parseTypedProgression } from '../model/typedProgression.ts'
import type { ProgressionBuilder } from './createProgressionBuilder.tsx'
import css from './ProgressionSettings.module.css'

type Props = { readonly builder: ProgressionBuilder; onAdded(): void }

/** Chords that are typed become the verse. */
export function TypedChords({ builder, onAdded }: Props) {
  const t = useMessages()
  const [text, setText] = useState('')
  const [unknown, setUnknown] = useState<readonly string[]>([])

  function applyTypedProgression() {
    // The parser takes its ids from the callback, and playback later finds chords by those ids.
    const typed = parseTypedProgression(text, () => crypto.randomUUID())
    builder.stopProgressionPlayback()
    // Set before the early return, so the error shows even when the verse stays. A later submit
    // without unknown words clears it.
    setUnknown(typed.unknown)
    // A slip of the keyboard must not cost the verse that is there.
    if (typed.chords.length === 0 && typed.unknown.length > 0) return
    // If some words were read and others not, the readable chords still replace the verse.
    builder.changeProgression((progression) => replaceSectionChords(progression, 'verse', typed.chords))
    onAdded()
  }

  return (
    <form
      className={css.typed}
      onSubmit={(event) => {
        // Without this the browser would submit the form itself and reload the page.
        event.preventDefault()
        applyTypedProgression()
      }}
    >
      <TextField
        label={t('Type chords, e.g. Am F C G')}
        value={text}
        onChange={setText}
        autoCapitalize="off"
        spellCheck={false}
        error={unknown.length > 0 ? t("Couldn't read: {text}", { text: unknown.join(', ') }) : undefined}
      />
      <Button type="submit" icon={ListPlus} disabled={text.trim() === ''}>
        {t('Add chords from text')}
      </Button>
    </form>
  )
}
