import { useMessages } from '../../l10n/page/useMessages.ts'
import { musicalKeyEntry } from '../model/musicalKey.ts'
import { EntryField } from './EntryField.tsx'

type Props = {
  label: string
  /** The key as the song has it, which may be any text. */
  value: string | null
  /** Called when the key changes; `null` when the song has none any more. */
  onChange(key: string | null): void
  /** The key that the chords suggest. */
  placeholder?: string
  help?: string
}

/** Takes a key as people write it. What is no key stays in the field, and the song keeps the key it had. */
export function MusicalKeyField({ onChange, ...field }: Props) {
  const t = useMessages()
  return (
    <EntryField
      {...field}
      rules={musicalKeyEntry}
      refusal={t(
        'Not a key — use a root note A to G, optionally with # or b, and m for minor (for example Am, F#, Bb, C#m). The song keeps the key it had.',
      )}
      onCommit={onChange}
    />
  )
}
