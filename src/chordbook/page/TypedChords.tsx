import ListPlus from 'lucide-react/icons/list-plus'
import { useState } from 'react'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { TextField } from '../../ui/page/TextField.tsx'
import { replaceSectionChords } from '../model/progression.ts'
import { parseTypedProgression } from '../model/typedProgression.ts'
import type { ProgressionBuilder } from './createProgressionBuilder.tsx'

/** Chords that are typed become the verse. */
export function TypedChords({ builder }: { readonly builder: ProgressionBuilder }) {
  const t = useMessages()
  const [text, setText] = useState('')
  const [unknown, setUnknown] = useState<readonly string[]>([])

  function apply() {
    const typed = parseTypedProgression(text, () => crypto.randomUUID())
    builder.stopPlaying()
    setUnknown(typed.unknown)
    // A slip of the keyboard must not cost the verse that is there.
    if (typed.chords.length === 0 && typed.unknown.length > 0) return
    builder.changeProgression((progression) => replaceSectionChords(progression, 'verse', typed.chords))
  }

  return (
    <form
      onSubmit={(event) => {
        event.preventDefault()
        apply()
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
