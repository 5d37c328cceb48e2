/*
 * Takes the chord on show as the first degree of a key and lists the chords built on the steps of
 * that key. Two toggles, major or minor and triads or sevenths, are kept as local state; the key's
 * root always comes from the chord. The list is worked out afresh on each render and nothing is
 * fetched. The component is wrapped in memo, so it renders again for a new chord object, its own
 * toggles, or a change in the language or notation.
 */
import { memo, useState } from 'react'
import { noteNameInSystem } from '../../chords/model/chordNotation.ts'
import {
  diatonicSevenths,
  diatonicTriads,
  type KeyMode,
  keyModeOf,
} from '../../chords/model/diatonicChords.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { Section } from '../../ui/page/Section.tsx'
import { SegmentedChoice } from '../../ui/page/SegmentedChoice.tsx'
import { isSameName, type LookedUpChord } from '../model/chordHistory.ts'
import { ChordChip } from './ChordChip.tsx'
import { Explanation } from './Explanation.tsx'
import css from './Harmony.module.css'

/** The chords of the key that the chord which shows is the first one of. */
export const RelatedChords = memo(function RelatedChords({ chord }: { readonly chord: LookedUpChord }) {
  const t = useMessages()
  const { root, quality } = chord
  const notation = usePreference('chordNotation')
  // Undefined until the musician picks a mode. The choice is kept apart from the mode in use, so
  // that keyModeOf can go by the chord's quality as long as there is no choice.
  const [chosenMode, setMode] = useState<KeyMode>()
  const [hasSevenths, setSevenths] = useState(false)
  // This is the value that the toggle shows, so it has a selection even before anyone has touched
  // it.
  const mode = keyModeOf(chosenMode, quality)
  // Both functions take the same arguments, so the toggle merely picks which one to call. In music
  // theory the triads of C major are C, Dm, Em, F, G, Am and B diminished; the sevenths stand on
  // the same roots.
  const chords = (hasSevenths ? diatonicSevenths : diatonicTriads)(root, mode)
  // Meant for the sentence on screen only. The chords above are built from the plain root, since
  // the notation preference may rename it. Below, the numeral serves as React key and caption,
  // while the remaining fields go to the chip as the chord itself.
  const key = noteNameInSystem(root, notation)
  return (
    <Section title={t('Related chords')}>
      <div className={css.choices}>
        <SegmentedChoice
          label={t('Key', 'general')}
          options={[
            { value: 'major' as const, label: t('Major') },
            { value: 'minor' as const, label: t('Minor') },
          ]}
          value={mode}
          onChange={setMode}
        />
        <SegmentedChoice
          label={t('Related chords')}
          options={[
            { value: false, label: t('Triads') },
            { value: true, label: t('7ths') },
          ]}
          value={hasSevenths}
          onChange={setSevenths}
        />
      </div>
      <p className={css.note}>
        {mode === 'major' ? t('In the key of {key} major', { key }) : t('In the key of {key} minor', { key })}
      </p>
      <div className={css.chords}>
        {chords.map(({ numeral, ...other }) => (
          <ChordChip key={numeral} {...other} about={numeral} isShown={isSameName(other, chord)} />
        ))}
      </div>
      <Explanation>
        {t(
          "These are the chords that naturally belong to the selected key — the diatonic triads (or seventh chords) built on each step of the scale. Most songs in a key draw from this set, so it's a reliable palette for writing a progression or finding a chord that fits. Tap any chord to see its diagram; use the Major/Minor and Triads/7ths toggles to refine the set.",
        )}
      </Explanation>
    </Section>
  )
})
