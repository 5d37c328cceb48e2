/*
 * Offers two ways to name a chord: a text field and three selects for root, quality and bass. Both
 * feed the chord book, and the selects always show the chord it holds, so typing moves them as
 * well. The typed text is local state, kept with the symbol it led to, which lets a choice made
 * elsewhere empty the field without an effect.
 */
import Search from 'lucide-react/icons/search'
import { useState } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { chordNameInNamingSystem, noteNameInSystem } from '../../chords/model/chordNotation.ts'
import { chordQualities } from '../../chords/model/chordQualities.ts'
import { chordRootNames, normalizeChordName } from '../../chords/model/chordSymbols.ts'
import { writtenChord } from '../../chords/model/writtenChord.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { IconButton } from '../../ui/page/IconButton.tsx'
import { Select } from '../../ui/page/Select.tsx'
import { TextField } from '../../ui/page/TextField.tsx'
import css from './ChordPicker.module.css'
import { useChordBook } from './useChordBook.ts'

/**
 * toSorted makes a sorted copy, so the shared list of roots keeps its own order.
 */
const noteNames = chordRootNames.toSorted()

/** Musicians everywhere read what stands behind the root; the names of most chords are English. */
function qualityChoices(t: Messages) {
  // Built on each call because the words depend on the current language. Other qualities show
  // their name only in English; elsewhere the expression gives false, which the filter drops along
  // with an empty suffix, so no stray dot is left.
  const names: Readonly<Record<string, string>> = { major: t('Major'), minor: t('Minor') }
  return [...chordQualities.values()].map(({ key, suffix, name }) => ({
    value: key as string,
    label: [suffix, names[key] ?? (t.locale === 'en' && name)].filter(Boolean).join(' · '),
  }))
}

/** A chord is typed as in a song, or picked. */
export function ChordPicker() {
  const t = useMessages()
  const { chord, selectedChordSymbol, selectLibraryChord, typeChord, openChordFinder } = useChordBook()
  const notation = usePreference('chordNotation')
  const shown = useValue(chord)
  const symbol = useValue(selectedChordSymbol)
  const [typed, setTyped] = useState<{ readonly text: string; readonly symbol: string }>()
  // What was typed is gone as soon as another chord is picked.
  const text = typed?.symbol === symbol ? typed.text : ''
  // An empty field is not an error. The text is first turned from the musician's notation into the
  // written one, as type does, so both agree on what can be read.
  const isUnknown = text !== '' && !normalizeChordName(writtenChord(text, notation))
  const notes = noteNames.map((note) => ({ value: note, label: noteNameInSystem(note, notation) }))

  function type(text: string) {
    // Text that cannot be read leaves the chord alone but is still stored, so the field keeps it
    // and shows the error.
    const parts = normalizeChordName(writtenChord(text, notation))
    // An empty bass becomes null, the form the chord book uses for none. The flag is true for a
    // single character: "A" may be only the start of "Am".
    if (parts) typeChord({ ...parts, bass: parts.bass || null }, text.length < 2)
    // Must come after typeChord: peek reads the symbol as it is now, while the one from this
    // render would still belong to the chord before, and the text would vanish.
    setTyped({ text, symbol: selectedChordSymbol.peek() })
  }

  return (
    <div className={css.picker}>
      <TextField
        label={t('Chord name')}
        labelHidden
        value={text}
        placeholder={`${t('Chord name')}: ${chordNameInNamingSystem('F#m7/C#', notation)}`}
        trailing={<IconButton icon={Search} label={t('Find chord')} onClick={() => void openChordFinder()} />}
        autoCapitalize="off"
        spellCheck={false}
        error={isUnknown ? t("Couldn't read: {text}", { text }) : undefined}
        onChange={type}
      />
      <div className={css.parts}>
        <Select
          label={t('Root note')}
          options={notes}
          value={shown.root}
          onChange={(root) => selectLibraryChord({ ...shown, root })}
        />
        <Select
          label={t('Chord quality — major, minor, seventh, and other chord types')}
          options={qualityChoices(t)}
          value={shown.quality}
          onChange={(quality) => selectLibraryChord({ ...shown, quality })}
        />
        <Select
          label={t('Slash bass — optional bass note below the slash (e.g. G/B)')}
          options={[
            { value: '', label: '/ —' },
            ...notes.map(({ value, label }) => ({ value, label: `/ ${label}` })),
          ]}
          value={shown.bass ?? ''}
          onChange={(bass) => selectLibraryChord({ ...shown, bass: bass || null })}
        />
      </div>
    </div>
  )
}
