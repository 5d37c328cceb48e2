/*
 * Looks up the chords that can stand in for the one passed in and draws a chip for each, labelled
 * with its reason. A chip is marked as shown when isSameName matches its root and quality with the
 * chord looked up. The memo skips a redraw while the parent passes the same chord object.
 */
import { memo } from 'react'
import { chordSubstitutions, substitutionReasonLabels } from '../../chords/model/chordSubstitutions.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Section } from '../../ui/page/Section.tsx'
import { isSameName, type LookedUpChord } from '../model/chordHistory.ts'
import { ChordChip } from './ChordChip.tsx'
import { Explanation } from './Explanation.tsx'
import css from './Harmony.module.css'

/** What could be played in place of the chord that shows. */
export const Substitutions = memo(function Substitutions({ chord }: { readonly chord: LookedUpChord }) {
  // The hook runs before the early return, so the order of hooks is the same with and without
  // substitutions.
  const t = useMessages()
  // The bass is not passed on: Dm and Dm/F get the same list.
  const substitutions = chordSubstitutions(chord.root, chord.quality)
  if (substitutions.length === 0) return null
  return (
    <Section title={t('Substitutions')}>
      <div className={css.chords}>
        {substitutions.map(({ root, quality, reason }) => (
          <ChordChip
            key={`${root} ${quality} ${reason}`}
            root={root}
            quality={quality}
            about={t(substitutionReasonLabels[reason])}
            isShown={isSameName({ root, quality }, chord)}
          />
        ))}
      </div>
      <Explanation>
        {t(
          'Substitutions are chords you can play in place of the selected one without breaking the harmony — its relative major/minor, parallel key, tritone or secondary dominant, or a richer voicing (6ths, 7ths, 9ths). Use them to add colour and variety, or to give a familiar progression a fresh sound. Each suggestion is labelled with the harmonic reason; tap one to see its diagram.',
        )}
      </Explanation>
    </Section>
  )
})
