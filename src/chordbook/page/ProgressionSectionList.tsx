/*
 * Shows one section of the progression with its heading, a button that suggests more chords, and
 * its rows. It takes the whole progression from the builder and filters it by section, so a change
 * made anywhere in the builder shows up here. New chords get a random UUID, which then serves as
 * the React key and as the id by which rows are moved, changed and removed.
 */
import ListPlus from 'lucide-react/icons/list-plus'
import { useValue } from '../../bridge/page/useValue.ts'
import { WithChordSound } from '../../chords/page/WithChordSound.tsx'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { Button } from '../../ui/page/Button.tsx'
import { appendSuggestedChords } from '../model/appendSuggestedChords.ts'
import { chordsOfSection, type ProgressionSection } from '../model/progression.ts'
import type { ProgressionBuilder } from './createProgressionBuilder.tsx'
import { ProgressionRow } from './ProgressionRow.tsx'
import css from './ProgressionSectionList.module.css'
import { PlayChords } from './ProgressionTransport.tsx'

type Props = {
  readonly section: ProgressionSection
  readonly builder: ProgressionBuilder
  /** Without others it needs no name. */
  readonly isAlone: boolean
}

/** The chords of one section in their order. */
export function ProgressionSectionList({ section, builder, isAlone }: Props) {
  const t = useMessages()
  // Just these chords are handed to PlayChords, so its button plays this section and not the whole
  // song. If there are none, a hint takes the place of the rows, and its wording depends on
  // whether other sections exist.
  const chords = chordsOfSection(useValue(builder.progression), section)
  // A section added to ProgressionSection needs an entry here. The name labels the section for
  // screen readers even when isAlone leaves the visible heading empty.
  const name = { verse: t('Verse', 'chord progression'), chorus: t('Chorus'), bridge: t('Bridge') }[section]
  return (
    <section aria-label={name}>
      <div className={css.head}>
        <h3>{!isAlone && name}</h3>
        <WithChordSound>
          {(sound) =>
            !isAlone && (
              <PlayChords label={t('Play this section')} chords={chords} builder={builder} sound={sound} />
            )
          }
        </WithChordSound>
        <Button
          look="quiet"
          icon={ListPlus}
          onClick={() =>
            builder.changeProgression((progression) =>
              appendSuggestedChords(progression, section, () => crypto.randomUUID()),
            )
          }
        >
          {t('More chords')}
        </Button>
      </div>
      {chords.length === 0 && (
        <p className={css.hint}>
          {isAlone
            ? t('Add chords to build a progression.')
            : t('Generate or type chords to fill this section.')}
        </p>
      )}
      <ol className={css.chords}>
        {chords.map((chord) => (
          <ProgressionRow key={chord.id} chord={chord} builder={builder} />
        ))}
      </ol>
    </section>
  )
}
