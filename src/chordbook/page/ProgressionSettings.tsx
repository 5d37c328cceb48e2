/*
 * Offers the choices that a progression is drawn from and the button that draws it. The choices
 * are stored in the same workspace object as the chords, so picking one merges a few fields into
 * it and leaves the chords alone until Generate is pressed. The key has two modes: while keyFixed
 * is false the mood decides between major and minor, and picking a key or a mode by hand sets
 * keyFixed. Generating stops playback, replaces the progression and then tells the owner, in that
 * order.
 */
import Sparkles from 'lucide-react/icons/sparkles'
import type { ReactNode } from 'react'
import { useValue } from '../../bridge/page/useValue.ts'
import { noteNameInSystem } from '../../chords/model/chordNotation.ts'
import { chordRootNames } from '../../chords/model/chordSymbols.ts'
import type { Messages } from '../../l10n/model/messages.ts'
import { useMessages } from '../../l10n/page/useMessages.ts'
import { usePreference } from '../../state/page/usePreference.ts'
import { Button } from '../../ui/page/Button.tsx'
import { Chip } from '../../ui/page/Chip.tsx'
import { SegmentedChoice } from '../../ui/page/SegmentedChoice.tsx'
import { Select } from '../../ui/page/Select.tsx'
import { generateProgression } from '../model/generateProgression.ts'
import {
  includeSection,
  isMinorMood,
  type ProgressionMood,
  type ProgressionWorkspace,
  progressionComplexities,
  progressionGenres,
  progressionMoods,
} from '../model/progression.ts'
import type { ProgressionBuilder } from './createProgressionBuilder.tsx'
import css from './ProgressionSettings.module.css'

/**
 * toSorted returns a new array, so the shared chordRootNames keeps its own order for other users.
 * Names are compared as text, which would put C# between C and D.
 */
const keys = chordRootNames.toSorted()

type Props = { readonly builder: ProgressionBuilder; onGenerated(): void }

/** What kind of chords are drawn. */
export function ProgressionSettings({ builder, onGenerated }: Props) {
  const t = useMessages()
  const notation = usePreference('chordNotation')
  const progression = useValue(builder.progression)
  const { genre, mood, complexity, key, minor, keyFixed, includeChorus, includeBridge } = progression
  const names = choiceNames(t)
  // Merges into the progression that the builder passes in, not into the one that was rendered, so
  // fields that aren't named here keep their latest values.
  const change = (values: Partial<ProgressionWorkspace>) =>
    builder.changeProgression((progression) => ({ ...progression, ...values }))
  // The mood brings its own minor or major along unless the musician has fixed the key. With
  // keyFixed true the spread adds nothing, so a key set to C minor stays minor under any mood. The
  // Auto chip goes the other way: it clears keyFixed, sets the key back to C and takes minor from
  // the present mood.
  const setProgressionMood = (mood: ProgressionMood) =>
    change({ mood, ...(!keyFixed && { minor: isMinorMood(mood) }) })
  // Turns an extra section on or off through includeSection, which works on the whole progression,
  // as the set of sections and the chords belong together.
  const toggleSection = (section: 'chorus' | 'bridge', isIncluded: boolean) => {
    // Playback ends first, so that it doesn't run on with a list of chords that the next line may
    // change.
    builder.stopProgressionPlayback()
    builder.changeProgression((progression) => includeSection(progression, section, isIncluded))
  }

  return (
    <>
      <Group title={t('Genre')}>
        {progressionGenres.map((each) => (
          <Chip key={each} selected={each === genre} onPress={() => change({ genre: each })}>
            {names[each]}
          </Chip>
        ))}
      </Group>
      <Group title={t('Mood')}>
        {progressionMoods.map((each) => (
          <Chip key={each} selected={each === mood} onPress={() => setProgressionMood(each)}>
            {names[each]}
          </Chip>
        ))}
      </Group>
      <Group title={t('Complexity')}>
        {progressionComplexities.map((each) => (
          <Chip key={each} selected={each === complexity} onPress={() => change({ complexity: each })}>
            {names[each]}
          </Chip>
        ))}
      </Group>
      <Group title={t('Key', 'general')}>
        <Chip
          selected={!keyFixed}
          onPress={() => change({ keyFixed: false, key: 'C', minor: isMinorMood(mood) })}
        >
          {t('Auto', 'chord progression')}
        </Chip>
        <div className={css.key}>
          <Select
            label={t('Key', 'general')}
            options={keys.map((value) => ({ value, label: noteNameInSystem(value, notation) }))}
            value={key}
            onChange={(key) => change({ key, keyFixed: true })}
          />
        </div>
        <SegmentedChoice
          label={`${t('Major')} / ${t('Minor')}`}
          options={[
            { value: false, label: t('Major') },
            { value: true, label: t('Minor') },
          ]}
          value={minor}
          onChange={(minor) => change({ minor, keyFixed: true })}
        />
      </Group>
      <Group title={t('Extra sections')}>
        <Chip selected={includeChorus} onPress={() => toggleSection('chorus', !includeChorus)}>
          {t('Chorus')}
        </Chip>
        <Chip selected={includeBridge} onPress={() => toggleSection('bridge', !includeBridge)}>
          {t('Bridge')}
        </Chip>
      </Group>
      <Button
        icon={Sparkles}
        onClick={() => {
          // The chords that are sounding are about to be replaced, so they are stopped before the
          // new ones take their place.
          builder.stopProgressionPlayback()
          // The source of chance and the maker of ids are passed in, which leaves
          // generateProgression free of both and lets a test supply fixed ones. Math.random is
          // passed as a function, so that it can be called as often as needed.
          builder.changeProgression((progression) =>
            generateProgression(progression, Math.random, () => crypto.randomUUID()),
          )
          // Comes last because the owner uses it to scroll to the chords, which have to be on
          // their way to the screen by then.
          onGenerated()
        }}
      >
        {t('Generate')}
      </Button>
    </>
  )
}

/**
 * A fieldset with a legend, so that assistive technology announces the title along with the
 * choices inside it.
 */
function Group({ title, children }: { readonly title: string; readonly children: ReactNode }) {
  return (
    <fieldset className={css.group}>
      <legend>{title}</legend>
      <div className={css.choices}>{children}</div>
    </fieldset>
  )
}

/**
 * Genres, moods and complexities share this one flat record, so a value can't appear in two of
 * those lists with different labels. A value added to any of them needs an entry here, since the
 * chips look up their text by it. It is a function of t because the labels depend on the language
 * in use.
 */
const choiceNames = (t: Messages) => ({
  pop: t('Pop'),
  rock: t('Rock'),
  blues: t('Blues'),
  jazz: t('Jazz'),
  folk: t('Folk'),
  funk: t('Funk'),
  country: t('Country'),
  happy: t('Happy'),
  sad: t('Sad'),
  powerful: t('Powerful'),
  dreamy: t('Dreamy'),
  dark: t('Dark', 'mood'),
  uplifting: t('Uplifting'),
  simple: t('Simple'),
  extended: t('Extended'),
  complex: t('Complex'),
})
