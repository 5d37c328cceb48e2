import { useValue } from '../../bridge/page/useValue.ts'
import { chordSubstitutions, substitutionReasonLabels } from '../../chords/model/chordSubstitutions.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Section } from '../../ui/page/Section.tsx'
import { ChordChip } from './ChordChip.tsx'
import { Explanation } from './Explanation.tsx'
import css from './Harmony.module.css'
import { useChordBook } from './useChordBook.ts'

/** What could be played in place of the chord that shows. */
export function Substitutions() {
  const t = useMessages()
  const { root, quality } = useValue(useChordBook().chord)
  const substitutions = chordSubstitutions(root, quality)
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
}
