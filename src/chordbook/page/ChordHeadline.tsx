/*
 * Writes the current chord as a heading, split into a large part and smaller ones that follow the
 * notation preference.
 */
import { useValue } from '../../bridge/page/useValue.ts'
import { noteNameInSystem } from '../../chords/model/chordNotation.ts'
import { formatChordSymbol } from '../../chords/model/chordSymbols.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import css from './ChordHeadline.module.css'
import { useChordBook } from './useChordBook.ts'

/** The chord that shows, to be read from afar: its letter large, the rest beside it. */
export function ChordHeadline() {
  const notation = usePreference('chordNotation')
  const { root, quality, bass } = useValue(useChordBook().chord)
  const name = noteNameInSystem(root, notation)
  // Western "F#" splits into "F" and "#". Plain "C" does not match, so the defaults give the whole
  // name and no accidental. In German the name always stays whole.
  const [, letter = name, accidental = ''] = notation === 'german' ? [] : (/^(.+)([#b])$/.exec(name) ?? [])
  return (
    <h1 className={css.headline}>
      {letter}
      <span className={css.suffix}>
        {accidental}
        {formatChordSymbol('', quality)}
      </span>
      {bass && <span className={css.bass}>/{noteNameInSystem(bass, notation)}</span>}
    </h1>
  )
}
